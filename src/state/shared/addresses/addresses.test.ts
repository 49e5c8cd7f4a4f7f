import { configureStore } from '@reduxjs/toolkit';
import { shortAddressToString } from '@/core/domain/formatAddress';
import { asyncActions } from '@/core/api/asyncActions';
import type { AppDispatch } from '@/core/store';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { months } from '@/core/texts/months';
import { ToastController } from '@/core/toasts';
import type { Address } from '@/state/types/address';
import { rootReducer } from '@/state/rootReducer';
import {
  clearLookupAddresses,
  lookupUKAddressByPostcode,
  requestAddAddress,
  requestAddressHistory,
  selectAddress,
} from './actions';
import { addAddress, editAddress } from './api';
import { formatAddress, sortAddressByDate } from './format';
import { getAddressesForAddressSelect } from './selectors';

jest.mock('@/core/toasts', () => ({ ToastController: { showError: jest.fn(), showSuccess: jest.fn() } }));
const { showError, showSuccess } = jest.mocked(ToastController);

const open = () => {
  const calls = fakeBackEnd();
  const store = configureStore({ reducer: rootReducer, middleware: () => [asyncActions] as never });
  return { calls, dispatch: store.dispatch as unknown as AppDispatch, getState: store.getState };
};

beforeEach(() => jest.clearAllMocks());

const house = { houseNumber: '10', street: 'High St' };

test.each<[Address, string[]]>([
  [{ ...house, flat: '2', houseName: 'Rose Court' }, ['Flat 2', 'Rose Court', '10 High St']],
  [{ ...house, flat: 'Flat 2' }, ['Flat 2', '10 High St', '']],
  [{ ...house, flat: 'top flat' }, ['top flat', '10 High St', '']],
  [{ ...house, houseName: 'Rose Court' }, ['Rose Court', '10 High St', '']],
  [{ houseName: 'Rose Cottage', street: 'High St' }, ['Rose Cottage', 'High St', '']],
  [house, ['10 High St', '', '']],
  [{ street: 'High St' }, ['', '', '']],
])('%j has the lines %j', (address, lines) => {
  const { line1, line2, line3 } = formatAddress(address);
  expect([line1, line2, line3]).toEqual(lines);
});

test('a one-line address skips empty parts', () => {
  const address = { flat: 'Flat 2', ...house, town: 'Leeds', postCode: 'LS1 1AA', countryCode: 'GB' };
  expect(shortAddressToString(address)).toBe('Flat 2, 10, High St, Leeds, GB, LS1 1AA');
  expect(shortAddressToString(address, true)).toBe('Flat 2, 10, High St, Leeds, LS1 1AA, GB');
});

const found = (id: string) => [{ id, ...house, countyName: 'Kent' }];

test('the latest postcode lookup wins, and a cleared search stays empty', async () => {
  const { calls, dispatch, getState } = open();
  const first = dispatch(lookupUKAddressByPostcode('EN5 4')).catch(() => 'replaced');
  await settle();
  void dispatch(lookupUKAddressByPostcode('EN5 4EW'));
  await settle();
  await calls[1].answer(200, ok(found('whole')));
  await calls[0].answer(200, ok(found('half')));
  expect(await first).toBe('replaced');
  expect(calls[1].body).toEqual({ address: { postCode: 'EN5 4EW', countryCode: 'GB' } });
  expect(getState().addressLookup).toMatchObject({ isLoading: false, addresses: [{ id: 'whole' }] });

  void dispatch(lookupUKAddressByPostcode('EN5 4EX'));
  await settle();
  await dispatch(clearLookupAddresses());
  await calls[2].answer(200, ok(found('late')));
  expect(getState().addressLookup).toMatchObject({ isLoading: false, addresses: [] });

  dispatch(selectAddress({ id: 'x', ...house }));
  expect(getState().addressHistory.address).toEqual(formatAddress(house));
});

