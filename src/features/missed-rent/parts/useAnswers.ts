import { useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { deepEqual } from '@/core/deepEqual';
import { missedRentLogs } from '@/core/events/missedRent';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { setMissedAnswer } from '@/state/missingRentPayment';
import { requestDeleteRentTracking } from '@/state/shared/tracking/dashboard';
import type { MissedRentOutcome } from '@/state/shared/tracking/missedApi';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import { currentTracking } from '@/state/shared/tracking/selectors';
import { updateMissedRentPaymentStatus } from '../actions';
import { NO, reasons } from '../texts';

type Given = { reason?: string; isRenting?: string; shouldContinue?: string };
type Report = { outcome: MissedRentOutcome; stopsTracking?: boolean; nextPath?: string };

/** The questionnaire's answers. One that is sent to the back end is taken back if that fails. */
export const useAnswers = (paymentId: string) => {
  const dispatch = useAppDispatch();
  const didPay = useAppSelector((state) => state.missingRentPayment.missedAns);
  const [given, setGiven] = useState<Given>({});
  const [isSending, setSending] = useState(false);
  const [hasStopped, setStopped] = useState(false);
  const tracking = useAppSelector(currentTracking);
  // The rent of an earlier home: the new one, for which the questions ask, is tracked already.
  const isNewHomeTracked = useAppSelector(({ missingRentPayment, simplifiedRT }) => {
    const { dateMissed = '' } = missingRentPayment.missRentPaymentData ?? {};
    const [current, ...earlier] = simplifiedRT.trackerSettingsData;
    const isElsewhere = ({ address }: typeof current) => !deepEqual(address, current.address);
    return earlier.some((one) => one.deletedAt && one.deletedAt > dateMissed && isElsewhere(one));
  });
  const isStopped = hasStopped || tracking?.trackingStatus === 'STOPPED';

  const sendReport =
    ({ outcome, stopsTracking, nextPath }: Report): AsyncAction =>
    async (run) => {
      if (stopsTracking && !isStopped) {
        await run(requestDeleteRentTracking(false, tracking?.id));
        setStopped(true);
      }
      await run(updateMissedRentPaymentStatus(outcome, paymentId));
      if (nextPath) run(backTo(nextPath));
    };

  const answer = async (change: Given, report?: Report) => {
    setGiven({ ...given, ...change });
    if (!report) return;
    setSending(true);
    await dispatch(sendReport(report)).catch((failure: unknown) => {
      reportUnexpected(failure);
      setGiven(given);
    });
    setSending(false);
  };

  const { reason, shouldContinue } = given;
  const isAnswered = reason === reasons.payingLater || (reason === reasons.couldNotAfford && Boolean(shouldContinue));
  const isComplete = didPay === NO && isAnswered && !isSending;
  return {
    ...given,
    didPay,
    isSending,
    isStopped,
    /** The answer that stopped the tracking can't be changed any more. */
    isLocked: isSending || hasStopped,
    /** The reason is saved, and no question is left. */
    isComplete,
    /** Whether to say that tracking is off. If it was off before, that is said only after the last question. */
    isStopShown: isStopped && !isSending && (hasStopped || isComplete),
    setDidPay: (value: string) => dispatch(setMissedAnswer(value)),
    setRenting: (isRenting?: string) => answer({ isRenting }),
    setReason: (value: string) => {
      if (value !== reasons.payingLater) return answer({ reason: value });
      void missedRentLogs.payLater();
      return answer({ reason: value }, { outcome: 'PAYING_LATER' });
    },
    setContinue: (value: string) => {
      if (value === NO) void missedRentLogs.cantAffordFalse();
      void missedRentLogs.cantAffordTrue();
      return answer({ shouldContinue: value }, { outcome: 'COULDNT_AFFORD', stopsTracking: value === NO });
    },
    createTenancy: () => {
      void missedRentLogs.createNewTenancy();
      const next = isNewHomeTracked ? { nextPath: DASHBOARD } : { stopsTracking: true, nextPath: '/rent-track' };
      return answer({}, { outcome: 'RENTING_NEW_HOUSE', ...next });
    },
    turnOff: () => {
      void missedRentLogs.movedHouseTurnOffRT();
      return answer({}, { outcome: 'STOPPED_TRACKING', stopsTracking: true, nextPath: DASHBOARD });
    },
  };
};

export type Answers = ReturnType<typeof useAnswers>;
