import { useEffect, useRef, useState } from 'react';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import { waitAtMost } from '@/core/wait';
import { checkUserEmailExist } from '../actions';

const pause = 1000;
/** How long a check holds up the submission, which checks again. */
const LONGEST_CHECK_MS = 5000;

/** Checks, debounced, whether the form's e-mail is available. */
export const useEmailCheck = (formName: FormName<{ email: string }>) => {
  const dispatch = useAppDispatch();
  const [underWay, setUnderWay] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const check = async (email: string) => {
    setUnderWay((count) => count + 1);
    await waitAtMost(LONGEST_CHECK_MS, dispatch(checkUserEmailExist({ email, formName })));
    setUnderWay((count) => count - 1);
  };
  const checkEmail = (email: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void check(email), pause);
  };
  return { isReadyToSubmit: underWay === 0, checkEmail };
};