const wentWrong = 'Something went wrong!';
const refusal = (status?: number) => ({ success: false, data: null, error: { status, message: 'No' } });
test.each([
  [0, refusal(), wentWrong],
  [404, refusal(404), ''],
  [404, refusal(), ''],
  [500, refusal(500), wentWrong],
  [500, {}, wentWrong],
  [429, { message: 'No' }, wentWrong],
])('a lookup that fails with %d and %j says "%s"', async (status, body, error) => {
  const { calls, dispatch, getState } = open();
  const lookup = dispatch(lookupUKAddressByPostcode('EN5 4EW')).catch(() => 'failed');
  await settle();
  await calls[0].answer(status, body);
  expect(await lookup).toBe('failed');
  expect(showError.mock.calls).toEqual(error ? [[{ title: error, subTitle: '' }]] : []);
  expect(getState().addressLookup).toMatchObject({ isLoading: false, error });
});

test('a new address is sent with an ISO start date, then history and statuses reload', async () => {
  const { calls, dispatch, getState } = open();
  const saving = dispatch(requestAddAddress({ ...house, county: 'Kent', startDate: { month: 3, year: 2021 } }));
  await settle();
  await calls.shift()?.answer(200, ok([]));
  expect(calls[0].body).toMatchObject({ line1: '10 High St', district: 'Kent', startDate: '2021-03-01T00:00:00.000Z' });
  expect(showSuccess).not.toHaveBeenCalled();
  await calls[0].answer(200, ok({ id: 'new', startDate: '2021-03-01T00:00:00.000Z' }));
  expect(await saving).toEqual({ id: 'new', startDate: { date: 1, month: 3, year: 2021 } });
  expect(showSuccess).toHaveBeenCalledWith({ title: 'Address was successfully added.' });

  const days = ['2020-01-01', '2022-06-01', '2021-03-01'];
  await calls[1].answer(
    200,
    ok(days.map((day) => ({ id: day, line1: '10 High St', startDate: `${day}T00:00:00.000Z` }))),
  );
  await calls[2].answer(200, ok(36));
  const { addresses, UKAddressesMonthRequired } = getState().addressHistory;
  expect(UKAddressesMonthRequired).toBe(36);
  const list = getAddressesForAddressSelect(addresses, months.short);
  expect(list.map(({ addressDate }) => addressDate)).toEqual(['jun 2022', 'mar 2021', 'jan 2020']);
  expect(list[0].addressLine).toBe('10 High St');
  expect(calls.slice(3).map(({ path }) => path)).toEqual(['/statuses/passport/v2']);
  await calls[3].answer(0);
});

test('a failed history load is reported once and clears the loading flag', async () => {
  const { calls, dispatch, getState } = open();
  const loading = dispatch(requestAddressHistory()).catch(() => 'failed');
  await settle();
  await calls[0].answer(500, { success: false, data: null, error: { message: 'No list' } });
  await calls[1].answer(200, ok(36));
  expect(await loading).toBe('failed');
  expect(getState().addressHistory).toMatchObject({ isLoading: false, error: 'No list', addresses: [] });
  expect(showError).toHaveBeenCalledTimes(1);
});

const since = (year: string) => ({ town: year, startDate: { date: '1', month: '5', year } });

test('an undated address goes last and leaves the others sorted', () => {
  const sorted = sortAddressByDate([since('2019'), { town: 'undated' }, since('2024'), since('2021')]);
  expect(sorted.map(({ town }) => town)).toEqual(['2024', '2021', '2019', 'undated']);
});

test('adding and editing an address resolve with the stored entry', async () => {
  const { calls } = open();
  const sent = { ...formatAddress(house), startDate: '2021-03-01T00:00:00.000Z' };
  const saving = Promise.all([addAddress(sent), editAddress('old', sent)]);
  await settle();
  await calls[1].answer(200, ok({ ...sent, id: 'old' }));
  await calls[0].answer(200, ok([]));
  await calls[2].answer(200, ok({ ...sent, id: 'new' }));
  expect((await saving).map(({ id }) => id)).toEqual(['new', 'old']);
});
