import { replace } from '@/core/navigation/actions';
import { entriesBefore } from '@/core/navigation/history';
import { Analytics } from '@/core/services/analytics';
import { inStore } from '@/ui/testing/inStore';
import { openPlans } from './openPlans';

test('only a tap with a place is logged, and `replace` adds no history entry', () => {
  const logEvent = jest.spyOn(Analytics, 'logEvent');
  const { dispatch, getState } = inStore();
  dispatch(openPlans('HOME', 'NORMAL', 'PREM'));
  const entries = entriesBefore();
  dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'fhi_education', replace));

  expect(getState().router.location.pathname).toBe('/rent-track/rt-plan-list/RENT_TRACKING/UPGRADE/PREM');
  expect(entriesBefore()).toBe(entries);
  expect(logEvent.mock.calls).toEqual([['subs_upgrade_tap', { location_upgrade: 'fhi_education' }]]);
});
