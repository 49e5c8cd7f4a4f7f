import { useEffectEvent, useLayoutEffect } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { elementOf } from '@/ui/element';

/** A browser puts the caret at the end when a text is rewritten while it is typed; this puts it back, counted from the end. */
const keepCaret = ({ currentTarget }: Event) => {
  const element = currentTarget as HTMLInputElement;
  const { value, selectionEnd } = element;
  // Some kinds of field don't tell where it is.
  if (selectionEnd === null) return;
  const isHere = () => element.value.length - (element.selectionEnd ?? 0) === value.length - selectionEnd;
  const putBack = () => {
    const place = Math.max(0, element.value.length - value.length + selectionEnd);
    if (element.value !== value && !isHere()) element.setSelectionRange(place, place);
  };
  // The window hears of it last, when the text has been rewritten.
  window.addEventListener('input', putBack, { once: true });
};

export const useFieldElement = (field: RefObject<HostInstance | null>, name?: string, autoFocus?: boolean) => {
  const focusAtFirst = useEffectEvent(() => {
    // The browser's own way scrolls to the field, and pushes aside the dialog that is just moving in.
    if (autoFocus) elementOf(field)?.focus({ preventScroll: true });
  });
  useLayoutEffect(() => focusAtFirst(), []);

  useLayoutEffect(() => {
    const element = elementOf(field);
    if (!element) return undefined;
    // By its name a browser knows again what belongs into a field.
    if (name) element.setAttribute('name', name);
    element.addEventListener('input', keepCaret);
    return () => element.removeEventListener('input', keepCaret);
  }, [field, name]);
};

// With a real keyboard the renter goes on typing where they were; a touch screen's keyboard closes.
const isTouched = () => window.matchMedia('(pointer: coarse)').matches;

export const onEnter = () => ({ blurOnSubmit: isTouched() ? undefined : false });

export const keepsFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };
