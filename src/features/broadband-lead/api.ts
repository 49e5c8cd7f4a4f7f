import { post } from '@/core/api/http';

export type Lead = {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  emailAddress: string;
  /** "YYYY-MM-DD" */
  bestDateToCall: string;
  address1: string;
  city: string;
  postcode: string;
};

export const submitSkyData = (lead: Lead) => post<{ status?: unknown } | undefined>('/sky/lead', lead);
