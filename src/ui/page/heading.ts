/** The heading may be in a header bar above the page. */
const headingNear = (page: HTMLElement) => {
  let around: HTMLElement | null = page;
  while (around && around !== document.body) {
    const heading = around.querySelector<HTMLElement>('h1, h2, [role="heading"]');
    if (heading) return heading;
    around = around.parentElement;
  }
  return page;
};

/** Web only: moves the focus to a page's heading after navigation. */
export const focusHeading = (page: HTMLElement) => {
  const heading = headingNear(page);
  if (!heading.hasAttribute('tabindex')) {
    heading.tabIndex = -1;
    // It isn't interactive, so it needs no focus ring.
    heading.style.outline = 'none';
  }
  heading.focus({ preventScroll: true });
};
