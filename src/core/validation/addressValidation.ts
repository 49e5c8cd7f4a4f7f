import { ukPostalCode } from './patterns';

type AddressValues = {
  [Field in 'houseNumber' | 'houseName' | 'street' | 'town' | 'postCode' | 'countryCode']?: string | null;
};
type AddressErrors = { [Field in keyof AddressValues]?: string };
type AddressTexts = { errorHouse: string; errorStreet: string; errorTown: string; errorPostcode: string };

/** Validates a manually entered address. */
export const validate = (
  { houseNumber, houseName, street, town, postCode, countryCode }: AddressValues,
  { translations }: { translations: AddressTexts },
) => {
  const errors: AddressErrors = {};
  if (!houseNumber?.trim() && !houseName?.trim()) {
    errors.houseNumber = translations.errorHouse;
    errors.houseName = translations.errorHouse;
  }
  if (!street) errors.street = translations.errorStreet;
  if (!town) errors.town = translations.errorTown;
  if (!postCode || (countryCode === 'GB' && !ukPostalCode.test(postCode.trim()))) {
    errors.postCode = translations.errorPostcode;
  }
  return errors;
};
