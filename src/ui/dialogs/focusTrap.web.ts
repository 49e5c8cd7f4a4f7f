import { useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { navigationCount } from '@/core/navigation/router';
import { elementOf } from '@/ui/element';
import { focusHeading } from '@/ui/page/heading';

/** Whether the focus is on an element that isn't inert. */
const isFocusHeld = () => {
  const active = document.activeElement;
  return active !== null && active !== document.body && !active.closest('[inert]');
};

export const useFocusTrap = (view: RefObject<HostInstance | null>, isReachable: boolean, takesFocus = false) => {
  const last = useRef<HTMLElement | null>(null);

  // Track the focus continuously: by the time this view is covered, the new dialog may already have taken it.
  useLayoutEffect(() => {
    const element = elementOf(view);
    if (!element) return undefined;
    const onFocusIn = ({ target }: { target: EventTarget | null }) => {
      last.current = target as HTMLElement;
    };
    const leave = ({ relatedTarget }: FocusEvent) => {
      if (!relatedTarget && !element.inert) last.current = null;
    };
    if (element.contains(document.activeElement)) onFocusIn({ target: document.activeElement });
    element.addEventListener('focusin', onFocusIn);
    element.addEventListener('focusout', leave);
    return () => {
      element.removeEventListener('focusin', onFocusIn);
      element.removeEventListener('focusout', leave);
    };
  }, [view]);

  useLayoutEffect(() => {
    const element = elementOf(view);
    if (element) element.inert = !isReachable;
  }, [view, isReachable]);

  const moves = useRef(0);
  useEffect(() => {
    const element = elementOf(view);
    if (!isReachable) moves.current = navigationCount();
    if (!isReachable || !element || isFocusHeld()) return;
    if (last.current?.isConnected) last.current.focus({ preventScroll: true });
    else if (takesFocus) element.focus({ preventScroll: true });
    // The dialog navigated away, so the previously focused element is gone.
    else if (navigationCount() !== moves.current) focusHeading(element);
  }, [view, isReachable, takesFocus]);
};

/** Phones only. */
export const dismissKeyboard = () => {};

/** `inert` covers this, and `aria-hidden` on an ancestor of the focused element logs a warning. */
export const hiddenUnless = (_isReachable: boolean) => ({});

/**
 * Sends Escape to the top dialog only. Listens in the capture phase because text fields stop key events from bubbling.
 */
export const useBack = (isOpen: boolean, onBack: () => void) => {
  useEffect(() => {
    if (!isOpen) return undefined;
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
      event.preventDefault();
      event.stopPropagation();
      onBack();
    };
    document.addEventListener('keydown', onKeyDown, true);
    return () => document.removeEventListener('keydown', onKeyDown, true);
  });
};
