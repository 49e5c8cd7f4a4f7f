import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Caption, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles(() => ({ column: { flex: 1, gap: 2, paddingTop: 5 } }));

/** A `pageFooter` with a total above its button. */
export const Summary = ({ caption, total, children }: { caption?: string; total?: string; children: ReactNode }) => (
  <View style={useStyles().column}>
    {caption ? <Caption align="center">{caption}</Caption> : null}
    {total ? (
      <PrimaryText dark align="center" testID="total-amount" aria-live="polite">
        {total}
      </PrimaryText>
    ) : null}
    {children}
  </View>
);
