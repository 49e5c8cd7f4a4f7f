/*
 * Turns address history entries into rows with an id and a line of text, most with a date too. The
 * results are memoised by the identity of the arguments, so the same array and month names give
 * back the same rows. Changing an array in place would therefore return stale rows.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { addressToString, shortAddressToString } from '@/core/domain/formatAddress';
import { formatAddressDate } from '@/core/dates';
import type { AddressHistoryEntry } from '@/state/types/address';

/* The address history as select options. */

type Entries = readonly AddressHistoryEntry[];
type ShortMonths = Record<string, string>;

export const getAddressesForAddressSelect = weakMapMemoize((addresses: Entries, shortMonths: ShortMonths) =>
  addresses.map((address) => ({
    id: address.id,
    addressLine: addressToString(address),
    addressDate: formatAddressDate(address, shortMonths),
  })),
);

export const getAddressesForZozerOrud = weakMapMemoize((addresses: Entries, shortMonths: ShortMonths) =>
  addresses.map((address) => ({
    id: address.id,
    addressLine: shortAddressToString(address),
    addressDate: formatAddressDate(address, shortMonths),
  })),
);

/**
 * Pairs by index, which works because the rows keep the order and length of the addresses.
 */
export const getAddressesForCreditCheck = weakMapMemoize((addresses: Entries, shortMonths: ShortMonths) =>
  getAddressesForZozerOrud(addresses, shortMonths).map((item, index) => ({ ...item, address: addresses[index] })),
);

export const getAddressesForRirIdedudu = weakMapMemoize((addresses: Entries) =>
  addresses.map((address) => ({ id: address.id, addressLine: shortAddressToString(address, true) })),
);
