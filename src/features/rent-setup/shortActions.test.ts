import { history } from '@/core/navigation/history';
import { writeRecord } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { rentCreation, updateSelectedAddress } from '@/state/simplifiedRT';
import { inStore } from '@/ui/testing/inStore';
import { requireRent } from './shortActions';

test.each([
  [4, '/simplified-rt/connected-bank'],
  [6, '/simplified-rt'],
])('a tab that was left at the bank step for %i days goes on at %s', async (days, pathname) => {
  jest.useFakeTimers();
  fakeBackEnd();
  const { dispatch } = inStore();
  dispatch(updateSelectedAddress({ id: 'a1' }));
  dispatch(rentCreation.success({ id: 'r1' }));
  await writeRecord('SELECTED_RENT_SM', { id: 'r1' });
  history.push('/simplified-rt/connected-bank');
  jest.setSystemTime(Date.now() + days * 86_400_000);
  await dispatch(requireRent());
  expect(history.location.pathname).toBe(pathname);
});
