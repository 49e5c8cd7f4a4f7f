/*
 * Reads and changes the renter's address history on the back end, and looks up addresses by
 * postcode. A save with an id edits that entry and turns to adding only when the entry is gone; a
 * save without one adds at once. Adding goes through createOnce, which is given the list and a
 * test for recognising the new entry in it.
 */
import { path } from '@/core/navigation/match';
import { createOnce, hasFields } from '@/core/api/createOnce';
import { statusOf } from '@/core/api/failures';
import { del, get, post, postRead, put, requireData } from '@/core/api/http';
import type { AddressHistoryEntry, FoundAddress } from '@/state/types/address';
import type { SentAddress } from './format';

export type AddressLookup = { address: { postCode: string; countryCode: string } };

export const lookupAddressByPostcode = (postCode: string, countryCode: string) =>
  postRead<FoundAddress[]>('/lookup-address', { address: { postCode, countryCode } } satisfies AddressLookup).then(
    requireData,
  );

/** The API takes the start date as an ISO string. */
type SentEntry = Omit<AddressHistoryEntry, 'startDate'> & { startDate?: string | null };

/**
 * Cuts a date to its day, so '2024-03-01T00:00:00.000Z' and '2024-03-01' compare as equal. A
 * missing date becomes '', so two undated entries match.
 */
const dayOf = (date?: string | null) => (date ?? '').slice(0, 10);

export const getAddressHistory = () => get<SentEntry[]>('/address-history');
/** How many months of addresses in the UK the credit check needs. */
export const getUKMonthRequired = () => get<number>('/experian/config/uk-addresses-months');
export const getAddressById = (id: string) => get<SentEntry>(path('/address-history/:id', { id }));
export const addAddress = (address: SentAddress) => {
  const { flat, houseName, houseNumber, street, postCode, startDate } = address;
  return createOnce({
    key: ['address', address],
    create: () => post<SentEntry>('/address-history', address),
    list: '/address-history',
    matches: (entry) =>
      hasFields(entry, { flat, houseName, houseNumber, street, postCode }) &&
      dayOf(entry.startDate) === dayOf(startDate),
  });
};
export const editAddress = (id: string, address: SentAddress) =>
  put<SentEntry>(path('/address-history/:id', { id }), address);
/** Changes the entry with this id, or adds one if there is none or the renter has deleted it. */
export const saveAddress = async (address: SentAddress, id?: string | null): Promise<SentEntry> => {
  if (!id) return addAddress(address);
  try {
    // The order matters: the reply's fields replace those sent, and the given id replaces both.
    return { ...address, ...(await editAddress(id, address)), id };
  } catch (failure) {
    // Any other failure may leave the entry in place, and adding then could duplicate it.
    if (statusOf(failure) !== 404) throw failure;
    return addAddress(address);
  }
};
export const deleteAddress = (id: string) => del<void>(path('/address-history/:id', { id }));
