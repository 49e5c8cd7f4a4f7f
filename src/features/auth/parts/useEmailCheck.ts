import { useEffect, useRef, useState } from 'react';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import { checkUserEmailExist } from '../actions';

const pause = 1000;

/** Checks, debounced, whether the form's e-mail is available. */
export const useEmailCheck = (formName: FormName<{ email: string }>) => {
  const dispatch = useAppDispatch();
  const [underWay, setUnderWay] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const setIsReadyToSubmit = (isReady: boolean) => setUnderWay((count) => count + (isReady ? -1 : 1));
  const checkEmail = (email: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      void dispatch(checkUserEmailExist({ email, formName, setIsReadyToSubmit }));
    }, pause);
  };
  return { isReadyToSubmit: underWay === 0, checkEmail };
};
