const open = (event: KeyboardEvent) => {
  const link = event.target as HTMLElement;
  if (event.key !== 'Enter' || event.repeat || link.tagName === 'A' || link.getAttribute('role') !== 'link') return;
  event.preventDefault();
  link.click();
};

/**
 * Opens links by the Enter key. A browser does so only for its own, and the framework, which draws others, leaves the key
 * to it. Heard on the way down, since the framework stops it on its way up.
 */
export const enableLinkEnterKey = () => document.addEventListener('keydown', open, true);
