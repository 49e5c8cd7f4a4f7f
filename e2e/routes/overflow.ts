/**
 * Runs in the page: the texts and controls that stick out of the window. The app's root clips its content, so the
 * document's own width would never tell. Pictures may bleed; rows that scroll sideways and hidden slides may too.
 */
export const findOverflow = () => {
  const ROUNDING = 1;
  const sticksOut = ({ left, right, width }: DOMRect) =>
    width > 0 && (left < -ROUNDING || right > window.innerWidth + ROUNDING);
  const found: string[] = [];

  const inspect = (element: Element) => {
    if (element.matches('[aria-hidden="true"], [inert]')) return;
    const { overflowX, textOverflow, visibility } = getComputedStyle(element);
    if (visibility === 'hidden') return;
    const texts = [...element.childNodes].filter((node) => node instanceof Text && node.data.trim());
    const isControl = element.matches('a, button, input, select, textarea, iframe, [tabindex="0"]');
    const boxes = texts.length > 0 || isControl ? [element.getBoundingClientRect()] : [];
    for (const text of textOverflow === 'ellipsis' ? [] : texts) {
      const range = document.createRange();
      range.selectNode(text);
      boxes.push(range.getBoundingClientRect());
    }
    const scrollsSideways = overflowX === 'auto' || overflowX === 'scroll';
    if (boxes.some(sticksOut)) found.push(`<${element.localName}> ${element.textContent || element.ariaLabel}`);
    else if (!scrollsSideways) for (const child of element.children) inspect(child);
  };

  for (const child of document.body.children) inspect(child);
  return found;
};
