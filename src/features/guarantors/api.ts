/*
 * Requests for both sides of a guarantee: `/guarantors/outcome` holds a guarantor of the user,
 * `/guarantors/income` the renters the user guarantees. Ids go in through `path`, and failures
 * reach the caller as they are.
 */
import { get, getOrEmpty, put } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { GuaranteedRenterConnection, GuarantorConnection } from '@/state/connections';

export const getGuarantor = (id: string) => get<GuarantorConnection>(path('/guarantors/outcome/:id', { id }));

export const getHousingHandAvailability = () =>
  getOrEmpty<{ housingHandAvailable?: boolean }>('/user/guarantor-request/housing-hand-available');

export const getRentersList = () => get<GuaranteedRenterConnection[]>('/guarantors/income');
export const getRenter = (id: string) => get<GuaranteedRenterConnection>(path('/guarantors/income/:id', { id }));
export const acceptRenter = (id: string) => put<void>(path('/guarantors/:id/accept', { id }));
