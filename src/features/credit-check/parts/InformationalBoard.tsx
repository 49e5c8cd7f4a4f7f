import type { ReactNode } from 'react';
import { View } from 'react-native';
import { P } from '@/ui/Text';
import { cardFrame, createStyles } from '@/ui/theme';

type Row = { label: string; value?: string | number; testID: string; icon?: ReactNode };

const useStyles = createStyles((theme) => ({
  board: { paddingHorizontal: 16, ...cardFrame(theme) },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  value: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
}));

/** A card of label and value rows; `children` follow the last. */
export const InformationalBoard = ({ data, children }: { data: readonly Row[]; children?: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.board}>
      {data.map(({ label, value, testID, icon }, index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <P bold black>
            {label}
          </P>
          <View style={styles.value}>
            {icon}
            <P testID={testID}>{value}</P>
          </View>
        </View>
      ))}
      {children}
    </View>
  );
};
