import { daysBetween, getDate } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import type { Address } from '@/state/types/address';

type Entries = readonly Pick<Address, 'countryCode' | 'startDate'>[];

const startOf = ({ month, year }: DayMonthYear = {}) => getDate(1, Number(month) - 1, Number(year));

/** The days lived at the addresses that count. The list is newest first, and each ends where the next newer begins. */
const livingHistoryDuration = (addresses: Entries, counts: (address: Entries[number]) => boolean) =>
  addresses.reduce((days, address, index) => {
    const end = index === 0 ? undefined : startOf(addresses[index - 1].startDate);
    // An undated address gives NaN.
    return days + ((counts(address) && daysBetween(startOf(address.startDate), end)) || 0);
  }, 0);

/** Whether the history covers three years, to two decimals. */
export const validateAddressHistory = (addresses: Entries = []) =>
  Math.round((livingHistoryDuration(addresses, () => true) / 365) * 100) / 100 >= 3;

/** Whether the time at UK addresses reaches the required months. */
export const checkUKMonthValidity = (required: number, addresses: Entries) =>
  required === 0 ||
  (livingHistoryDuration(addresses, ({ countryCode }) => countryCode === 'GB') * 12) / 365 >= required;

/** An edited address keeps its day, which the form doesn't show. The 31st must not spill into the next month. */
export const withinMonth = ({ date, month, year }: DayMonthYear): DayMonthYear => ({
  date: Math.min(Number(date) || 1, getDate(0, Number(month), Number(year)).getUTCDate()),
  month,
  year,
});
