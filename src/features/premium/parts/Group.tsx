import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { PrimaryText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({ group: { gap: 10 }, title: { ...faces.bold, color: theme.black } }));

/** A card under its heading. */
export const Group = ({ title, level = 2, children }: { title: string; level?: 2 | 3; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Heading level={level} as={PrimaryText} style={styles.title}>
        {title}
      </Heading>
      {children}
    </View>
  );
};
