import { Image, View } from 'react-native';
import picture from '@/assets/pictures/budget/cash-flow.png';
import { pounds } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import type { AmountChange } from '@/state/budgetTracker';
import { FontIcon } from '@/ui/FontIcon';
import { BicycletteBold, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { storyTexts, texts } from '../texts';
import { StorySlide } from './StorySlide';

const useStyles = createStyles((theme) => ({
  chart: { flexGrow: 1, flexDirection: 'row', gap: 16, maxHeight: 560 },
  column: { flex: 1, borderLeftWidth: 2, borderLeftColor: theme.green },
  figures: { paddingLeft: 10, paddingBottom: 10 },
  label: { color: theme.white075 },
  amount: { color: theme.white, fontSize: 30, lineHeight: 36 },
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 24,
    paddingHorizontal: 6,
    borderTopRightRadius: 8,
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  difference: { fontSize: 22, lineHeight: 28 },
  note: { color: theme.white },
  picture: { position: 'absolute', right: -28, bottom: -36, width: 110, height: 72 },
}));

const changeOf = (difference: number) => {
  if (difference === 0) return { icon: 'arrow-right', text: storyTexts.noChange } as const;
  return difference > 0
    ? ({ icon: 'arrow_up', text: storyTexts.moreThanThePreviousMonth } as const)
    : ({ icon: 'arrow_down', text: storyTexts.lessThanThePreviousMonth } as const);
};

type ColumnProps = AmountChange & { label: string; isHigher: boolean; backgroundColor: string };

const Column = ({ label, amount, difference, isHigher, backgroundColor }: ColumnProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const { icon, text } = changeOf(difference);
  const color = difference < 0 ? theme.green : theme.white;
  return (
    <View accessible style={[styles.column, { marginTop: isHigher ? 30 : 86 }]}>
      <View style={styles.figures}>
        <P style={styles.label}>{label}</P>
        <BicycletteBold style={styles.amount}>{pounds(amount, true)}</BicycletteBold>
      </View>
      <View style={[styles.block, { backgroundColor }]}>
        <View style={styles.change}>
          <FontIcon name={icon} color={color} />
          <BicycletteBold style={[styles.difference, { color }]}>{pounds(Math.abs(difference), true)}</BicycletteBold>
        </View>
        <P small align="center" style={styles.note}>
          {text}
        </P>
      </View>
    </View>
  );
};

/** Last month's income and outgoings. The columns show which was higher, not by how much. */
export const CashFlowCard = () => {
  const styles = useStyles();
  const theme = useTheme();
  const { income, outgoing } = useAppSelector((state) => state.budgetTracker.insightStoriesModel);
  const isIncomeHigher = income.amount > outgoing.amount;
  return (
    <StorySlide isDark title={storyTexts.cashFlow} text={storyTexts.checkItOutLastMonthsIncome}>
      <View style={styles.chart}>
        <Column {...income} label={texts.income} isHigher={isIncomeHigher} backgroundColor={theme.primaryHeader} />
        <Column {...outgoing} label={texts.outgoings} isHigher={!isIncomeHigher} backgroundColor={theme.bluePremium} />
        <Image source={picture} alt="" style={styles.picture} />
      </View>
    </StorySlide>
  );
};
