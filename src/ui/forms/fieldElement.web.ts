import { useEffectEvent, useLayoutEffect } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { hasTouch } from '@/platform/os';
import { elementOf } from '@/ui/element';

/**
 * Browsers move the caret to the end when the text is reformatted while typing. This restores it, relative to the end.
 */
const keepCaret = ({ currentTarget, inputType }: InputEvent) => {
  const element = currentTarget as HTMLInputElement;
  const { value, selectionEnd } = element;
  // Some input types don't expose the caret position.
  if (selectionEnd === null) return;
  const putBack = () => {
    if (element.value === value) return;
    let place = Math.max(0, element.value.length - value.length + selectionEnd);
    // Only the end has been cut off.
    if (value.startsWith(element.value)) place = selectionEnd;
    // Behind a comma, which formatting restores, Backspace would never reach the next digit.
    if (inputType === 'deleteContentBackward' && element.value[place - 1] === ',') place -= 1;
    if (element.selectionEnd !== place) element.setSelectionRange(place, place);
  };
  // A listener on `window` runs last, after the text has been reformatted.
  window.addEventListener('input', putBack, { once: true });
};

/**
 * Autofill and password managers go by the name. react-native-web doesn't pass that prop on, so React DOM removes the
 * attribute on every update of the input.
 */
const keepName = (element: Element, name: string) => {
  const restore = () => {
    if (element.getAttribute('name') !== name) element.setAttribute('name', name);
  };
  restore();
  const observer = new MutationObserver(restore);
  observer.observe(element, { attributeFilter: ['name'] });
  return () => observer.disconnect();
};

export const useFieldElement = (field: RefObject<HostInstance | null>, name?: string, autoFocus?: boolean) => {
  const focusAtFirst = useEffectEvent(() => {
    // Native autofocus scrolls to the field, which displaces a dialog that is animating in.
    if (autoFocus) elementOf(field)?.focus({ preventScroll: true });
  });
  useLayoutEffect(() => focusAtFirst(), []);

  useLayoutEffect(() => {
    const element = elementOf(field);
    if (!element) return undefined;
    element.addEventListener('input', keepCaret);
    return () => element.removeEventListener('input', keepCaret);
  }, [field]);

  useLayoutEffect(() => {
    const element = elementOf(field);
    return element && name ? keepName(element, name) : undefined;
  }, [field, name]);
};

// Keep the focus with a hardware keyboard; on touch screens let the keyboard close.
export const onEnter = () => ({ blurOnSubmit: hasTouch ? undefined : false });

export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };
