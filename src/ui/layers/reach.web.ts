import { useEffect, useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

const elementOf = (view: RefObject<HostInstance | null>) => view.current as unknown as HTMLElement | null;

export const useReach = (view: RefObject<HostInstance | null>, isReachable: boolean) => {
  useLayoutEffect(() => {
    const element = elementOf(view);
    if (element) element.inert = !isReachable;
  }, [isReachable]);
};

/** Who had the focus is asked before the page below becomes unreachable, which takes it away. */
export const useFocusInside = (view: RefObject<HostInstance | null>, isOpen: boolean) => {
  const before = useRef<HTMLElement | null>(null);

  useLayoutEffect(() => {
    if (isOpen) before.current = document.activeElement as HTMLElement | null;
  }, [isOpen]);

  useEffect(() => {
    const element = elementOf(view);
    if (!isOpen || !element) return undefined;
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    return () => {
      const opener = before.current;
      if (opener?.isConnected && !opener.closest('[inert]')) opener.focus({ preventScroll: true });
    };
  }, [isOpen]);
};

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
