/*
 * Turns one month's roundup into cards, each with a picture, a sentence with a stressed middle
 * part, and a link. A table maps every item and state to a rule that builds the card from a
 * number. roundUpCards walks that table rather than the data, so the table sets the order of the
 * cards and decides which states have one.
 */
import type { ImageSourcePropType } from 'react-native';
import creditActive from '@/assets/pictures/roundup/credit-active.png';
import creditError from '@/assets/pictures/roundup/credit-error.png';
import creditOff from '@/assets/pictures/roundup/credit-off.png';
import financeActive from '@/assets/pictures/roundup/finance-active.png';
import financeOff from '@/assets/pictures/roundup/finance-off.png';
import insightsActive from '@/assets/pictures/roundup/insights-active.png';
import insightsOff from '@/assets/pictures/roundup/insights-off.png';
import kestrumActive from '@/assets/pictures/roundup/kestrum-active.png';
import kestrumOff from '@/assets/pictures/roundup/kestrum-off.png';
import rentActive from '@/assets/pictures/roundup/rent-active.png';
import rentError from '@/assets/pictures/roundup/rent-error.png';
import rentOff from '@/assets/pictures/roundup/rent-off.png';
import rentStreak from '@/assets/pictures/roundup/rent-streak.png';
import simulator from '@/assets/pictures/roundup/simulator.png';
import { counted, formatPayment } from '@/core/formatters';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { DOVREL_PREMIUM_DASHBOARD } from '@/state/shared/premium/constants';
import { CREDIT_DASHBOARD_PATH, creditReportPath, FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import type { MonthlyRoundupEntry } from '@/state/types/growRecords';
import { SIMULATOR_PATH } from './paths';
import { roundup as texts } from './texts';

/**
 * The stressed part mostly carries the spaces around it, so a new sentence needs them there or its
 * words run together.
 */
type Sentence = [left: string, bold: string, right?: string];
/**
 * The errorBtn flag is set by resolve alone, for cards that ask the renter to repair something.
 */
type Link = { btnText: string; path: string; errorBtn?: boolean };
export type RoundUpCardContent = Link & { img: ImageSourcePropType; sentence: Sentence };

type Detail = MonthlyRoundupEntry['detail'];
type Item = keyof Detail;
/**
 * Receives the entry's value as a number. Rules whose text doesn't depend on it leave the
 * parameter out.
 */
type Rule = (value: number) => RoundUpCardContent;

/**
 * Collects the sentence from the remaining arguments, so the link has to come before the words.
 */
const card = (img: ImageSourcePropType, link: Link, ...sentence: Sentence) => ({ img, sentence, ...link });

/**
 * Links for tools that aren't set up or need attention lead back to the tab, where the setup
 * starts; those below open the tool itself.
 */
const setUp = { btnText: texts.goToGrow, path: GROW_TAB };
const resolve = (btnText: string) => ({ btnText, path: GROW_TAB, errorBtn: true });
const report = { btnText: 'View Credit Report', path: creditReportPath(DOVREL_PREMIUM_DASHBOARD.HISTORY) };
const tracking = { btnText: 'View Rent Tracking', path: '/simplified-rt/rent-detail' };
const kestrum = { btnText: 'View Kestrum Credit', path: '/kestrum-credit' };
const insights = { btnText: 'View credit insights', path: CREDIT_DASHBOARD_PATH };
const simulate = { btnText: 'Try Score Simulator', path: SIMULATOR_PATH };
const finance = { btnText: 'View Finance Score', path: FINANCE_SCORE_PATH };

/**
 * Shared by the positive and the negative state, since the wording suits both.
 */
const trySimulator = () => card(simulator, simulate, 'Try our', ' Score Simulator ', 'to visualise improvements');
const latestFinanceScore = () => card(financeActive, finance, 'Check out your latest', ' Finance Score ');

/** In the order of the cards. A state without a rule has no card. */
// prettier-ignore
const rules: Record<Item, Partial<Record<Detail[Item]['state'], Rule>>> = {
  creditCheck: {
    NEEDS_ATTENTION: () =>
      card(creditError, resolve('Resolve issue'), 'Can’t access your ', ' Credit Profile ', '. Take action.'),
    // A value of 0 means no change and gets its own sentence; 1 gives "1 point" and 5 gives "5
    // points". A fall has no rule, so NEGATIVE with -4 yields no card.
    POSITIVE: (points) => points === 0
      ? card(creditActive, report, 'Your', ' Credit Score ',
        'is unchanged since you’ve subscribed to DovrelGrow. Don’t worry, check what insights are available increase your credit score.')
      : card(creditActive, report, 'Your credit score has gone up by', ` ${counted(points, 'point')} `,
        'since you’ve subscribed to DovrelGrow. Keep up the good work.'),
    DISABLED: () => card(creditOff, setUp, 'Connect your', ' Credit Profile ', 'to view your score & insights'),
  },
  rentTracking: {
    NEEDS_ATTENTION: () =>
      card(rentError, resolve('Reconnect Rent Tracking'), 'Looks like', ' Rent Tracking ', 'has been disconnected.'),
    POSITIVE: (months) => card(rentStreak, tracking,
      'You have reported', ` ${counted(months, 'month')} worth of rent `, 'to the CRAs!'),
    DISABLED: () => card(rentOff, setUp, 'Set up', ' Rent Tracking ', 'to report you rental payments!'),
  },
  rentTrackingAmount: {
    // The amount is in pence: 125000 is shown as £1,250.00.
    POSITIVE: (amount) => card(rentActive, tracking,
      'You have reported', ` ${formatPayment({ amount, isCents: true })} worth of rent `, 'to the CRAs!'),
  },
  kestrumCredit: {
    POSITIVE: (months) =>
      card(kestrumActive, kestrum, 'We’ve reported', ` ${counted(months, 'month')} `, 'of your plan payments!'),
    DISABLED: () => card(kestrumOff, setUp, 'Turn on', ' Kestrum Credit ', 'for an extra credit boost'),
  },
  insightsPositive: {
    POSITIVE: (count) => card(insightsActive, insights,
      'You are doing', ` ${counted(count, 'thing')} right `, 'in terms of building credit score'),
    DISABLED: () => card(insightsOff, setUp, 'Connect your Credit Profile for', ' credit insights '),
  },
  insightsNegative: {
    // The verb has to agree with the count, hence the two forms: "1 thing is" but "3 things are".
    NEGATIVE: (count) => card(insightsActive, insights,
      counted(count, 'thing is', 'things are'), ' holding you back ', 'from growing your score'),
  },
  scoreSimulator: { POSITIVE: trySimulator, NEGATIVE: trySimulator },
  fhi: {
    POSITIVE: latestFinanceScore,
    NEGATIVE: latestFinanceScore,
    DISABLED: () => card(financeOff, setUp, 'Connect to Open Banking to view your', ' Finance Score '),
  },
};

/** The cards of one month. */
export const roundUpCards = (detail: Partial<Detail> = {}) =>
  (Object.keys(rules) as Item[]).flatMap((item) => {
    // An item that is absent from the month has no state, and so no rule.
    const { state, value } = detail[item] ?? {};
    const rule = state && rules[item][state];
    // Applies to both insights items, whose sentences make no sense with a count of nothing.
    // Comparing as text catches 0 and "0" alike, while an absent value becomes "undefined" and
    // passes. So DISABLED with 0 has no card, but DISABLED without a value still invites the
    // renter to connect.
    const hasNoInsights = item.startsWith('insights') && `${value}` === '0';
    // Values may arrive as text, so "1" becomes 1 before it is counted. The empty array makes
    // flatMap drop the item.
    return rule && !hasNoInsights ? [{ item, ...rule(Number(value ?? 0)) }] : [];
  });
