import { useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { navigationCount } from '@/core/navigation/router';
import { elementOf } from '@/ui/element';
import { focusHeading } from '@/ui/page/heading';

/** Whether some control that can be reached has the focus. */
const isFocusHeld = () => {
  const active = document.activeElement;
  return active !== null && active !== document.body && !active.closest('[inert]');
};

export const useFocusTrap = (view: RefObject<HostInstance | null>, isReachable: boolean, takesFocus = false) => {
  const last = useRef<HTMLElement | null>(null);

  // The focus is watched, not asked for at the change: a field of the new dialog may have taken it before that.
  useLayoutEffect(() => {
    const element = elementOf(view);
    if (!element) return undefined;
    const enter = ({ target }: { target: EventTarget | null }) => {
      last.current = target as HTMLElement;
    };
    const leave = ({ relatedTarget }: FocusEvent) => {
      if (!relatedTarget && !element.inert) last.current = null;
    };
    if (element.contains(document.activeElement)) enter({ target: document.activeElement });
    element.addEventListener('focusin', enter);
    element.addEventListener('focusout', leave);
    return () => {
      element.removeEventListener('focusin', enter);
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
    // A dialog that led to another page has gone with the old one.
    else if (navigationCount() !== moves.current) focusHeading(element);
  }, [view, isReachable, takesFocus]);
};

/** `inert` says it already; hiding what still holds the focus would bring a warning. */
export const hiddenUnless = (_isReachable: boolean) => ({});

/** Escape asks the top dialog alone. Text fields stop key events on their way up, so it is heard on the way down. */
export const useBack = (isOpen: boolean, onBack: () => void) => {
  useEffect(() => {
    if (!isOpen) return undefined;
    const hear = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
      event.preventDefault();
      event.stopPropagation();
      onBack();
    };
    document.addEventListener('keydown', hear, true);
    return () => document.removeEventListener('keydown', hear, true);
  });
};
