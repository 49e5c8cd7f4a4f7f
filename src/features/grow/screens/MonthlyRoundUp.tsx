/*
 * Shows one month of the roundup at a time, with arrows to the older and newer ones. The page
 * loads the subscription and the roundup together, then either reports that there is nothing to
 * see or passes the months on. The month view keeps the chosen position itself and turns that
 * month's detail into cards, each with a button to its tool.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { formatDateDashToMonthYear } from '@/core/dates';
import { backTo, push, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { isPremium } from '@/state/shared/plans/selectors';
import type { MonthlyRoundupEntry } from '@/state/types/growRecords';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { GenericError } from '@/ui/page/GenericError';
import { StepPage } from '@/ui/page/StepPage';
import { cardFrame, createStyles } from '@/ui/theme';
import { loadRoundup } from '../actions';
import { Pill } from '../parts/Pill';
import { roundUpCards } from '../roundup';
import type { RoundUpCardContent } from '../roundup';
import { roundup as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  month: { gap: 12 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    borderBottomWidth: 1,
    borderColor: theme.border06,
  },
  label: { flex: 1, color: theme.black },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  picture: { width: 66, height: 66 },
  textBlock: { flex: 1, alignItems: 'flex-start', gap: 10 },
}));

/**
 * The sentence comes in three parts, so that the middle one can be bold within the same paragraph.
 */
const RoundUpCard = ({ img, sentence: [left, bold, right], btnText, path, errorBtn }: RoundUpCardContent) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Back returns here from a tool, but not from the tab.
  const open = () => dispatch(path === GROW_TAB ? replace(path) : push(path));
  return (
    <View style={styles.card}>
      <Image source={img} alt="" style={styles.picture} />
      <View style={styles.textBlock}>
        <P small black>
          {left}
          <P small bold black>
            {bold}
          </P>
          {right}
        </P>
        <Pill text={btnText} look={errorBtn ? 'error' : 'primary'} onPress={open} />
      </View>
    </View>
  );
};

/** `months` is oldest first, and not empty. */
const Months = ({ months }: { months: MonthlyRoundupEntry[] }) => {
  const styles = useStyles();
  // Starts at the newest month: with three months the index is 2. An empty list would give -1, and
  // reading the month below would throw. The length counts only on the first render, so months
  // added later would not move the position.
  const [index, setIndex] = useState(months.length - 1);
  const { month, detail } = months[index];
  // With three months and index 2, a step of 1 looks for months[3], finds nothing and disables the
  // arrow, while a step of -1 finds months[1].
  const arrow = (step: number) => ({
    size: 24,
    ph: 10,
    pv: 10,
    disabled: !months[index + step],
    // Has no bounds check of its own; the disabled flag is what keeps the index inside the list.
    onPress: () => setIndex(index + step),
  });
  return (
    <View style={styles.month}>
      <View style={styles.bar}>
        <Heading level={2} as={PrimaryText} aria-live="polite" style={styles.label}>
          {formatDateDashToMonthYear(month)}
        </Heading>
        <TouchableIcon icon="keyboard_arrow_left" label={texts.older} {...arrow(-1)} />
        <TouchableIcon icon="keyboard_arrow_right" label={texts.newer} {...arrow(1)} />
      </View>
      {roundUpCards(detail).map((card) => (
        <RoundUpCard key={card.item} {...card} />
      ))}
    </View>
  );
};

/** What the Premium tools did for the renter, month by month. */
export default function MonthlyRoundUp() {
  const dispatch = useAppDispatch();
  const hasPremium = useAppSelector(isPremium);
  const page = joinLoads(useLoad(getSubscriptionDetail, true), useLoad(loadRoundup, hasPremium));
  // The fallback stands outside the selector, since a new array made inside it would look like a
  // change on each run.
  const months = useAppSelector((state) => state.dovrelGrow.monthlyRoundupData) ?? [];
  const close = () => dispatch(backTo(GROW_TAB));

  // Waits for the loads to end without an error, so that neither a slow nor a failed load passes
  // for an empty roundup. It also upholds the rule that Months gets at least one entry.
  if (!page.isLoading && !page.error && (!hasPremium || months.length === 0)) {
    return (
      <GenericError
        title={texts.nothingToSee}
        errorCode={404}
        testID="not-found-page"
        primaryButton={{ text: texts.goToGrow, onPress: close }}
      />
    );
  }
  return (
    <StepPage header={{ withHelp: false, onCloseBtnPress: close }} pageContent={{ title: texts.monthlyRoundup }}>
      <Loadable {...page} waiting={<Skeleton shape="cards" count={4} />}>
        <Months months={months} />
      </Loadable>
    </StepPage>
  );
}
