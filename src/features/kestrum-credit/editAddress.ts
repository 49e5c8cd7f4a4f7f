import { addressErrors } from '@/core/texts/addresses';
import { validate } from '@/core/validation/addressValidation';
import { toPostalAddress } from '@/state/shared/addresses/format';
import type { Address, PostalAddress } from '@/state/types/address';
import { address as texts } from './texts';

export type EditValues = PostalAddress & { startMonth: string; startYear: string };

export const toEditValues = (entry: Address): EditValues => ({
  ...toPostalAddress(entry),
  startMonth: `${entry.startDate?.month || ''}`,
  startYear: `${entry.startDate?.year || ''}`,
});

/** Without a country, so that any postcode passes. */
export const validateEdit = (values: EditValues) =>
  validate({ ...values, countryCode: null }, { translations: { ...addressErrors, ...texts } });

/** The form doesn't ask for the day of moving in, so the entry keeps its own while the month stays the same. */
export const toEditedAddress = (entry: Address, { startMonth, startYear, ...fields }: EditValues): Address => {
  const before = toEditValues(entry);
  const isSameMonth = before.startMonth === `${startMonth}` && before.startYear === `${startYear}`;
  return { ...fields, startDate: isSameMonth ? entry.startDate : { month: startMonth, year: startYear } };
};
