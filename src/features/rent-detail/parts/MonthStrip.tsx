/*
 * Shows the tracked months as a horizontal strip of cards, oldest first and scrolled to the end. A
 * table maps each status to a title, colour, icon and date. A missed month that still needs an
 * answer becomes a button that starts its resolution; the others are plain cards. The strip keeps
 * a minimum height, so the page moves less when loading ends.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { LoadState } from '@/core/api/useLoad';
import { DATE_FORMAT, formatDate } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import type { ColorName } from '@/core/theme';
import { resolveMissedPayment } from '@/state/shared/tracking/dashboard';
import { dueDateOf } from '@/state/shared/tracking/format';
import { selectTrackedMonths } from '@/state/simplifiedRT';
import type { RentTrackingHistoryMonth } from '@/state/types/rentRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Loadable } from '@/ui/loading/Loadable';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { monthName } from '../rules';
import { monthTitles, texts } from '../texts';
import { sideScroll } from './sideScroll';

const useStyles = createStyles((theme) => ({
  // Reserved while the months load.
  strip: { minHeight: 112 },
  months: { gap: 10, paddingHorizontal: constants.safeArea },
  card: {
    minWidth: 100,
    overflow: 'hidden',
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  band: { paddingVertical: 4, color: theme.white, textTransform: 'uppercase' },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 2, padding: 10 },
  resolve: { color: theme.primaryText, textDecorationLine: 'underline' },
}));

/**
 * A month without a history entry has no payment date and gives an empty caption.
 */
const paidOn = ({ history }: RentTrackingHistoryMonth) => (history ? formatDate(history.paymentDate, DATE_FORMAT) : '');

const dueOn = (month: RentTrackingHistoryMonth) => {
  const due = dueDateOf(month);
  return due ? formatDate(due, 'D / M / YYYY') : '';
};

/**
 * `dateOf` takes the whole month, so each status can choose between the payment date and the due
 * date.
 */
type Variant = { title: string; color: ColorName; icon?: IconName; dateOf?: typeof dueOn };

/**
 * The `undefined` in the type makes the compiler insist on a fallback, as the status is looked up
 * as a plain string.
 */
const variants: Record<string, Variant | undefined> = {
  PAID: { title: monthTitles.tracked, color: 'successText', icon: 'rt-tick', dateOf: paidOn },
  PENDING: { title: monthTitles.dueOn, color: 'primaryText', icon: 'clock', dateOf: dueOn },
  MISSED: { title: monthTitles.missing, color: 'errorText', icon: 'rt-error', dateOf: dueOn },
  UNTRACKABLE: { title: monthTitles.notTracked, color: 'textColor', icon: 'rt-cancel', dateOf: dueOn },
  SEARCHING: { title: monthTitles.searching, color: 'primaryText', icon: 'search', dateOf: dueOn },
  READY_TO_TRACK: { title: monthTitles.readyToTrack, color: 'primaryText', icon: 'rt-tick', dateOf: paidOn },
};

const CalendarItem = ({ month }: { month: RentTrackingHistoryMonth }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { status, missingRentLog: log } = month;
  // A status missing from the table shows its raw name, with no icon and no date.
  const variant: Variant = variants[status] ?? { title: status, color: 'successText' };
  const color = theme[variant.color];
  // Set only for a missed month whose log exists and has no action taken. With a log of id 'a' and
  // `isActionTaken` false this is 'a'; once the action is taken, or without a log, it is undefined
  // and the card shows the due date instead.
  const missedId = status === 'MISSED' && !log?.isActionTaken ? log?.id : undefined;
  const content = (
    <>
      <P small bold align="center" style={[styles.band, { backgroundColor: color }]}>
        {monthName(month, 'MMM')}
      </P>
      <View style={styles.body}>
        {variant.icon && <FontIcon name={variant.icon} size={20} color={color} />}
        <P small bold style={{ color }}>
          {variant.title}
        </P>
        {missedId ? (
          <Caption style={styles.resolve}>{texts.resolveTitle}</Caption>
        ) : (
          <Caption>{variant.dateOf?.(month)}</Caption>
        )}
      </View>
    </>
  );
  // The same id decides both the caption and the wrapper, so the underlined "resolve" text appears
  // just on cards that can be pressed.
  if (!missedId) return <View style={styles.card}>{content}</View>;
  return (
    <Touchable
      label={`${texts.resolveTitle} ${monthName(month)}`}
      onPress={() => dispatch(resolveMissedPayment(missedId, 'payment-list'))}
      style={styles.card}
    >
      {content}
    </Touchable>
  );
};

/** The months of the last year and those to come, scrolled to the latest. */
export const MonthStrip = ({ load }: { load: LoadState }) => {
  const styles = useStyles();
  const list = useRef<ScrollViewInstance>(null);
  // Copied first because `reverse` works in place and would otherwise change the array held by the
  // selector. The reversal puts the latest month last, which is where the strip scrolls to.
  const months = [...useAppSelector(selectTrackedMonths)].reverse();
  // Called on layout and again when the content size changes, since the end depends on both and
  // either may come last. It isn't animated, so the strip doesn't visibly run through the year.
  // The ref is empty while the list isn't mounted, hence the `?.`.
  const showLatest = () => list.current?.scrollToEnd({ animated: false });
  return (
    <View style={styles.strip}>
      <Loadable {...load}>
        <ScrollView
          ref={list}
          aria-label={texts.yourRent}
          {...sideScroll}
          onLayout={showLatest}
          onContentSizeChange={showLatest}
          contentContainerStyle={styles.months}
        >
          {months.map((month) => (
            <CalendarItem key={`${month.year}-${month.month}-${month.history?.id}`} month={month} />
          ))}
        </ScrollView>
      </Loadable>
    </View>
  );
};
