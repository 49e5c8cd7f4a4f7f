import { isSilent, markFailureShown, reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import type { AsyncAction, Thunk } from '@/core/store';
import { addressMessages } from '@/core/texts/addresses';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import type { Address, FoundAddress } from '@/state/types/address';
import * as history from '@/state/addressHistory';
import * as lookup from '@/state/addressLookup';
import { getMoveInAddress } from '../moving/api';
import { requestGetPassportStatuses } from '../statuses/actions';
import * as api from './api';
import { combineMonthAndYear, divideDateOnMonthAndYear, formatAddress, sortAddressByDate } from './format';

export const { clearAddress } = history;

const findAddresses = async (postcode: string) => {
  try {
    return { addresses: await api.lookupAddressByPostcode(postcode, 'GB') };
  } catch (failure) {
    if (isSilent(failure)) throw failure;
    // oxlint-disable-next-line no-throw-literal
    if (statusOf(failure) === 500) throw { message: errors.somethingWentWrong };
    // Half a postcode may well be refused: the empty list says enough.
    markFailureShown(failure, errors.errorInvalidResponse);
    throw failure;
  }
};

/** Looks up the addresses of a postcode. The last text counts, whichever is answered last. */
export const lookupUKAddressByPostcode = (postcode: string) =>
  load(lookup.addressLookupResults, findAddresses, postcode);

const emptied = { ...lookup.addressLookupResults, request: lookup.clearLookupAddresses };

/** Empties the list of found addresses. A lookup that still runs doesn't fill it again. */
export const clearLookupAddresses = (): AsyncAction<unknown> =>
  load(emptied, async (_text: string) => ({ addresses: [] }), '');

/** Takes an address that was found as the one to go on with. */
export const selectAddress = (address: FoundAddress | Address) =>
  history.addressSelected({ address: formatAddress(address) });

const readHistory = async () => {
  const [addresses, UKAddressesMonthRequired] = await Promise.all([api.getAddressHistory(), api.getUKMonthRequired()]);
  return { addresses: sortAddressByDate(divideDateOnMonthAndYear(addresses)), UKAddressesMonthRequired };
};

/** Loads the address history. After a change the statuses of the Leasecard follow. */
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

/** Loads one address as the one to go on with: an entry of the history, or the one that the renter moves to. */
export const requestAddressById = (id: string, isMoveIn = false) =>
  load(history.addressById, readAddress, id, isMoveIn);

/** Changes the history, says so, and loads it anew. */
const change =
  <Args extends unknown[]>(
    remote: Remote<void>,
    message: string,
    call: (...args: Args) => Promise<unknown>,
    ...args: Args
  ): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(remote, async (...sent: Args) => void (await call(...sent)), ...args));
    ToastController.showSuccess({ title: message });
    dispatch(reload());
  };

/** Nobody waits for it: a failure is told by itself. */
const reload = (): Thunk => (dispatch) => void dispatch(requestAddressHistory(true)).catch(reportUnexpected);

const toSend = (address: Address) => combineMonthAndYear(formatAddress(address));

export const requestAddAddress = (address: Address) =>
  change(history.addressAddition, addressMessages.addressAdded, api.addAddress, toSend(address));

export const requestEditAddress = ({ addressId, address }: { addressId: string; address: Address }) =>
  change(history.addressEdit, addressMessages.addressEdited, api.editAddress, addressId, toSend(address));

export const requestDeleteAddress = (id: string) =>
  change(history.addressRemoval, addressMessages.addressDeleted, api.deleteAddress, id);
