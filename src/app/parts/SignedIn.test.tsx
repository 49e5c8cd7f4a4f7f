import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, waitFor } from '@testing-library/react-native';
import { setToken, unsetToken } from '@/core/api/http';
import { readRecord, writeRecord } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { login } from '@/state/auth';
import { requestLogout } from '@/state/shared/session/actions';
import { formatAccountDetails } from '@/state/shared/session/profile';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { captureQuery } from './arrival';
import { SignedIn } from './SignedIn';

// Signing out waits no longer than this for the back end, and the timer would outlive the test.
jest.mock('@/core/wait', () => ({ waitAtMost: (_: number, work: unknown) => work }));

type Referrals = { refKey: string }[];
const keysOf = (referrals?: Referrals) => referrals?.map(({ refKey }) => refKey);

let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(async () => {
  await AsyncStorage.clear();
  calls = fakeBackEnd();
});
afterEach(async () => {
  await act(() => Promise.all(calls.map(({ answer }) => answer(0))));
});

/** Answers the next send, and returns what it has brought. */
const answerSend = async (status = 200) => {
  const { body } = await respond(calls, '/connections/referred-by', {}, status);
  return keysOf((body as { referrals: Referrals }).referrals);
};
const expectNoList = async () => expect(await AsyncStorage.getItem('referralData')).toBeNull();
const openLinks = (...queries: string[]) => act(() => Promise.all(queries.map(captureQuery)));

const signIn = async () => {
  const { dispatch, wrapper } = inStore();
  setToken('ada');
  dispatch(login.success({ user: formatAccountDetails({ id: 'ada' }) }));
  await render(<SignedIn>{null}</SignedIn>, { wrapper });
  return dispatch;
};

test('a link’s referral is sent at once, and those that come meanwhile after it', async () => {
  await signIn();
  await openLinks('?refBranch=b1');
  await openLinks('?refBranch=b2', '?refBranch=b1', '?tab=1', '?refBranch=b3');
  expect(await answerSend()).toEqual(['b1']);
  expect(await answerSend()).toEqual(['b2', 'b3']);
  await openLinks('?refBranch=b4');
  expect(await answerSend()).toEqual(['b4']);
  await waitFor(expectNoList);
});

test('a referral that couldn’t be sent goes out with the next, and an old one is dropped', async () => {
  const [refType, saveDate] = ['BRANCH', new Date().toISOString().slice(0, 10)];
  await writeRecord('referralData', [
    { refKey: 'old', refType, saveDate: '2020-01-01' },
    { refKey: 'b1', refType, saveDate },
  ]);
  await signIn();
  expect(await answerSend()).toEqual(['b1']);
  await openLinks('?refBranch=b2');
  expect(await answerSend(500)).toEqual(['b2']);
  await openLinks('?tab=1');
  await openLinks('?refBranch=b3');
  await openLinks('?refBranch=b4');
  // The session ends before the answer.
  await act(async () => unsetToken());
  expect(await answerSend()).toEqual(['b2', 'b3']);
  setToken('ada');
  await openLinks('?refBranch=b5');
  expect(await answerSend()).toEqual(['b2', 'b3', 'b4', 'b5']);
});

test('a send that ends during a sign-out brings nothing back, and leaves what the next renter’s link has stored', async () => {
  const dispatch = await signIn();
  await openLinks('?refBranch=b1');
  await openLinks('?refBranch=b2');
  // The list is read, to remove what was sent, just before the sign-out removes it.
  const list = await AsyncStorage.getItem('referralData');
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(() => waitFor(expectNoList).then(() => list));
  expect(await answerSend()).toEqual(['b1']);
  const signOut = dispatch(requestLogout());
  await openLinks('?refBranch=b9');
  await respond(calls, '/renter/auth/logout', {});
  await signOut;
  expect(keysOf(await readRecord<Referrals>('referralData'))).toEqual(['b9']);
  expect(calls).toEqual([]);
});
