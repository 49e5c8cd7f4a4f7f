import { View } from 'react-native';
import { pounds } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { BUDGET_RANKS } from '../constants';
import { rankTexts, texts } from '../texts';
import { BudgetAmountView } from './AmountView';
import { useRowStyles } from './styles';

type Rank = keyof typeof BUDGET_RANKS;

/** `flex` is the share of all spenders, in quarters. */
const variants = {
  LOWER: { flex: 1, bar: 'greenLight01', text: 'successText', band: 'lightGreen' },
  AVERAGE: { flex: 2, bar: 'mustardYellow', text: 'warningText', band: 'lightYellow' },
  TOP: { flex: 1, bar: 'darkPink', text: 'errorText', band: 'lightPink' },
} as const;

const ranks = Object.values(BUDGET_RANKS);

const useStyles = createStyles((theme) => ({
  block: { gap: 12 },
  bars: { flexDirection: 'row', gap: 4 },
  bar: { height: 12, marginBottom: 2, borderTopWidth: 6, borderLeftWidth: 2, borderRightWidth: 2, borderRadius: 2 },
  band: { padding: 12, borderRadius: 8, backgroundColor: theme.cream },
  lead: { maxWidth: 100 },
}));

const BarComponent = ({ rank, isActive }: { rank: Rank; isActive: boolean }) => {
  const theme = useTheme();
  const { flex, bar, text } = variants[rank];
  return (
    <View style={{ flex }}>
      <View style={[useStyles().bar, { borderColor: isActive ? theme[bar] : theme.greyBar }]} />
      <P small align="center" bold={isActive} style={isActive && { color: theme[text] }}>
        {rankTexts[rank].label}
      </P>
    </View>
  );
};

/** The renter's spending in a category against that of others, and their average. */
export const RankingView = () => {
  const styles = useStyles();
  const rows = useRowStyles();
  const theme = useTheme();
  const { hasLargeText } = useWindowFit();
  const budgetRank = useAppSelector((state) => state.budgetTracker.budgetRankModel.rank);
  const monthly = Math.round(useAppSelector((state) => state.budgetTracker.averageSpentModel.averageSpent));
  const rank = ranks.find((one) => one === budgetRank);
  return (
    <View style={styles.block}>
      {rank && (
        <>
          <P style={rows.name}>
            {rankTexts[rank].lead}
            <P bold style={{ color: theme[variants[rank].text] }}>
              {rankTexts[rank].bold}
            </P>
            {rankTexts[rank].suffix}
          </P>
          <View aria-hidden style={styles.bars}>
            {ranks.map((one) => (
              <BarComponent key={one} rank={one} isActive={one === rank} />
            ))}
          </View>
          <P small>{rankTexts[rank].description}</P>
        </>
      )}
      <View style={[rows.ends, styles.band, rank && { backgroundColor: theme[variants[rank].band] }]}>
        <P small black style={!hasLargeText && styles.lead}>
          {texts.averageSpend}
        </P>
        <BudgetAmountView title={texts.month} amount={pounds(monthly, true)} />
        <BudgetAmountView title={texts.year} amount={pounds(monthly * 12, true)} />
      </View>
    </View>
  );
};
