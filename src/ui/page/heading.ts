/** The heading may stand in a bar above the page. */
const headingNear = (page: HTMLElement) => {
  let around: HTMLElement | null = page;
  while (around && around !== document.body) {
    const heading = around.querySelector<HTMLElement>('h1, h2, [role="heading"]');
    if (heading) return heading;
    around = around.parentElement;
  }
  return page;
};

/** In the browser: puts the focus at the start of a page that the renter has come to. */
export const focusHeading = (page: HTMLElement) => {
  const heading = headingNear(page);
  if (!heading.hasAttribute('tabindex')) {
    heading.tabIndex = -1;
    // Nothing can be done with it, so it needs no mark.
    heading.style.outline = 'none';
  }
  heading.focus({ preventScroll: true });
};
