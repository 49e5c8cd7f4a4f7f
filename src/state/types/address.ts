import type { DayMonthYear } from '@/core/dates';

/** A postal address, whole or half filled in. Forms that ask for a county keep it in `county`, the address history in `district`. */
export type Address = {
  flat?: string;
  houseNumber?: string;
  houseName?: string;
  street?: string;
  line1?: string;
  line2?: string;
  line3?: string;
  town?: string;
  district?: string;
  county?: string;
  postCode?: string;
  countryCode?: string;
  /** Since when the renter has lived there. */
  startDate?: DayMonthYear;
};

/** The eight fields of an address that the renter found or typed. */
export type PostalAddress = Required<
  Pick<Address, 'flat' | 'houseNumber' | 'houseName' | 'street' | 'county' | 'town' | 'countryCode' | 'postCode'>
>;

/** An address of the renter's history. */
export type AddressHistoryEntry = Address & { id: string };

/** A postcode lookup result. */
export type FoundAddress = Address & { id: string; flatNumber?: string; countyName?: string };
