import { failureWith, statusOf } from '@/core/api/failures';
import { get, post } from '@/core/api/http';
import { once } from '@/core/api/once';
import { path } from '@/core/navigation/match';
import type { SentAddress } from '@/state/types/referenceRecords';
import type { Kind } from '../kind';
import { tokenError } from './texts';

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

/**
 * The first answer uses up the token, so after a lost response a token that is gone means that it arrived. Unless the
 * token was still good after the request had failed: then a colleague may have used it since. A corrected answer is
 * another one: it didn't arrive.
 */
const answerOnce =
  <Body>(step: 'confirm' | 'reject') =>
  (kind: Kind, id: string, body: Signed<Body>) =>
    once<unknown, { isUnused: boolean }>({
      key: [kind, step, body],
      before: async () => ({ isUnused: false }),
      send: (link) => {
        link.isUnused = false;
        return post(path('/:root/:id/:step', { root: `${kind}-reference`, id, step }), body);
      },
      check: (link) =>
        getReferenceByToken(kind, body.token).then(
          () => {
            link.isUnused = true;
            return false;
          },
          (failure: unknown) => {
            if (statusOf(failure) !== 404) throw failure;
            if (link.isUnused) throw failureWith(tokenError, 410);
            return true;
          },
        ),
    });

export const confirmReference = answerOnce<Answer>('confirm');
export const rejectReference = answerOnce<Refusal>('reject');
