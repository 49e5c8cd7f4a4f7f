/*
 * Converts between the forms, the requests and the quote cards, without state or side effects. On
 * the way out, form values become request bodies; on the way in, an address becomes initial field
 * values and a policy becomes labelled amounts. The form and the request both use otherAdults, so
 * the questions asked and the answers sent count the adults in the same way.
 */
import { formatDayMonthYearToDash } from '@/core/dates';
import { formatPayment } from '@/core/formatters';
import type { UrbanJunglePolicy } from '@/state/services';
import type { Address } from '@/state/types/address';
import type { AnorakRequest, UrbanJungleRequest } from './api';
import { serviceUrbanJungle } from './texts';

/**
 * The occupation is missing here because the screen keeps it outside the form and passes it to
 * toAnorakRequest separately.
 */
export type AnorakValues = Record<'date' | 'month' | 'year' | 'employmentStatus' | 'genderStatus', string>;

export const toAnorakRequest = (values: AnorakValues, occupation: string): AnorakRequest => ({
  // The selects count months from 1, the formatter from 0.
  dob: formatDayMonthYearToDash(values.date, Number(values.month) - 1, values.year),
  employmentStatus: values.employmentStatus,
  gender: values.genderStatus,
  occupation,
});

const EVERYONE = 'everyone';
/**
 * The keys are the form's values and the right-hand side is what the request carries: "workFriend"
 * is sent as "WorkFriend".
 */
const RELATION_WITH_ADULT = {
  family: 'Family',
  partner: 'Partner',
  spouse: 'Spouse',
  workFriend: 'WorkFriend',
  schoolUniFriend: 'SchoolUniFriend',
  other: 'Other',
};

/**
 * Sets the upper limit for other adults. The literal types also produce the keys
 * relationAdultStatus1 to relationAdultStatus5 below, so a change here alters the form's values
 * too.
 */
const ADULTS = [1, 2, 3, 4, 5] as const;

export type UrbanJungleValues = {
  postalCode: string;
  streetName: string;
  townName: string;
  rentingHouseStatus: UrbanJungleRequest['ownershipStatus'];
  noAdultStatus: string;
  adultToCover: 'everyone' | 'justMe';
} & Record<`relationAdultStatus${(typeof ADULTS)[number]}`, keyof typeof RELATION_WITH_ADULT>;

/** The numbers of the other adults, from 1. */
export const otherAdults = (count?: string | null) => ADULTS.slice(0, Number(count ?? 0));

/** The address fields as the renter's current address fills them. */
export const prefillOf = ({ postCode, line1, line2, line3, street, town }: Address = {}) => {
  // Blank and missing lines are dropped before joining, so they leave no stray spaces. An address
  // with no lines and no street gives an empty string, which the form takes as a field to be
  // typed.
  const lines = [line1, line2, line3].filter(Boolean).join(' ');
  // The lines of a house without a number lack its street.
  const streetName = street && !lines.includes(street) ? `${lines} ${street}`.trim() : lines;
  return { postalCode: postCode ?? '', streetName, townName: town ?? '' };
};

/**
 * Relations count only when everyone is covered. With "everyone" and "2" the first two are read;
 * with "justMe" the count becomes "0", so relations already answered are not sent.
 */
export const toUrbanJungleRequest = (values: UrbanJungleValues): UrbanJungleRequest => ({
  postcode: values.postalCode,
  street: values.streetName,
  town: values.townName,
  ownershipStatus: values.rentingHouseStatus,
  housemateInfo: otherAdults(values.adultToCover === EVERYONE ? values.noAdultStatus : '0').map((adult) => ({
    relationship: RELATION_WITH_ADULT[values[`relationAdultStatus${adult}`]],
  })),
});

/**
 * Drops the sign, so "-5000" gives 5000. Text that is not a number gives NaN.
 */
export const amountOf = (text: string) => Math.abs(Number(text));

const DEFAULT_EXCESS = 100;

/**
 * The default of 100 replaces both 0 and NaN, as either is falsy, but in the last row alone.
 * Elsewhere a zero is a real amount and is shown as £0.
 */
export const coverRowsOf = ({ coverAmount: cover }: Pick<UrbanJunglePolicy, 'coverAmount'>) =>
  [
    { label: serviceUrbanJungle.headMonthlyCover, amount: amountOf(cover.contents_cover_level) },
    { label: serviceUrbanJungle.headTerm, amount: amountOf(cover.tli_cover_level) },
    { label: serviceUrbanJungle.headType, amount: amountOf(cover.out_of_home_cover) },
    { label: serviceUrbanJungle.headWaiting, amount: amountOf(cover.legal_expenses_cover) || DEFAULT_EXCESS },
  ].map(({ label, amount }) => ({ label, value: formatPayment({ amount, digits: false }) }));
