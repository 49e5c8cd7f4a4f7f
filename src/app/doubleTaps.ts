import { navigationCount } from '@/core/navigation/router';

const soon = 300;
let last = { moves: 0, at: -Infinity };

// On touch screens `detail` often stays 1 for a second tap, so compare timestamps there.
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

/**
 * Swallows the second tap of a double tap whose first tap navigated, so that it can't press something on the new page.
 */
export const guardDoubleTaps = () => window.addEventListener('click', hear, true);
