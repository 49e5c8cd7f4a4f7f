import { navigationCount } from '@/core/navigation/router';

const DOUBLE_TAP_MS = 300;
let last = { navigations: 0, at: -Infinity };

// On touch screens `detail` often stays 1 for a second tap, so compare timestamps there.
const onClick = (event: MouseEvent) => {
  const { detail, pointerType, timeStamp } = event as PointerEvent;
  const isSecond = detail > 1 || (pointerType === 'touch' && timeStamp - last.at < DOUBLE_TAP_MS);
  if (!isSecond || last.navigations === navigationCount()) {
    last = { navigations: navigationCount(), at: timeStamp };
    return;
  }
  event.preventDefault();
  event.stopPropagation();
};

/**
 * Swallows the second tap of a double tap whose first tap navigated, so that it can't press something on the new page.
 */
export const guardDoubleTaps = () => window.addEventListener('click', onClick, true);
