import { navigationCount } from '@/core/navigation/router';

const HEADINGS = 'h1, h2, h3, [role="heading"]';

/** The page on which something had the focus last. */
let focusedPage = 0;
document.addEventListener('focusin', () => (focusedPage = navigationCount()));

/** Web only: whether nothing on the current page has had the focus yet. */
export const isNewPage = () => focusedPage !== navigationCount();

/**
 * Web only: focuses the title of a new page, which may be in a bar above it. Later on the heading above the place where
 * the focus was lost, or the one in `view`, such as the next step of a wizard.
 */
export const focusHeading = (view: HTMLElement, place?: Range) => {
  const layer = view.closest('main, [role="dialog"]') ?? view;
  const headings = [...layer.querySelectorAll<HTMLElement>(HEADINGS)];
  const heading =
    (isNewPage() && headings.find((each) => each.matches('h1'))) ||
    headings.findLast((each) => place?.comparePoint(each, 0) === -1) ||
    headings.find((each) => view.contains(each)) ||
    headings[0];
  if (!heading) return;
  if (!heading.hasAttribute('tabindex')) {
    heading.tabIndex = -1;
    // It isn't interactive, so it needs no focus ring.
    heading.style.outline = 'none';
  }
  heading.focus({ preventScroll: true });
};
