import { post, postRead, requireData } from '@/core/api/http';
import type { AddressMatches, AgencyAddress } from '@/state/types/premiumRecords';

/** The address history, newest first. */
export type AddressesBody = { currentAddress: AgencyAddress; previousAddresses: AgencyAddress[] };

/** Its addresses are the agency's: the chosen match, and the previous addresses that came with it. */
export type CreditCheckBody = AddressesBody & {
  firstName: string;
  middleName: string;
  lastName: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
  phone: string;
  nationality: string;
};

export const postAddresses = (body: AddressesBody) =>
  postRead<AddressMatches>('/premium/addresses', body).then(requireData);

export const postCreditCheck = (body: CreditCheckBody) =>
  post<{ creditScore: number }>('/premium/credit-check', body).then(requireData);
