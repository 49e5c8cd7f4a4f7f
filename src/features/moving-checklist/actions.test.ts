/*
 * Runs the checklist actions against a store and a fake back end, whose responses each test
 * releases in a chosen order.
 */
import { fakeBackEnd } from '@/core/testing/backEnd';
import { getMarketingOffers, getSelectedOffers } from '@/state/shared/moving/checklist';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { postSelectedOffers, startChecklist } from './actions';

const SELECTED = '/marketing-partners/renter/offers/selected';

// The saved key `withdrawn` is not among the offers `a` and `b`. Once those are known it is
// dropped; without them it cannot be judged, so it stays in front of the new ticks.
test.each([
  ['drop withdrawn offers', true, ['a', 'b']],
  ['keep every key while the offers are unknown', false, ['withdrawn', 'a', 'b']],
])('overlapping ticks keep each other, and %s', async (_, areOffersKnown, expected) => {
  const { dispatch, getState } = inStore();
  const calls = fakeBackEnd();
  if (areOffersKnown) {
    void dispatch(getMarketingOffers());
    await respond(calls, '/marketing-partners/offers', [{ offer_key: 'a' }, { offer_key: 'b' }]);
  }
  void dispatch(getSelectedOffers());
  await respond(calls, SELECTED, [{ offerKey: 'withdrawn' }]);

  // Both ticks are sent before either response arrives. A save that built its list from the state
  // at its start would lose the other tick.
  const ticks = ['a', 'b'].map((offerKey) => dispatch(postSelectedOffers({ offerKey, isSelected: true })));
  await respond(calls, SELECTED, {});
  await respond(calls, SELECTED, {});
  await Promise.all(ticks);
  expect(getState().movingInCheckList.selectedOffers).toEqual(expected);
});

test('a date that was not saved is rolled back, and starts nothing', async () => {
  const { dispatch, getState } = inStore();
  const calls = fakeBackEnd();
  // The catch is attached at once, so the rejection is already handled when the 500 response
  // arrives.
  const failure = dispatch(startChecklist('2026-12-25T00:00:00.000Z', true)).catch(() => 'failed');
  await respond(calls, '/renter-moving/checklist/moving-date', {}, 500);
  expect([await failure, getState().movingInCheckList.movingDate, calls]).toEqual(['failed', null, []]);
});
