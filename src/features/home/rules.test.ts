/*
 * Checks the home tab's decisions, from card order and overlays to the credit-building tile. Rows
 * of the tables call plain functions, often overriding a few fields of a shared fixture such as
 * `ready` or `nothing`. Card visibility goes through `shownWith`, which builds state with the real
 * root reducer and asks the selector. Dates are offsets from the current day, so the expectations
 * don't age.
 */
import { addMonths, daysBetween, today } from '@/core/dates';
import type { HomeCardType } from '@/core/domain/whyJoined';
import type { GrowHomeData } from '@/state/types/growRecords';
import { adverts, partSettled } from '@/state/home';
import { rootReducer } from '@/state/rootReducer';
import { daysUntil } from '@/state/shared/moving/checklist';
import { growTile } from './parts/growTile';
import { cardsFor, checklistForm, checklistHeading, endOfGift, overlaysFor } from './rules';
import { shownCards } from './selectors';

const inDays = (days: number) => new Date(today().getTime() + days * 86_400_000).toISOString();

test.each([
  [true, 'ALREADY_MOVED', 'SUBS_EXPIRE LEASECARD AD_CAROUSEL'],
  [false, undefined, 'LEASECARD AD_CAROUSEL SUBS_EXPIRE HEARTHWELL OFFERS'],
  [false, 'something new', 'LEASECARD AD_CAROUSEL SUBS_EXPIRE HEARTHWELL OFFERS'],
  [
    false,
    'MOVING_IN_PROGRESS_NO_DATE',
    'LEASECARD AD_CAROUSEL MOVE_IN_CHECKLIST SMART_OFFER SUBS_EXPIRE HEARTHWELL OFFERS',
  ],
])('guarantor %s with the answer %s has the cards %s', (isGuarantor, answer, cards) => {
  // Joining with spaces checks order and membership in one comparison. A guarantor's own answer is
  // ignored, and an answer that orderMapper lacks gives the same row as none.
  expect(cardsFor(isGuarantor, answer).join(' ')).toBe(cards);
});

/**
 * Starts from the reducers' initial state plus one advert, because AD_CAROUSEL has content only if
 * the list isn't empty. WHY_JOINED stays unsettled, so the order is the one for no answer.
 */
const shownWith = (ready: readonly HomeCardType[], hasTimedOut = false) => {
  const fresh = rootReducer(undefined, adverts.success([{ id: 'ad' }] as never));
  return shownCards(
    ready.reduce((tree, type) => rootReducer(tree, partSettled(type)), fresh),
    hasTimedOut,
  );
};

// AD_CAROUSEL comes second, so while it is unsettled the row is cut at index 1 and OFFERS waits.
// The timeout lifts the cut but still drops unsettled cards. Once the row has settled, SUBS_EXPIRE
// and HEARTHWELL are left out because the initial state has no content for them.
test('cards below a loading card wait, up to a timeout', () => {
  expect(shownWith(['LEASECARD', 'OFFERS'])).toEqual(['LEASECARD']);
  expect(shownWith(['LEASECARD', 'OFFERS'], true)).toEqual(['LEASECARD', 'OFFERS']);
  expect(shownWith(cardsFor(false))).toEqual(['LEASECARD', 'AD_CAROUSEL', 'OFFERS']);
});

/**
 * With these values only the offers dialog is due. isDizLinked must be given as false, because
 * overlaysFor treats undefined as linked.
 */
const ready = {
  pathname: '/home',
  isReady: true,
  isGuarantor: false,
  isDizLinked: false,
  isMoveSubmitted: false,
  wasOffersDialogShown: false,
};
const submitted = { isMoveSubmitted: true };

// Null isn't false: the flags are compared strictly, so one that hasn't loaded opens nothing. A
// debug name forces just its own overlay, past the path and readiness checks. In the popup row the
// offers dialog is due as well, since the renter is otherwise ready.
test.each<[string, object, string]>([
  ['a ready renter who arranges a move', {}, 'offersDialog'],
  ['one who has seen the offers', { wasOffersDialogShown: true }, ''],
  ['one of whom the device has not told yet', { wasOffersDialogShown: null }, ''],
  ['one whose move is arranged', submitted, 'smartPopup'],
  ['one whose move nobody has told of yet', { isMoveSubmitted: null }, ''],
  ['the same among the offers', { ...submitted, pathname: '/home/services' }, ''],
  ['one at the start', { isReady: false }, ''],
  ['a guarantor', { isGuarantor: true }, ''],
  ['a renter of the DIZ agencies', { ...submitted, isDizLinked: true }, ''],
  ['one of whom the agencies have not told yet', { isDizLinked: undefined }, ''],
  ['staff who test the offers', { isReady: false, debugDialogName: 'offersDialog' }, 'offersDialog'],
  [
    'staff who test the popup',
    { pathname: '/home/services', debugDialogName: 'smartPopupDialog' },
    'offersDialog smartPopup',
  ],
  ['staff who test nothing', { isReady: false, debugDialogName: 'none' }, ''],
])('%s: %j opens "%s"', (_who, change, overlays) => {
  const due = Object.entries(overlaysFor({ ...ready, ...change }));
  expect(due.flatMap(([name, isDue]) => (isDue ? [name] : [])).join(' ')).toBe(overlays);
});

