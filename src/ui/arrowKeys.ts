import { isWeb } from '@/platform/os';

type KeyEvent = { key: string; currentTarget: HTMLElement; preventDefault: () => void };

/** View props that choose among `count` items with the arrow keys, Home and End. Empty on phones. */
export const arrowKeys = (current: number, count: number, onMove: (index: number, view: HTMLElement) => void) => {
  const targets: Record<string, number | undefined> = {
    ArrowLeft: Math.max(current - 1, 0),
    ArrowRight: Math.min(current + 1, count - 1),
    Home: 0,
    End: count - 1,
  };
  const onKeyDown = (event: KeyEvent) => {
    const index = targets[event.key];
    if (index === undefined) return;
    event.preventDefault();
    if (index !== current) onMove(index, event.currentTarget);
  };
  return (isWeb ? { onKeyDown } : {}) as object;
};
