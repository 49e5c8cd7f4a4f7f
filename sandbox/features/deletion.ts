import type { Deletion } from '@/features/account/api';
import type { Call, Routes } from '../api.ts';
import { Refusal } from '../api.ts';
import { isPassword } from '../passwords.ts';

const INACTIVE = new Set(['NO', 'NOT_STARTED', 'CANCELLED']);

/** A Right to Rent check is active from an agent's request or the renter's first step on. */
const isAvailable = ({ me, world }: Pick<Call, 'me' | 'world'>) => {
  const { rightToRentVerificationStatus = 'NO', rightToRentPendingRequests } = world.status(me);
  return INACTIVE.has(rightToRentVerificationStatus) && rightToRentPendingRequests.length === 0;
};

export const routes: Routes = {
  'GET /renter/user/check-delete-availability': (call) => ({ isAvailable: isAvailable(call) }),

  // A deleted ready account is made anew at its next use.
  'DELETE /renter/user/account': (call: Call<Deletion>) => {
    const { me, world, body } = call;
    const { id, email, firstName, password } = me.account;
    // Not 401, which would end the session.
    if (!isPassword(String(body.password ?? ''), password)) throw new Refusal(403, 'This password is not correct.');
    if (!isAvailable(call)) throw new Refusal(409, 'You have an active Right to Rent check.');
    world.renters = world.renters.filter((renter) => renter !== me);
    for (const [token, { about }] of Object.entries(world.secrets)) if (about === id) delete world.secrets[token];
    world.mail({
      to: email,
      subject: 'Your account has been deleted',
      text: `Hi ${firstName}, we have deleted your Dovrel account. You are welcome back at any time.`,
      button: 'Visit Dovrel',
      link: '/welcome',
    });
  },
};
