import { useEffect, useRef, useState } from 'react';

/** A flag that resets after a timeout. Setting it again doesn't extend the timeout. */
export const useTimer = (time: number): [isSet: boolean, set: () => void] => {
  const [isSet, setSet] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const set = () => {
    if (isSet) return;
    setSet(true);
    timer.current = setTimeout(() => setSet(false), time);
  };
  return [isSet, set];
};
