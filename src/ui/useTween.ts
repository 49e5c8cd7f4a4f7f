import { useEffect, useRef, useState } from 'react';
import { durationOf } from './motion';

const easeOut = (time: number) => 1 - (1 - time) ** 3;
export const linear = (time: number) => time;

/**
 * A number that eases from its current value to `target`, re-rendering on each frame. For what styles can't animate,
 * such as text and paths: keep the calling component small.
 */
export const useTween = (target: number, duration: number, initial = 0, easing = easeOut) => {
  const [value, setValue] = useState(initial);
  const latest = useRef(initial);

  useEffect(() => {
    const from = latest.current;
    if (from === target) return undefined;
    let isCurrent = true;
    let frame = 0;
    const run = async () => {
      const total = await durationOf(duration);
      const start = performance.now();
      const step = () => {
        if (!isCurrent) return;
        const elapsed = performance.now() - start;
        latest.current = elapsed < total ? from + (target - from) * easing(elapsed / total) : target;
        setValue(latest.current);
        if (elapsed < total) frame = requestAnimationFrame(step);
      };
      step();
    };
    void run();
    return () => {
      isCurrent = false;
      cancelAnimationFrame(frame);
    };
  }, [target, duration, easing]);

  return value;
};
