import { useRef, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { commonMessages } from '@/core/texts/messages';
import { ToastController } from '@/core/toasts';
import { checkIsDeviceConnected } from '@/platform/network';
import { durationOf } from '@/ui/motion';
import { linear, useTween } from '@/ui/useTween';
import { postAnswers, postCategory } from '../actions';
import { discovery as texts } from '../texts';

export const RISE_MS = 750;
const LEAVE_MS = 1800;

/** The left tile or the right one. */
export type Side = 0 | 1;

const categories = [
  { category: texts.categoryFinance, optionText: texts.finance, customId: '' },
  { category: texts.categoryLifestyle, optionText: texts.lifestyle, customId: '' },
];

const pause = async (duration: number) => {
  const time = await durationOf(duration);
  await new Promise((resolve) => setTimeout(resolve, time));
};

/**
 * The current question, and the clock of its tiles. They rise in, leave once one is picked, and rise again when the
 * request has ended: with the next question, or with the same one after a failure.
 */
export const useQuiz = (hasStarted: boolean) => {
  const dispatch = useAppDispatch();
  const { isInitiated, isComplete, nextQuestion } = useAppSelector((state) => state.rentAffordability);
  const [{ step, picked }, setPhase] = useState<{ step: number; picked?: Side }>({ step: 1 });
  const isLocked = useRef(false);

  const duration = picked === undefined ? RISE_MS : LEAVE_MS;
  const elapsed = Math.max(useTween(hasStarted ? step : 0, duration, 0, linear) - (step - 1), 0) * duration;

  const asked = isInitiated && nextQuestion?.options?.length >= 2 ? nextQuestion : undefined;

  const send = (side: Side) =>
    asked
      ? postAnswers({ questionId: asked.id, optionId: asked.options[side].id })
      : postCategory({ category: categories[side].category });

  const pick = async (side: Side) => {
    if (isLocked.current) return;
    isLocked.current = true;
    if (await checkIsDeviceConnected()) {
      setPhase({ step: step + 1, picked: side });
      await pause(LEAVE_MS);
      await dispatch(send(side)).catch(reportUnexpected);
      setPhase({ step: step + 2 });
    } else {
      ToastController.showError({ title: commonMessages.checkYouInternet });
    }
    isLocked.current = false;
  };

  return {
    isComplete,
    question: isComplete ? texts.thanks : (asked?.questionText ?? texts.firstQuestion),
    options: asked?.options ?? categories,
    picked,
    /** Milliseconds into the rise or, with `picked`, into the leaving. */
    elapsed,
    pick,
  };
};
