import { weakMapMemoize } from '@reduxjs/toolkit';
import { formatDateToISOString, formatISOStringToDate } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import type { Address, FoundAddress, PostalAddress } from '@/state/types/address';

/** An address as forms hold it, with every field. */
export type WholeAddress = Required<Omit<Address, 'county'>>;

/** An address as sent to the back end. */
export type SentAddress = Omit<WholeAddress, 'startDate'> & { startDate: string };

const noDate: DayMonthYear = { date: undefined, month: undefined, year: undefined };

export const initialValues: WholeAddress = {
  countryCode: 'GB',
  district: '',
  flat: '',
  houseName: '',
  houseNumber: '',
  line1: '',
  line2: '',
  line3: '',
  postCode: '',
  street: '',
  town: '',
  startDate: noDate,
};

/** Many named houses have no number. A street alone is no home. */
const numberAndStreet = ({ flat, houseName, houseNumber, street }: Address) => {
  if (!street || !(flat || houseName || houseNumber)) return '';
  return houseNumber ? `${houseNumber} ${street}` : street;
};

/** The flat, the name of the house, its number with the street: each on the next free line. */
const linesOf = (address: Address) => {
  const { flat, houseName } = address;
  const flatLine = flat && (/flat/i.test(flat) ? flat : `Flat ${flat}`);
  return [flatLine, houseName, numberAndStreet(address)].filter(Boolean) as string[];
};

export const formLine1 = (address: Address = {}) => linesOf(address)[0] ?? '';
export const formLine2 = (address: Address = {}) => linesOf(address)[1] ?? '';
export const formLine3 = (address: Address = {}) => linesOf(address)[2] ?? '';

/** Any of the back end's address shapes, which have several names for the flat and the county. */
export type AnyAddress = Omit<FoundAddress, 'id'>;

/** Reduces a lookup result, a history entry or nothing to the eight fields, each a string. */
export const toPostalAddress = (address?: AnyAddress | null): PostalAddress => ({
  flat: address?.flatNumber || address?.flat || '',
  houseNumber: address?.houseNumber || '',
  houseName: address?.houseName || '',
  street: address?.street || '',
  county: address?.county || address?.countyName || address?.district || '',
  town: address?.town || '',
  countryCode: address?.countryCode || initialValues.countryCode,
  postCode: address?.postCode || '',
});

/** Normalises an address: fills in every field, rebuilds its lines and drops other properties. */
export const formatAddress = weakMapMemoize((address: AnyAddress = {}): WholeAddress => {
  const { county, ...fields } = toPostalAddress(address);
  return {
    ...fields,
    district: county,
    line1: formLine1(fields),
    line2: formLine2(fields),
    line3: formLine3(fields),
    startDate: address.startDate ?? noDate,
  };
});

/** Converts an address for the back end, with an ISO start date. */
export const combineMonthAndYear = ({ startDate, ...address }: WholeAddress): SentAddress => ({
  ...address,
  startDate: formatDateToISOString(startDate),
});

/** Splits the start dates of the back end's addresses into parts. */
export const divideDateOnMonthAndYear = <Sent extends { startDate?: string | null }>(addresses: readonly Sent[]) =>
  addresses.map(({ startDate, ...address }) => ({
    ...address,
    startDate: startDate ? formatISOStringToDate(startDate) : noDate,
  }));

const monthsOf = ({ startDate }: Address) => Number(startDate?.year) * 12 + Number(startDate?.month) || 0;

/** The newest first; those of one month keep their order, and undated ones come last. */
export const sortAddressByDate = <Entry extends Address>(addresses: readonly Entry[] = []) =>
  [...addresses].sort((one, other) => monthsOf(other) - monthsOf(one));
