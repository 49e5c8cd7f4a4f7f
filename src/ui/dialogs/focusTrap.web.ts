import { useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { elementOf } from '@/ui/element';
import { focusHeading, isNewPage } from '@/ui/page/heading';

/** Whether the focus is on an element that isn't inert. */
const isFocusHeld = () => {
  const active = document.activeElement;
  return active !== null && active !== document.body && !active.closest('[inert]');
};

export const useFocusTrap = (view: RefObject<HostInstance | null>, isReachable: boolean, takesFocus = false) => {
  const last = useRef<HTMLElement | null>(null);
  /** Around `last`. A range keeps its place when what is in it is removed. */
  const place = useRef<Range>(undefined);
  /** The focus is to come here, as soon as something can take it. */
  const isDue = useRef(takesFocus);

  // Track the focus continuously: by the time this view is covered, the new dialog may already have taken it.
  useLayoutEffect(() => {
    const element = elementOf(view);
    if (!element) return undefined;
    const onFocusIn = ({ target }: { target: EventTarget | null }) => {
      last.current = target as HTMLElement;
      const range = document.createRange();
      range.selectNode(last.current);
      place.current = range;
      isDue.current = false;
    };
    const leave = ({ relatedTarget }: FocusEvent) => {
      const control = last.current;
      if (relatedTarget || element.inert || !control) return;
      // Browsers also report a control that is being disabled or removed, which the renter hasn't left.
      queueMicrotask(() => {
        if (last.current !== control) return;
        if (control.isConnected && !control.matches(':disabled')) last.current = null;
        else isDue.current = true;
      });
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

  useEffect(() => {
    const element = elementOf(view);
    if (!isReachable) isDue.current = true;
    if (!isReachable || !element) return undefined;
    const restore = () => {
      const isLost = isDue.current || isNewPage() || last.current?.isConnected === false;
      if (!isLost || isFocusHeld()) return;
      if (last.current?.isConnected) last.current.focus({ preventScroll: true });
      else if (takesFocus) element.focus({ preventScroll: true });
      else focusHeading(element, place.current);
    };
    restore();
    // A press can remove the pressed control or disable it for a while, and a page's heading can come with its data.
    const observer = new MutationObserver(restore);
    observer.observe(element, { subtree: true, childList: true, attributeFilter: ['disabled'] });
    return () => observer.disconnect();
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
