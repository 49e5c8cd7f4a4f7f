import { daysBetween } from '@/core/dates';
import { matchPath } from '@/core/navigation/match';
import { orderMapper } from '@/core/domain/whyJoined';
import type { WhyJoined } from '@/core/domain/whyJoined';
import type { CardStatus } from '@/state/movingInCheckList';
import type { SubscriptionDetail } from '@/state/types/subscriptionRecords';
import { DIALOGS_TO_DEBUG } from '@/state/testSettings';

const isOneOf = (pathname: string, ...patterns: string[]) => patterns.some((pattern) => matchPath(pattern, pathname));

/** Whether this is the home tab's path. */
export const isHomePath = (pathname: string) => isOneOf(pathname, '/home', '/home/product-reminder/:productSlugs');

/** The home cards, top first. An unknown answer counts as none. */
export const cardsFor = (isGuarantor: boolean, answer?: string | null) => {
  const key = isGuarantor ? 'GUARANTOR' : answer;
  return Object.hasOwn(orderMapper, key ?? '') ? orderMapper[key as WhyJoined] : orderMapper.NO_USER_ANSWER;
};

type Situation = {
  pathname: string;
  /** A dialog that staff force open from the test settings. */
  debugDialogName?: string;
  /** The Leasecard can be shown to agents. */
  isReady: boolean;
  isGuarantor: boolean;
  /** Undefined until the check has settled, null if it failed. */
  isDizLinked?: boolean | null;
  /** Null until loaded, like the next field. */
  isMoveSubmitted: boolean | null;
  wasOffersDialogShown: boolean | null;
};

/** Which offers may appear over the tabs: for a move that is still to be arranged, or for one that is. */
export const overlaysFor = (situation: Situation) => {
  const { pathname, debugDialogName, isReady, isGuarantor, isDizLinked = true } = situation;
  const { isMoveSubmitted, wasOffersDialogShown } = situation;
  const mayShow = isReady && !isGuarantor && !isDizLinked;
  const isElsewhere = isOneOf(pathname, '/home/services/*', '/home/rent-tracking/*'); // not a route
  return {
    offersDialog:
      debugDialogName === DIALOGS_TO_DEBUG.offersDialog ||
      (mayShow && isMoveSubmitted === false && wasOffersDialogShown === false),
    smartPopup:
      debugDialogName === DIALOGS_TO_DEBUG.smartPopupDialog || (mayShow && isMoveSubmitted === true && !isElsewhere),
  };
};

type Checklist = { isOffered: boolean; status: CardStatus | null; stepsLeft: number };

/** The checklist card's current variant. */
export const checklistForm = ({ isOffered, status, stepsLeft }: Checklist) => {
  if (!isOffered) return undefined;
  if (stepsLeft === 0) return 'ready';
  return status === 'INPROGRESS' ? 'progress' : 'invitation';
};

/** The heading for the number of steps left. */
export const checklistHeading = (all: number, left: number) => {
  if (left === all) return 'letMakeStart';
  if (left >= Math.floor(all / 2)) return 'goodStart';
  return left >= Math.floor(all / 4) ? 'greatProgress' : 'youreAlmostThere';
};

/** How many days before expiry the warning shows. */
const notice = 30;

/** A gifted plan's expiry date, if it is known and soon. */
export const endOfGift = (detail: SubscriptionDetail | null) => {
  const { name, isExistingUser, endingAt } = detail?.subscription ?? {};
  const isGift = name === 'PLUS' && isExistingUser;
  return isGift && endingAt && daysBetween(new Date(), endingAt) <= notice ? endingAt : undefined;
};
