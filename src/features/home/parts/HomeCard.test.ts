/*
 * Checks, with a real hook in a store wrapper, that useCardEvents holds back the impression while
 * statuses come from the cache.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Analytics } from '@/core/services/analytics';
import { initialState, passportStatuses, storedPassportStatuses } from '@/state/statuses';
import { inStore } from '@/ui/testing/inStore';
import { useCardEvents } from './HomeCard';

test('a card rendered from cached statuses is logged as shown only once the back end has answered', async () => {
  const logEvent = jest.spyOn(Analytics, 'logEvent');
  const params = { fullName: 'homeCardLcInfo', panelName: 'homeCardLc', state: 'Info' };
  const passport = { ...initialState.passport, leasecardCompleted: 'NO' as const };
  const { dispatch, wrapper } = inStore();
  dispatch(storedPassportStatuses.success({ passport }));
  await renderHook(() => useCardEvents(params), { wrapper });
  expect(logEvent).not.toHaveBeenCalled();

  // Wrapped in act so that the render and the effect it triggers finish before the check.
  await act(() => dispatch(passportStatuses.success({ passport })));
  // Comparing the full list of calls also proves that the event was logged once.
  expect(logEvent.mock.calls).toEqual([['homeCardLcInfoShown', params]]);
});
