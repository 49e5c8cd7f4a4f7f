import { Image, useWindowDimensions, View } from 'react-native';
import { pounds } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import type { AmountChange } from '@/state/budgetTracker';
import { FontIcon } from '@/ui/FontIcon';
import { BicycletteBold, P } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { asCategory, BUDGET_PROGRESS, MAX_STROY_CARDS_LIMIT } from '../constants';
import type { Category, ChartColor } from '../constants';
import { labelOf } from '../figures';
import { storyTexts } from '../texts';
import { categoryPictures } from './categoryPictures';
import { StorySlide } from './StorySlide';

const GAP = 10;
const MIN_CARD_WIDTH = 130;

const titleColors: Partial<Record<Category, ChartColor>> = {
  GROCERIES: 'warningText',
  TRANSPORT: 'successText',
  SUBSCRIPTIONS: 'errorText',
};

/** For a category, unlike for the cash flow, a positive difference means that less was spent. */
const changes = {
  POSITIVE: { icon: 'arrow_down', color: 'successText', text: storyTexts.lessThanThePreviousMonth },
  NEGATIVE: { icon: 'arrow_up', color: 'errorText', text: storyTexts.moreThanThePreviousMonth },
  NO_CHANGE: { icon: 'arrow-right', color: 'textColor', text: '' },
} as const;

const progressOf = (difference: number) => {
  if (difference === 0) return BUDGET_PROGRESS.NO_CHANGE;
  return difference > 0 ? BUDGET_PROGRESS.POSITIVE : BUDGET_PROGRESS.NEGATIVE;
};

/** In a wide window the cards shrink until two large ones fit its height. */
const cardSizesOf = ({ width, height }: { width: number; height: number }) => {
  const { maxScreenWidth, safeArea } = constants;
  if (width <= maxScreenWidth) return { width: (width - GAP) / 2 - safeArea, large: 0.55 * width, small: 0.35 * width };
  const widest = (maxScreenWidth - 4 * safeArea) / 2;
  const excess = Math.max(2.2 * widest - (height - 100), 0) / (height - 100);
  const fitted = Math.max(widest * (1 - excess), MIN_CARD_WIDTH);
  return { width: fitted, large: 1.1 * fitted, small: 0.7 * fitted };
};

const useStyles = createStyles((theme) => ({
  grid: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  column: { flexShrink: 1, gap: GAP },
  card: { padding: 12, ...cardFrame(theme), backgroundColor: theme.white },
  amount: { color: theme.black, fontSize: 24, lineHeight: 30 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { position: 'absolute', right: 4, bottom: 4 },
}));

type CardProps = AmountChange & { category: string; cardHeight: number; isPrimaryCard?: boolean };

const TopCategoryCard = ({ category, amount, difference, cardHeight, isPrimaryCard }: CardProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const known = asCategory(category);
  const { icon, color, text } = changes[progressOf(difference)];
  const change = difference === 0 ? storyTexts.noChange : pounds(Math.abs(difference), true);
  const { isNarrow, hasLargeText } = useWindowFit();
  const hasPicture = !hasLargeText && (isPrimaryCard || !isNarrow);
  const size = cardHeight * (isPrimaryCard ? 0.5 : 0.4);
  return (
    <View
      accessible
      role="img"
      aria-label={`${labelOf(category)}, ${pounds(amount, true)}, ${change} ${text}`}
      style={[styles.card, { minHeight: cardHeight }]}
    >
      {hasPicture && (
        <Image source={categoryPictures[known]} alt="" style={[styles.picture, { width: size, height: size }]} />
      )}
      <P small bold style={{ color: theme[titleColors[known] ?? 'primaryText'] }}>
        {labelOf(category)}
      </P>
      <BicycletteBold style={styles.amount}>{pounds(amount, true)}</BicycletteBold>
      <View style={styles.change}>
        <FontIcon name={icon} size={16} color={theme[color]} />
        <P small bold style={{ color: theme[color] }}>
          {change}
        </P>
      </View>
    </View>
  );
};

/** Up to four cards, large and small like the squares of a chessboard. */
export const TopCategories = () => {
  const styles = useStyles();
  const { width, large, small } = cardSizesOf(useWindowDimensions());
  const { topSpendingCategories } = useAppSelector((state) => state.budgetTracker.insightStoriesModel);
  const [first, second, third, fourth] = topSpendingCategories.slice(0, MAX_STROY_CARDS_LIMIT);
  return (
    <StorySlide title={storyTexts.yourTopCategories} text={storyTexts.whatYouSpentMost}>
      <View style={styles.grid}>
        <View style={[styles.column, { width }]}>
          {first && <TopCategoryCard {...first} cardHeight={large} isPrimaryCard />}
          {fourth && <TopCategoryCard {...fourth} cardHeight={small} />}
        </View>
        <View style={[styles.column, { width, marginTop: third ? 0 : small }]}>
          {third && <TopCategoryCard {...third} cardHeight={small} />}
          {second && <TopCategoryCard {...second} cardHeight={large} isPrimaryCard />}
        </View>
      </View>
    </StorySlide>
  );
};
