import { navigationCount } from '@/core/navigation/router';

const DOUBLE_TAP_MS = 500;
/** What a dialog has covered may accept or pay, so that not even a slower second tap may reach it. */
const DIALOG_TAP_MS = 650;
/** The second tap lands within a finger's width of the first. */
const REACH = 30;

const tapOf = ({ target, timeStamp, clientX, clientY }: MouseEvent) => ({
  /** The page or a dialog. */
  layer: (target as Element).closest('main, [role="dialog"]'),
  control: (target as Element).closest('a, button, [role="button"], [role="link"]'),
  navigations: navigationCount(),
  at: timeStamp,
  x: clientX,
  y: clientY,
});
type Tap = ReturnType<typeof tapOf>;

let last: Tap | undefined;

const isDouble = (tap: Tap, before: Tap) =>
  tap.at - before.at < (tap.layer === before.layer ? DOUBLE_TAP_MS : DIALOG_TAP_MS) &&
  Math.hypot(tap.x - before.x, tap.y - before.y) < REACH;

const onClick = (event: MouseEvent) => {
  // A shielded tap did nothing, so the next one is no second tap.
  if ((event.target as Element).closest('[data-testid="shield"]')) return;
  const tap = tapOf(event);
  const before = last;
  // On touch screens `detail` often stays 1 for a second tap. With a mouse it goes on counting quick clicks, long after
  // the one that had an effect.
  const isQuick = event.detail > 1 || (event as PointerEvent).pointerType === 'touch';
  const isSecond = before && isQuick && isDouble(tap, before);
  const isElsewhere =
    before?.navigations !== tap.navigations ||
    before.layer !== tap.layer ||
    (tap.control && before.control !== tap.control);
  if (!isSecond || !isElsewhere) {
    last = tap;
    return;
  }
  event.preventDefault();
  event.stopPropagation();
};

/**
 * Swallows the second tap of a double tap if something else has come under the finger: a new page, what a dialog had
 * covered, or the next row of a list.
 */
export const guardDoubleTaps = () => window.addEventListener('click', onClick, true);
