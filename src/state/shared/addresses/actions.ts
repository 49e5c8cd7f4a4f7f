import { responseStatusOf } from '@/core/api/failureMarks';
import { failureWith, isSilent, isUnanswered, markFailureShown, reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import type { AsyncAction, Thunk } from '@/core/store';
import { addressMessages } from '@/core/texts/addresses';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import type { Address, AddressHistoryEntry, FoundAddress } from '@/state/types/address';
import * as history from '@/state/addressHistory';
import * as lookup from '@/state/addressLookup';
import { getMoveInAddress } from '../moving/api';
import { requestGetPassportStatuses } from '../statuses/actions';
import * as api from './api';
import { combineMonthAndYear, divideDateOnMonthAndYear, formatAddress, sortAddressByDate } from './format';
import type { SentAddress } from './format';

export const { clearAddress } = history;

const findAddresses = async (postcode: string) => {
  try {
    return { addresses: await api.lookupAddressByPostcode(postcode, 'GB') };
  } catch (failure) {
    if (isSilent(failure)) throw failure;
    const status = statusOf(failure) ?? responseStatusOf(failure) ?? 0;
    if (isUnanswered(failure) || [429, 500].includes(status)) throw failureWith(errors.somethingWentWrong);
    // A partial postcode may be rejected; an empty list is enough feedback.
    markFailureShown(failure, '');
    throw failure;
  }
};

/** Looks up a postcode's addresses. The latest call wins, whatever the order of responses. */
export const lookupUKAddressByPostcode = (postcode: string) =>
  load(lookup.addressLookupResults, findAddresses, postcode);

const emptied = { ...lookup.addressLookupResults, request: lookup.clearLookupAddresses };

/** Clears the results, and ignores any pending lookup. */
export const clearLookupAddresses = (): AsyncAction<unknown> =>
  load(emptied, async (_text: string) => ({ addresses: [] }), '');

/** Selects a lookup result. */
export const selectAddress = (address: FoundAddress | Address) =>
  history.addressSelected({ address: formatAddress(address) });

const readHistory = async () => {
  const [addresses, UKAddressesMonthRequired] = await Promise.all([
    api.getAddressHistory(),
    // Only the credit check needs the months, so their failure doesn't cost the list.
    api.getUKMonthRequired().catch(reportUnexpected),
  ]);
  return { addresses: sortAddressByDate(divideDateOnMonthAndYear(addresses)), UKAddressesMonthRequired };
};

/** Loads the address history. After a change it also reloads the Leasecard statuses. */
export const requestAddressHistory =
  (isRefresh = false): AsyncAction =>
  async (dispatch) => {
    await dispatch(load(history.addressHistoryList, readHistory));
    if (isRefresh) void dispatch(requestGetPassportStatuses());
  };

const readAddress = async (id: string, isMoveIn: boolean) => {
  if (isMoveIn) return { address: (await getMoveInAddress()).address ?? {} };
  return { address: divideDateOnMonthAndYear([await api.getAddressById(id)])[0] };
};

/** Loads and selects one address: a history entry, or the one that the renter is moving to. */
export const requestAddressById = (id: string, isMoveIn = false) =>
  load(history.addressById, readAddress, id, isMoveIn);

/** Changes the history, shows a confirmation and reloads it. */
const change =
  <Result, Args extends unknown[]>(
    remote: Remote<Result>,
    message: string,
    call: (...args: Args) => Promise<Result>,
    ...args: Args
  ): AsyncAction<Result> =>
  async (dispatch) => {
    const result = await dispatch(send(remote, call, ...args));
    if (message) ToastController.showSuccess({ title: message });
    dispatch(reload());
    return result;
  };

/** Not awaited; it reports its own failure. */
const reload = (): Thunk => (dispatch) => void dispatch(requestAddressHistory(true)).catch(reportUnexpected);

const toSend = (address: Address) => combineMonthAndYear(formatAddress(address));

const addEntry = async (address: SentAddress): Promise<AddressHistoryEntry> =>
  divideDateOnMonthAndYear([await api.addAddress(address)])[0];

const editEntry = async (id: string, address: SentAddress) => void (await api.editAddress(id, address));

/** Adds an address to the history and resolves with its entry. A flow that moves straight on can drop the toast. */
export const requestAddAddress = (address: Address, { withToast = true } = {}) =>
  change(history.addressAddition, withToast ? addressMessages.addressAdded : '', addEntry, toSend(address));

export const requestEditAddress = ({ addressId, address }: { addressId: string; address: Address }) =>
  change(history.addressEdit, addressMessages.addressEdited, editEntry, addressId, toSend(address));

export const requestDeleteAddress = (id: string) =>
  change(history.addressRemoval, addressMessages.addressDeleted, api.deleteAddress, id);