test('the checklist is offered, then counted, then done', () => {
  const form = { isOffered: true, status: null, stepsLeft: 3 };
  expect(checklistForm({ ...form, isOffered: false })).toBeUndefined();
  expect(checklistForm(form)).toBe('invitation');
  expect(checklistForm({ ...form, status: 'INPROGRESS' })).toBe('progress');
  expect(checklistForm({ ...form, stepsLeft: 0 })).toBe('ready');
});

// The limits are rounded down. For 19 steps they are 9 and 4, so 9 left is a good start and 8 is
// great progress. For 3 steps they are 1 and 0, so 1 left is still a good start.
test.each([
  [19, 19, 'letMakeStart'],
  [19, 18, 'goodStart'],
  [19, 9, 'goodStart'],
  [19, 8, 'greatProgress'],
  [19, 4, 'greatProgress'],
  [19, 3, 'youreAlmostThere'],
  [4, 1, 'greatProgress'],
  [3, 1, 'goodStart'],
])('of %d steps %d are left: %s', (all, left, heading) => {
  expect(checklistHeading(all, left)).toBe(heading);
});

test('days until the move are calendar days, and never negative', () => {
  expect([inDays(-4), inDays(0), inDays(1), inDays(10)].map(daysUntil)).toEqual([0, 0, 1, 10]);
  expect(['-', null].map(daysUntil)).toEqual([undefined, undefined]);
  const later = addMonths(today(), 1);
  expect(daysUntil(later.toISOString())).toBe(daysBetween(today(), later));
});

// The limit is 30 days with no lower bound: 10 and -2 both warn, 45 doesn't. The last two rows end
// tomorrow, so only the plan's name or the isExistingUser flag can silence them.
test.each<[string, object, boolean]>([
  ['a present that ends in ten days', { endingAt: inDays(10) }, true],
  ['one that has ended', { endingAt: inDays(-2) }, true],
  ['one that lasts', { endingAt: inDays(45) }, false],
  ['one without an end', { endingAt: undefined }, false],
  ['a plan that is paid for', { endingAt: inDays(1), isExistingUser: false }, false],
  ['another plan', { endingAt: inDays(1), name: 'PREM' }, false],
])('%s: %j warns %s', (_what, change, isTold) => {
  const subscription = { name: 'PLUS' as const, isExistingUser: true, ...change };
  expect(endOfGift({ subscription }) !== undefined).toBe(isTold);
});

const nothing = { rentTracking: false, kestrumCredit: false, equifaxCreditCheck: false, equifaxFhi: false };
const everything = { rentTracking: true, kestrumCredit: true, equifaxCreditCheck: true, equifaxFhi: true };

// Missing data means not started, unless the bank connection has expired. What counts as active
// depends on the plan: rent tracking is enough for STD, while PREM is in progress with just
// equifaxFhi missing.
test.each<[GrowHomeData | null, boolean, string, string, string]>([
  [null, false, 'NOT_STARTED', '', '/rent-track/rt-plan-list/HOME/NORMAL/PREM'],
  [null, true, 'ERROR', 'Reconnect Open Banking', '/account/banks'],
  [{ ...nothing, subscription: 'PLUS' }, false, 'IN_PROGRESS', 'Setup Rent Tracking', '/rent-track'],
  [{ ...nothing, subscription: 'STD', rentTracking: true }, false, 'ACTIVE', '', '/home/dovrel-grow'],
  [{ ...nothing, subscription: 'PREM' }, false, 'IN_PROGRESS', 'Setup KestrumCredit', '/kestrum-credit/education/PREM'],
  [
    { ...everything, subscription: 'PREM', equifaxFhi: false },
    false,
    'IN_PROGRESS',
    'Credit profile & Finance score',
    '/dovrel-prem/cc-details/edu-finance/PREM',
  ],
  [{ ...everything, subscription: 'PREM' }, false, 'ACTIVE', '', '/home/dovrel-grow'],
])('credit building %j, expired bank %s: %s, %s', (data, isExpired, status, nextStepTxt, goTo) => {
  expect(growTile(data, isExpired)).toMatchObject({ status, nextStepTxt, goTo });
});
