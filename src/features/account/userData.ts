/*
 * Turns the stored user and addresses into rows ready to show. Optional values go through `row`,
 * which picks the value or a placeholder with an add label. Of three addresses, the first is the
 * title and the other two are counted in the subtitle; with none, the placeholder shows.
 */
import { DATE_FORMAT, formatDate, getDateMoment } from '@/core/dates';
import { COUNTRIES_LIST } from '@/core/domain/countries';
import { addressToString } from '@/core/domain/formatAddress';
import { makeFullName } from '@/core/domain/fullName';
import type { UserProfile } from '@/state/auth';
import type { Address } from '@/state/types/address';
import { accountSettings as texts } from './texts';

/**
 * Only `undefined` counts as empty, which is why the caller turns a blank phone number into
 * `undefined` first.
 */
const row = (value: string | undefined, placeholder: string) =>
  value === undefined ? { title: placeholder, isEmpty: true, add: texts.add } : { title: value, isEmpty: false };

/**
 * A date with a part missing counts as not given. The stored month starts at 1 and the date helper
 * gets it from 0, so March goes in as 2.
 */
const birthDateOf = ({ date, month, year }: UserProfile['dateOfBirth']) =>
  date && month && year ? formatDate(getDateMoment(date, Number(month) - 1, year), DATE_FORMAT) : undefined;

const countryOf = (code: string) => COUNTRIES_LIST.find(({ value }) => value === code)?.label ?? '';

/** The rows of the account details. The addresses are newest first. */
export const userAccountData = (user: UserProfile, [current, ...earlier]: readonly Address[]) => ({
  name: makeFullName(user),
  email: user.email,
  phone: row(user.phone || undefined, texts.yourPhone),
  dob: row(birthDateOf(user.dateOfBirth), texts.yourDOB),
  nationality: row(user.nationality ? countryOf(user.nationality) : undefined, texts.yourNationality),
  addressHistory: {
    ...row(current && addressToString(current), texts.yourAddress),
    subTitle: earlier.length > 0 ? texts.more(earlier.length) : undefined,
  },
});
