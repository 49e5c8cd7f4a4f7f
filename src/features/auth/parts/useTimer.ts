import { useEffect, useRef, useState } from 'react';

/** A mark that falls by itself after a time. Setting it again meanwhile doesn't make it last longer. */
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
