/*
 * Drives the credit check as a small state machine whose phase the page draws. `start` matches the
 * address first, then either runs the check at once, asks for a choice or reports that nothing
 * matched; `choose` picks up from that question. The ref remembers a check without an answer, so
 * that the next `start` reads the status before sending another.
 */
import { useRef, useState } from 'react';
import { failureMessage, isSilent, markFailureShown, statusOf } from '@/core/api/failures';
import { useAppDispatch } from '@/core/store';
import { isProfileComplete } from '@/state/shared/premium/selectors';
import type { AddressesBody } from '../api';
import { findMatches, recoverStatus, runCreditCheck } from './actions';
import { check as texts } from './texts';

export type Phase =
  | { name: 'checking' | 'idle' | 'matching' | 'noMatch' }
  | { name: 'choosing'; matches: AddressesBody[] }
  | { name: 'failed'; message: string }
  | { name: 'passed'; score?: number };

const idle: Phase = { name: 'idle' };

/** Matches the address, lets the renter choose if need be, and runs the check. */
export const useCreditCheck = () => {
  const dispatch = useAppDispatch();
  const [phase, setPhase] = useState<Phase>(idle);
  // Turns true once a check is sent and stays so, even after a failure or `cancel`.
  const [hasStarted, setStarted] = useState(false);
  /** A check was sent and got no response, so it may have gone through. */
  const isUnanswered = useRef(false);

  const fail = (failure: unknown): Phase => {
    // A silent failure, such as leaving the page, returns to idle without a message.
    if (isSilent(failure)) return idle;
    const message = isUnanswered.current && !statusOf(failure) ? texts.unanswered : failureMessage(failure);
    markFailureShown(failure, message);
    return { name: 'failed', message };
  };

  const check = async (addresses: AddressesBody): Promise<Phase> => {
    setPhase({ name: 'checking' });
    setStarted(true);
    // Set before the request, so that it stays true if the call throws.
    isUnanswered.current = true;
    const result = await dispatch(runCreditCheck(addresses));
    isUnanswered.current = false;
    // No result means a refusal, whose page `runCreditCheck` has already opened.
    return result ? { name: 'passed', score: result.creditScore } : idle;
  };

  const match = async (): Promise<Phase> => {
    setPhase({ name: 'matching' });
    if (isUnanswered.current) {
      const status = await dispatch(recoverStatus());
      if (isProfileComplete(status)) return { name: 'passed', score: status.creditScore };
      // The status shows no complete profile, so a new check may follow.
      isUnanswered.current = false;
    }
    const matches = await dispatch(findMatches());
    if (matches.length === 1) return check(matches[0]);
    return matches.length ? { name: 'choosing', matches } : { name: 'noMatch' };
  };

  return {
    phase,
    hasStarted,
    // `fail` turns a rejection into a phase, so `setPhase` always gets one.
    start: () => match().catch(fail).then(setPhase),
    choose: (addresses: AddressesBody) => check(addresses).catch(fail).then(setPhase),
    cancel: () => setPhase(idle),
  };
};
