import { get, post } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { SentAddress } from '@/state/types/referenceRecords';
import type { Kind } from '../kind';

/** An employer's request has the company, a landlord's the address. */
export type RefereeRequest = {
  id: string;
  user: { firstName: string; middleName?: string | null; lastName: string };
  companyName?: string;
  address?: SentAddress;
};

/** Both kinds add the referee's details, and an approval adds those of the job or the tenancy. */
export type Answer = { isApproved: boolean; additionalInfo: string; documents: string[]; [detail: string]: unknown };
export type Refusal = { reason: string; message: string };

/** The token stands in for a session. */
export type Signed<Body> = Body & { token: string };

export const getReferenceByToken = (kind: Kind, token: string) =>
  get<RefereeRequest>(path('/:root/by-token/:token', { root: `${kind}-reference`, token }));

export const confirmReference = (kind: Kind, id: string, body: Signed<Answer>) =>
  post(path('/:root/:id/confirm', { root: `${kind}-reference`, id }), body);

export const rejectReference = (kind: Kind, id: string, body: Signed<Refusal>) =>
  post(path('/:root/:id/reject', { root: `${kind}-reference`, id }), body);
