import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from '@/core/api/asyncActions';
import { routerMiddleware } from '@/core/navigation/actions';
import type { AppDispatch, AsyncAction } from '@/core/store';
import { history } from '@/core/navigation/history';
import { LocalStorage, writeRecord } from '@/core/storage';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import { rootReducer } from '@/state/rootReducer';
import * as session from './session';
import { requestUpdateTransactionsInRent, restoreDataInStore } from './shortSetup';
import { loadRecentTransactions, nextTransactionPage } from './transactions';

jest.mock('@/core/toasts', () => ({ ToastController: { showError: jest.fn() } }));
const { showError } = jest.mocked(ToastController);

const FAILS = Symbol('fails');
// With its status, or it would count as a lost response.
const refusal = { success: false, error: { status: 500 } };

const open = async () => {
  const calls = fakeBackEnd();
  const store = configureStore({ reducer: rootReducer, middleware: () => [routerMiddleware, asyncActions] as never });
  const dispatch = store.dispatch as unknown as AppDispatch;
  await LocalStorage.setItem('rtSessionObj', 's1');
  history.push('/home');
  showError.mockClear();
  /** Runs an action, responds to its requests in turn, and returns them. */
  const run = async (action: AsyncAction<unknown>, ...replies: unknown[]) => {
    const first = calls.length;
    const outcome = Promise.allSettled([dispatch(action)]);
    for (const [index, reply] of replies.entries()) {
      for (let turn = 0; turn < 20 && !calls[first + index]; turn += 1) await settle();
      await (reply === FAILS ? calls[first + index].answer(500, refusal) : calls[first + index].answer(200, ok(reply)));
    }
    await outcome;
    return calls.slice(first, first + replies.length).map(({ method, path }) => `${method} ${path}`);
  };
  return { run, calls, dispatch, guided: () => store.getState().rentTrackV3 };
};

const rent = { rentAmount: 850, paymentFrequency: 'MONTHLY', paymentDate: 1, payeeName: 'Marlow' } as const;

test.each([
  ['DEPOSIT_PAGE', false, 'PUSH', '/rent-track/rt-deposit-screen'],
  ['RENT_PAYMENT_DETAIL', true, 'REPLACE', '/rent-track/rt-tell-rent/EDIT'],
  ['TRANSACTION_SELECT', false, 'PUSH', '/rent-track/rt-transaction-list/c1/INITIAL'],
  ['REVIEW', false, 'PUSH', '/rent-track/rt-review'],
])('the next step %s (edit: %s) is a %s of %s', async (nextStep, isEdit, action, pathname) => {
  const { run } = await open();
  await run(session.putAddressIdInSessionDate('a1', isEdit), { nextStep, session: { connectionId: 'c1' } });
  expect([history.action, history.location.pathname]).toEqual([action, pathname]);
});

test('a new rent drops the bank and the transaction, whatever the back end names next', async () => {
  const { run, guided } = await open();
  const reply = { nextStep: 'REVIEW', session: { ...rent, connectionId: 'c1', transactionId: 't1' } };
  expect(await run(session.putRentPaymentDataInSession(rent), reply)).toEqual(['PUT /rent-tracker/session/v2/s1']);
  expect(guided()).toMatchObject({ rentAmount: 850, connectionId: null, transactionId: null });
  expect(history.location.pathname).toBe('/rent-track/rt-add-bank/INITIAL');
});

test('a failed read of the session keeps its answers and says so; a finished session clears them', async () => {
  const { run, guided } = await open();
  await run(session.getRentTrackingSession(), { nextStep: 'REVIEW', session: { id: 's2', ...rent } });
  await run(session.getRentTrackingSession(), FAILS);
  expect(guided().rentAmount).toBe(850);
  expect(showError).toHaveBeenCalledTimes(1);
  await run(session.getRentTrackingSession(), { session: { id: 's3', state: 'FINALISED' } });
  expect(guided()).toMatchObject({ rentAmount: null, nextStep: null });
  expect(await LocalStorage.getItem('rtSessionObj')).toBe('s2');
});

test('a retry of the move-in step adds no second address, and is no edit', async () => {
  const { run, calls } = await open();
  const save = session.postAddAddress({ address: { town: 'York' }, movingDate: { day: 5, month: 3, year: 2023 } });
  await run(save, [], { id: 'a1' }, FAILS);
  expect(calls[1].body).toMatchObject({ startDate: '2023-03-05T00:00:00.000Z' });
  const [retry] = await run(save, {}, { nextStep: 'RENT_PAYMENT_DETAIL', session: {} });
  expect(retry).toBe('PUT /address-history/a1');
  expect(history.location.pathname).toBe('/rent-track/rt-tell-rent/INITIAL');
});

test('a failed page of transactions is asked for again, and another bank’s never stay', async () => {
  const { run, guided } = await open();
  const search = { connectionId: 'c1', amount: 8, paymentDay: 3 };
  const [request] = await run(loadRecentTransactions(search), { transactions: [1, 2, 3, 4] });
  expect(decodeURI(request)).toContain('v2?amount=800&paymentDay=3&connectionId=c1&paginate[page]=1&paginate[limit]=4');
  await run(loadRecentTransactions(search, 2), FAILS);
  expect(nextTransactionPage(guided())).toBe(2);
  await run(loadRecentTransactions({ ...search, connectionId: 'c2' }), FAILS);
  expect([guided().recentTransactions, nextTransactionPage(guided())]).toEqual([[], undefined]);
});

const confirm = (...transactionsIds: string[]) =>
  requestUpdateTransactionsInRent({ id: 'r1', amount: 850 }, { connectionId: 'c1', transactionsIds }, 'a1');

describe('the short setup’s last step', () => {
  const attach = 'POST /rent/r1/verification-item/automatic';
  const read = 'GET /rent/r1';
  const item = { id: 'r1' };

  test('continues from the request that failed, and a failed total is no failure', async () => {
    const { run } = await open();
    await run(confirm('t1'), { id: 'e1' }, FAILS);
    // It may have been created all the same, so it looks at once, and again before a retry.
    expect((await run(confirm('t1'), {}, {}, FAILS, [], []))[0]).toBe('PUT /rent/r1');
    const requests = await run(confirm('t1'), [], [], {}, FAILS);
    expect(requests[2]).toBe('POST /rent-tracker/settings');
    expect(history.location.pathname).toBe('/simplified-rt/success-popup');
  });

  test('stops at too little evidence, and deletes the old evidence only once', async () => {
    const { run } = await open();
    const tooLittle = { automaticVerificationItems: [{}], evidenceNote: { note: 'Add more' } };
    await run(confirm('t1'), { id: 'e1' }, tooLittle);
    expect(showError).toHaveBeenCalledWith({ subTitle: 'Add more' });
    const removal = `${attach.replace('POST', 'DELETE')}/e1`;
    expect(await run(confirm('t1', 't2'), {}, FAILS, item)).toEqual([removal, attach, read]);
    expect(await run(confirm('t1', 't2'), item, FAILS, item)).toEqual([read, attach, read]);
  });
});

test('a rent that was deleted after the setup stored it does not fail the restart', async () => {
  const { calls, dispatch } = await open();
  await writeRecord('SELECTED_RENT_SM', { id: 'r1' });
  const restored = dispatch(restoreDataInStore());
  for (let turn = 0; turn < 20 && !calls.some(({ path }) => path === '/rent/r1'); turn += 1) await settle();
  await calls.find(({ path }) => path === '/rent/r1')?.answer(404, { success: false, error: { status: 404 } });
  await expect(restored).resolves.toBeUndefined();
});
