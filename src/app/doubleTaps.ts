import { navigationCount } from '@/core/navigation/router';

const soon = 300;
let last = { moves: 0, at: -Infinity };

// A finger’s second tap mostly looks like a first one, so there the time tells.
const hear = (event: MouseEvent) => {
  const { detail, pointerType, timeStamp } = event as PointerEvent;
  const isSecond = detail > 1 || (pointerType === 'touch' && timeStamp - last.at < soon);
  if (!isSecond || last.moves === navigationCount()) {
    last = { moves: navigationCount(), at: timeStamp };
    return;
  }
  event.preventDefault();
  event.stopPropagation();
};

/** The second half of a double tap that has led to another page presses nothing there. */
export const guardDoubleTaps = () => window.addEventListener('click', hear, true);
