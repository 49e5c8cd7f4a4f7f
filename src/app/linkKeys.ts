const open = (event: KeyboardEvent) => {
  const link = event.target as HTMLElement;
  if (event.key !== 'Enter' || event.repeat || link.tagName === 'A' || link.getAttribute('role') !== 'link') return;
  event.preventDefault();
  link.click();
};

/**
 * Makes Enter activate `role="link"` elements. Browsers do that only for `<a>`, and react-native-web leaves it to them.
 * Listens in the capture phase because react-native-web stops the event from bubbling.
 */
export const enableLinkEnterKey = () => document.addEventListener('keydown', open, true);
