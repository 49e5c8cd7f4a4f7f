import { View } from 'react-native';
import { formatDate, MMMM_YYYY } from '@/core/dates';
import { constants } from '@/core/theme';
import { FormTitle } from '@/features/evidence/shared/ItemVerification';
import { Caption, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { formatBalance } from '../balances';
import type { assess } from '../balances';
import { availableSavings as texts } from '../texts';

const colors = {
  info: { text: 'primaryText', main: 'primary01', other: 'primaryBg' },
  error: { text: 'errorText', main: 'error01', other: 'errorBg' },
} as const;

const useStyles = createStyles((theme) => ({
  section: { gap: 14, marginTop: 28 },
  list: { marginHorizontal: -constants.safeArea, borderTopWidth: 1, borderColor: theme.divider },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: constants.safeArea,
    borderBottomWidth: 1,
    borderColor: theme.divider,
  },
  textBlock: { flex: 1 },
  amount: { color: theme.blackLight, fontVariant: ['tabular-nums'] },
}));

export const SavingsBalanceList = ({ rows, look }: Pick<ReturnType<typeof assess>, 'rows' | 'look'>) => {
  const styles = useStyles();
  const theme = useTheme();
  const { text, main, other } = colors[look];
  return (
    <View style={styles.section}>
      <FormTitle>{texts.balances}</FormTitle>
      <View style={styles.list}>
        {rows.map(({ date, amount, isCounted, isMain }) => (
          <View key={date} style={[styles.row, isCounted && { backgroundColor: theme[isMain ? main : other] }]}>
            <View style={styles.textBlock}>
              <P black>{formatDate(date, MMMM_YYYY)}</P>
              {isMain && <Caption style={{ color: theme[text] }}>{texts.row[look]}</Caption>}
            </View>
            <P bold={isMain} style={styles.amount}>
              {formatBalance(amount)}
            </P>
          </View>
        ))}
      </View>
    </View>
  );
};
