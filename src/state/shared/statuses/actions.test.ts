import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from '@/core/api/asyncActions';
import { LocalStorage } from '@/core/storage';
import type { AppDispatch, RootState } from '@/core/store';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { watchServiceCalls } from '@/core/testing/outside';
import { rootReducer } from '@/state/rootReducer';
import {
  connectionReview,
  declineConnectionRequest,
  getDataFromLocalStorage,
  requestGetPassportStatuses,
} from './actions';
import { getLeasecardData } from './api';

jest.mock('@/platform/os', () => ({ ...jest.requireActual<object>('@/platform/os') }));
const os = jest.requireMock<{ isWeb: boolean }>('@/platform/os');

const createStore = () => {
  const store = configureStore({ reducer: rootReducer, middleware: () => [asyncActions] as never });
  const passport = () => (store.getState() as unknown as RootState).statuses.passport;
  return { dispatch: store.dispatch as unknown as AppDispatch, passport, getState: store.getState };
};

const renter = (id: string) => ({ id, wasViewed: false, user: { firstName: id, lastName: 'X', email: '' } });
const guarantor = { accountType: 'GUARANTOR', guaranteedRenters: [renter('ann'), renter('bob')], savingsState: null };

let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(async () => {
  calls = fakeBackEnd();
  os.isWeb = false;
  await LocalStorage.removeItem('leasecardData');
});

const answer = async (status: number, data?: unknown) => {
  await settle();
  const call = calls.shift();
  await call?.answer(status, status < 300 ? ok(data ?? {}) : { success: false, error: { message: 'Broken' } });
  return call && `${call.method} ${call.path}`;
};

test('statuses are cached on the device and restored after a reload', async () => {
  const outside = watchServiceCalls();
  const { dispatch, passport } = createStore();
  const done = jest.fn(() => expect(passport().isGuarantor).toBe(false));
  const work = dispatch(requestGetPassportStatuses(done));
  await answer(200, guarantor);
  await work;
  expect(done).toHaveBeenCalledTimes(1);
  expect(passport()).toMatchObject({ isGuarantor: true, leasecardCompleted: 'NO', savingsState: {} });
  expect(outside.told('analytics')).toContainEqual(['setUserProperty', 'is_guarantor', 'true']);
  expect(await getLeasecardData()).toEqual({ ...guarantor, isGuarantor: true });

  const reloaded = createStore();
  await reloaded.dispatch(getDataFromLocalStorage());
  expect(reloaded.passport().isGuarantor).toBe(false);
  os.isWeb = true;
  await reloaded.dispatch(getDataFromLocalStorage());
  expect(reloaded.passport()).toEqual(passport());
});

test('a failure keeps the old statuses, and a stale response never replaces a newer one', async () => {
  const { dispatch, passport, getState } = createStore();
  const first = dispatch(requestGetPassportStatuses());
  const second = dispatch(requestGetPassportStatuses(undefined, true));
  await settle();
  calls.reverse();
  await answer(200, { pendingConnections: 2 });
  await answer(200, { pendingConnections: 1 });
  await Promise.all([first, second]);
  expect(passport().pendingConnections).toBe(2);
  expect(await getLeasecardData()).toMatchObject({ pendingConnections: 2 });

  const done = jest.fn();
  const third = dispatch(requestGetPassportStatuses(done));
  await answer(500);
  await third;
  expect(done).not.toHaveBeenCalled();
  expect(passport().pendingConnections).toBe(2);
  expect(getState().statuses).toMatchObject({ error: 'Broken', isLoading: false });
});

test('a declined renter is removed even if reloading the statuses fails', async () => {
  const { dispatch, passport } = createStore();
  const load = dispatch(requestGetPassportStatuses());
  await answer(200, guarantor);
  await load;

  const review = dispatch(connectionReview('bob'));
  expect(await answer(200)).toBe('PUT /guarantors/bob/view');
  await review;
  expect(passport().guaranteedRenters.map(({ wasViewed }) => wasViewed)).toEqual([false, true]);

  const decline = dispatch(declineConnectionRequest('ann'));
  expect(await answer(200)).toBe('DELETE /guarantors/ann');
  expect(await answer(500)).toBe('GET /statuses/passport/v2');
  await decline;
  expect(passport().guaranteedRenters.map(({ id }) => id)).toEqual(['bob']);
});
