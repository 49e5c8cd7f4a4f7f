import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setToken } from '@/core/api/http';
import { forgetRequests } from '@/core/api/perRenter';
import { initialiseForm } from '@/core/forms/forms';
import { history } from '@/core/navigation/history';
import { LocalStorage } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { writeLoginData } from '@/state/shared/session/loginData';
import { formatAccountDetails } from '@/state/shared/session/profile';
import { initialState, passportStatuses } from '@/state/statuses';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { deleteAccount } from './actions';
import { deleteForm } from './deleteForm';
import { PersonalDetails } from './parts/PersonalDetails';
import { motions, valueAt } from './shared/headerMotion';
import { userAccountData } from './userData';

jest.mock('@/core/wait', () => ({ wait: async () => {} }));

test.each([
  [{ dob: '1990-12-31T00:00:00.000Z' }, 'dob', { title: '31/12/1990', isEmpty: false }],
  [{}, 'dob', { title: 'Your birthday', isEmpty: true }],
  [{}, 'phone', { title: 'Your phone number', isEmpty: true }],
  [{ nationality: 'FR' }, 'nationality', { title: 'France', isEmpty: false }],
  [{ nationality: '??' }, 'nationality', { title: '', isEmpty: false }],
  [{}, 'addressHistory', { title: 'Your addresses', isEmpty: true, subTitle: undefined }],
] as const)('the account %j has this %s row: %j', (account, row, expected) => {
  expect(userAccountData(formatAccountDetails(account), [])[row]).toMatchObject(expected);
});

test.each([
  [-400, 78],
  [95, -39],
  [400, -78],
])('at offset %d the header shifts its content by %d', (offset, shift) => {
  expect(valueAt(motions.identity, offset)).toBe(shift);
});

test.each([
  ['AUTO', true],
  ['MANUAL', false],
] as const)('after a right-to-rent check of type %s, the name is locked: %s', async (type, isLocked) => {
  history.replace('/account/settings');
  const { dispatch, wrapper } = inStore();
  const check = { rightToRentVerificationType: type, rightToRentVerificationStatus: 'VERIFIED' } as const;
  dispatch(passportStatuses.success({ passport: { ...initialState.passport, ...check } }));
  await render(
    <DialogHost onModalVisible={() => {}}>
      <PersonalDetails />
    </DialogHost>,
    { wrapper },
  );
  await fireEvent.press(screen.getByTestId('settings-name'));
  expect(screen.queryByText('Unable to edit name') !== null).toBe(isLocked);
  expect(history.location.pathname).toBe(isLocked ? '/account/settings' : '/account/settings/edit/full-name');
});

test('an outage is not taken for a deletion, and a note is sent only with the reason "Other"', async () => {
  const calls = fakeBackEnd();
  const { dispatch } = inStore();
  await LocalStorage.setItem('lastRenter', '7');
  dispatch(initialiseForm(deleteForm, { reason: 'NOT_SAY', note: 'Private' }));
  const deletion = dispatch(deleteAccount('secret'));
  const { body } = await respond(calls, '/renter/user/account', null, 503);
  await act(() => deletion);
  expect(body).toEqual({ password: 'secret', reason: 'NOT_SAY' });
  expect(history.location.pathname).not.toBe('/delete-complete');
  expect(await LocalStorage.getItem('lastRenter')).toBe('7');
});

test.each([
  [[500, 401], true],
  [[500, 500, 404], true],
  [[403, 401], false],
  [[500, 403, 401], false],
])('attempts to delete the account that are answered %j have deleted it: %p', async (answers, isDeleted) => {
  history.replace('/delete-user/confirm');
  const calls = fakeBackEnd();
  const { dispatch } = inStore();
  setToken(answers.join());
  await writeLoginData({ success: true, token: answers.join(), expires: Date.now(), user: {} });
  const tryAgain = async (): Promise<unknown> => (await dispatch(deleteAccount('secret'))) && tryAgain();
  const attempts = tryAgain();
  for (const status of answers) await respond(calls, '/renter/user/account', null, status);
  await act(() => attempts);
  expect(history.location.pathname === '/delete-complete').toBe(isDeleted);
});

test('a deletion whose repeat is answered late doesn’t sign the next renter out', async () => {
  history.replace('/delete-user/confirm');
  const calls = fakeBackEnd();
  const { dispatch } = inStore();
  setToken('ada');
  const deletion = dispatch(deleteAccount('secret'));
  await respond(calls, '/renter/user/account', null, 500);
  forgetRequests();
  await writeLoginData({ success: true, token: 'bob', expires: Date.now(), user: { id: 'bob' } });
  await respond(calls, '/renter/user/account', null, 401);
  await act(() => deletion);
  expect(history.location.pathname).toBe('/delete-user/confirm');
  expect(await LocalStorage.getItem('loginData')).not.toBeNull();
});
