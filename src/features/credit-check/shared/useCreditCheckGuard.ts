import { useEffect, useEffectEvent, useRef } from 'react';
import { useLastKnownStatuses } from '@/state/shared/statuses/useLastKnownStatuses';
import { confirm } from '@/ui/dialogs/confirm';

const texts = {
  title: 'Are you sure?',
  inReviewText:
    'This will invalidate your ‘In Review’ credit check and slow down the review process, as it changes your details everywhere.',
  text: 'This changes your details across your whole account, so you will need to redo your credit check.',
  btnText: 'Go ahead',
  discard: 'Discard changes',
};

const question = { title: texts.title, yes: texts.btnText, no: texts.discard, isDismissible: false };

type Options = {
  /** Warns on arrival if the check is in review, and is called if the renter then backs out. */
  onDiscardOnArrival?: () => unknown;
};

/** Warns before a change of name, birth date, phone or address that would invalidate the renter's credit check. */
export const useCreditCheckGuard = ({ onDiscardOnArrival }: Options = {}) => {
  const status = useLastKnownStatuses()?.creditCheckState?.status;
  const isInReview = status === 'MANUAL_REVIEW';
  const isPassed = status === 'AUTO_VERIFIED' || status === 'MANUALLY_VERIFIED';

  const hasWarned = useRef(false);
  const warnOnArrival = useEffectEvent(() => {
    if (!onDiscardOnArrival || hasWarned.current) return;
    hasWarned.current = true;
    void confirm({ ...question, text: texts.inReviewText, onNo: onDiscardOnArrival });
  });
  useEffect(() => {
    if (isInReview) warnOnArrival();
  }, [isInReview]);

  return {
    isPassed,
    /** For "Add": asks if the check is in review. Resolves to whether to go on. */
    confirmAdd: async () => !isInReview || confirm({ ...question, text: texts.inReviewText }),
    /**
     * Runs `save`, asking first if the check has passed. Resolves to false if the renter declines, and rejects if `save`
     * does. Call it in the form's `onSubmit`, not on the button: Enter submits too.
     */
    guardSave: async (save: () => Promise<unknown>) => {
      if (isPassed) return confirm({ ...question, text: texts.text, onYes: save });
      await save();
      return true;
    },
    /** Replaces the title and text of a delete confirmation if the check has passed. */
    deleteWarning: isPassed ? { title: texts.title, text: texts.text } : undefined,
  };
};
