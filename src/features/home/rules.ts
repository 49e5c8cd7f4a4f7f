import { DATE_FORMAT_DASHED, daysBetween, formatDate, today } from '@/core/dates';
import { matchPath } from '@/core/navigation/match';
import { orderMapper } from '@/core/domain/whyJoined';
import type { WhyJoined } from '@/core/domain/whyJoined';
import type { CardStatus } from '@/state/movingInCheckList';
import type { SubscriptionDetail } from '@/state/types/subscriptionRecords';
import { DIALOGS_TO_DEBUG } from '@/state/testSettings';

const isOneOf = (pathname: string, ...patterns: string[]) => patterns.some((pattern) => matchPath(pattern, pathname));

/** Whether the first tab is on screen. */
export const isHomePath = (pathname: string) => isOneOf(pathname, '/home', '/home/product-reminder/:productSlugs');

/** The cards of the home screen, top first. An answer that we don't know counts as none. */
export const cardsFor = (isGuarantor: boolean, answer?: string | null) => {
  const key = isGuarantor ? 'GUARANTOR' : answer;
  return Object.hasOwn(orderMapper, key ?? '') ? orderMapper[key as WhyJoined] : orderMapper.NO_USER_ANSWER;
};

type Situation = {
  pathname: string;
  /** The name of a dialog that staff want to see whatever the rest says. */
  debugDialogName?: string;
  /** The Leasecard can be shown to agents. */
  isReady: boolean;
  isGuarantor: boolean;
  isDizLinked: boolean | null;
  /** Null until we know, as the next one. */
  isMoveSubmitted: boolean | null;
  wasOffersDialogShown: boolean | null;
};

/** Which offers may appear over the tabs: for a move that is still to be arranged, or for one that is. */
export const overlaysFor = (situation: Situation) => {
  const { pathname, debugDialogName, isReady, isGuarantor, isDizLinked } = situation;
  const { isMoveSubmitted, wasOffersDialogShown } = situation;
  const mayShow = isReady && !isGuarantor && !isDizLinked;
  const isElsewhere = isOneOf(pathname, '/home/services/*', '/home/rent-tracking/*');
  return {
    offersDialog:
      debugDialogName === DIALOGS_TO_DEBUG.offersDialog ||
      (mayShow && isMoveSubmitted === false && wasOffersDialogShown === false),
    smartPopup:
      debugDialogName === DIALOGS_TO_DEBUG.smartPopupDialog || (mayShow && isMoveSubmitted === true && !isElsewhere),
  };
};

type Checklist = { isOffered: boolean; status: CardStatus | null; stepsLeft: number };

/** What the card of the moving-in checklist is at the moment. */
export const checklistForm = ({ isOffered, status, stepsLeft }: Checklist) => {
  if (!isOffered) return undefined;
  if (stepsLeft === 0) return 'ready';
  return status === 'INPROGRESS' ? 'progress' : 'invitation';
};

/** Which heading fits the steps that are left of all. */
export const checklistHeading = (all: number, left: number) => {
  if (left === all) return 'letMakeStart';
  if (left >= Math.floor(all / 2)) return 'goodStart';
  return left >= Math.floor(all / 4) ? 'greatProgress' : 'youreAlmostThere';
};

/** Calendar days until the move; nothing when the renter doesn't know it yet. */
export const daysUntil = (movingDate: string | null) =>
  movingDate && movingDate !== '-'
    ? Math.max(0, daysBetween(today(), formatDate(movingDate, DATE_FORMAT_DASHED)))
    : undefined;

/** Days before the end in which the renter hears of it. */
const notice = 30;

/** When a plan that was a present ends, if that is soon. Without a known end there is nothing to warn of. */
export const endOfGift = (detail: SubscriptionDetail | null) => {
  const { name, isExistingUser, endingAt } = detail?.subscription ?? {};
  const isGift = name === 'PLUS' && isExistingUser;
  return isGift && endingAt && daysBetween(new Date(), endingAt) <= notice ? endingAt : undefined;
};
