import { daysBetween } from '../dates';
import { named } from '../named';

/** Why a renter joined. A link can bring any of them as `primaryIntention`. */
export const OPTIONS = named(
  'ALREADY_MOVED',
  'GUARANTOR',
  'MOVING_IN_PROGRESS',
  'MOVING_IN_PROGRESS_NO_DATE',
  'NO_USER_ANSWER',
  'OTHER',
);

export type WhyJoined = keyof typeof OPTIONS;

/** The answer as the back end stores it. The date is an ISO string, or a marker that none was given. */
export type WhyChooseAnswer = { answer?: WhyJoined | '' | null; moveInDate?: string };

export const MOVE_IN_DATE_VALUES = { DATE_NOT_PROVIDED: 'DATE_NOT_PROVIDED' } as const;

/** A renter who has just moved in still has things to arrange. */
const DAYS_AFTER_MOVE = 31;

/** The saved date of the renter's move, if any. One that passed long ago belongs to an earlier move. */
export const nextMoveDate = (saved?: string | null) =>
  saved && saved !== MOVE_IN_DATE_VALUES.DATE_NOT_PROVIDED && daysBetween(saved) <= DAYS_AFTER_MOVE ? saved : undefined;

/** The kinds of card on the home screen. */
export const HOME_CARDS_ORDER_TYPES = named(
  'SUBS_EXPIRE',
  'MOVE_IN_CHECKLIST',
  'AD_CAROUSEL',
  'OFFERS',
  'LEASECARD',
  'HEARTHWELL',
  'SMART_OFFER',
  'GROW_CARD',
);

export type HomeCardType = keyof typeof HOME_CARDS_ORDER_TYPES;

const movingHome: readonly HomeCardType[] = [
  'LEASECARD',
  'AD_CAROUSEL',
  'MOVE_IN_CHECKLIST',
  'SMART_OFFER',
  'SUBS_EXPIRE',
  'HEARTHWELL',
  'OFFERS',
];

/** The cards of the home screen from top to bottom, for each answer. */
export const orderMapper: Readonly<Record<WhyJoined, readonly HomeCardType[]>> = {
  ALREADY_MOVED: ['GROW_CARD', 'SUBS_EXPIRE', 'AD_CAROUSEL', 'OFFERS', 'LEASECARD'],
  GUARANTOR: ['SUBS_EXPIRE', 'LEASECARD', 'AD_CAROUSEL'],
  MOVING_IN_PROGRESS: movingHome,
  MOVING_IN_PROGRESS_NO_DATE: movingHome,
  NO_USER_ANSWER: ['LEASECARD', 'AD_CAROUSEL', 'SUBS_EXPIRE', 'HEARTHWELL', 'OFFERS'],
  OTHER: ['SUBS_EXPIRE', 'LEASECARD', 'AD_CAROUSEL', 'HEARTHWELL', 'OFFERS', 'SMART_OFFER'],
};
