/*
 * Converts tenancy answers between the saved record and the form values, in both directions. On
 * the way back the move-in date and address are added, so that they are sent along with the
 * answers.
 */
import { MOVE_IN_DATE_VALUES } from '@/core/domain/whyJoined';
import type { RenterMovingDetails } from '@/state/rentalPreferences';
import { moveInTenancyDetails as texts } from './texts';

type Bill = keyof typeof texts.bills;
/**
 * Follows the keys of `texts.bills`, so a bill added there is also sent by `toMovingDetails`.
 */
export const BILLS = Object.keys(texts.bills) as Bill[];

/** A question without an answer is undefined. */
export type TenancyValues = {
  billsIncludedInRent?: boolean;
  sharedHousehold?: boolean;
  leadTenant?: boolean;
  bills: Partial<Record<Bill, boolean>>;
};

/** The rest of the record, which is sent again with the answers. */
export type Move = { moveInDate?: string; address?: RenterMovingDetails['movingAddress'] };

/**
 * Turns null and other non-booleans into undefined, which keeps an unanswered question apart from
 * a no.
 */
const returnIfIsBool = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

export const toTenancyValues = (saved?: RenterMovingDetails['movingDetails'] | null): TenancyValues => ({
  billsIncludedInRent: returnIfIsBool(saved?.billsIncludedInRent),
  sharedHousehold: returnIfIsBool(saved?.sharedHousehold),
  leadTenant: returnIfIsBool(saved?.leadTenant),
  bills: saved?.bills ?? {},
});

/**
 * Bills are sent as explicit booleans and can only be true if bills are included in the rent;
 * `leadTenant` survives only for a shared household. `knowAddress` has three outcomes: null
 * without an address, false for an empty object and true otherwise.
 */
export const toMovingDetails = (values: TenancyValues, { moveInDate, address }: Move): Partial<RenterMovingDetails> => {
  const { billsIncludedInRent, sharedHousehold = null, leadTenant = null } = values;
  const movingDate = moveInDate || MOVE_IN_DATE_VALUES.DATE_NOT_PROVIDED;
  return {
    movingDate,
    movingAddress: address ?? undefined,
    movingDetails: {
      bills: Object.fromEntries(BILLS.map((bill) => [bill, Boolean(billsIncludedInRent && values.bills[bill])])),
      billsIncludedInRent,
      sharedHousehold,
      leadTenant: sharedHousehold ? leadTenant : null,
      knowAddress: address ? Object.keys(address).length > 0 : null,
      knowDate: movingDate !== MOVE_IN_DATE_VALUES.DATE_NOT_PROVIDED,
    },
  };
};
