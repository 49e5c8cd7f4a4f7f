import { showFailure } from '@/core/api/failures';
import { currentSession } from '@/core/api/http';
import { currentRenter } from '@/core/api/perRenter';
import { daysBetween } from '@/core/dates';
import { inSequence } from '@/core/inSequence';
import { Analytics } from '@/core/services/analytics';
import { LocalStorage, writeRecord } from '@/core/storage';
import { postReferrals } from '@/state/shared/connections/api';
import { isSigningOut } from '@/state/shared/session/actions';
import { changeReferrals, keyOf, readReferrals } from './arrival';
import type { ReferralEntry } from './arrival';

/** How many days a referral stays valid. */
const referralLife = 5;

const isFresh = ({ saveDate }: ReferralEntry) => Boolean(saveDate) && daysBetween(saveDate) <= referralLife;

const send = async (userID: string) => {
  const renter = currentRenter();
  const stored = await readReferrals();
  // The session may have ended while this waited for its turn.
  if (!stored.length || !currentSession()) return;
  const referrals = stored.filter(isFresh).map(({ refKey, refType }) => ({ refKey, refType }));
  try {
    await postReferrals({ referrals });
  } catch (failure) {
    // The referrals stay in storage for the next attempt.
    showFailure(failure);
    return;
  }
  const sent = new Set(referrals.map(keyOf));
  await changeReferrals(async () => {
    const left = (await readReferrals()).filter((entry) => isFresh(entry) && !sent.has(keyOf(entry)));
    // Signing out removes the list, and what is stored after that is the next renter's.
    if (renter !== currentRenter() || isSigningOut()) return;
    await (left.length ? writeRecord('referralData', left) : LocalStorage.removeItem('referralData'));
  });
  for (const { refKey } of referrals) void Analytics.logEvent('deepLinkBranchTriggered', { userID, refKey });
};

const inTurn = inSequence();

/** Sends the stored referrals, one send at a time. Those that a link brings during a send are left for the next. */
export const sendReferrals = (userID: string) => inTurn(() => send(userID));
