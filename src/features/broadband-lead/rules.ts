import { formatDateSlashToDash } from '@/core/dates';
import { isInvalidEmail, isInvalidName, isPhoneValid } from '@/core/validation/validators';
import type { SkyPersonalDetail } from '@/state/sky';
import type { Address } from '@/state/types/address';
import type { Lead } from './api';
import { skyPage as texts } from './texts';

export type DetailsForm = { skyFirstName: string; skyLastName: string; skyEmail: string; skyPhone: string };

const isNoName = (name?: string) => !name?.trim() || isInvalidName(name);

export const validateDetails = ({ skyFirstName, skyLastName, skyEmail, skyPhone }: Partial<DetailsForm>) => ({
  skyFirstName: isNoName(skyFirstName) && texts.firstNameRequired,
  skyLastName: isNoName(skyLastName) && texts.lastNameRequired,
  skyEmail: skyEmail ? isInvalidEmail(skyEmail) && texts.emailInvalid : texts.emailRequired,
  skyPhone: skyPhone ? !isPhoneValid(skyPhone) && texts.phoneInvalid : texts.phoneRequired,
});

export const toLead = (details: SkyPersonalDetail, address: Address, date: string): Lead => ({
  firstName: details.firstName,
  lastName: details.lastName,
  phoneNumber: details.phone,
  emailAddress: details.email,
  bestDateToCall: formatDateSlashToDash(date),
  // An absent part keeps its blank.
  address1: [address.flat, address.houseNumber, address.houseName, address.street, address.county].join(' '),
  city: address.town ?? '',
  postcode: address.postCode ?? '',
});
