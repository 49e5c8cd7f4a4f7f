import { useEffect, useLayoutEffect } from 'react';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { navigationCount } from '@/core/navigation/router';
import { elementOf } from '@/ui/element';
import { focusHeading } from './heading';

export const useWheelOutside = (page: RefObject<HostInstance | null>, isOn: boolean) => {
  useEffect(() => {
    if (!isOn) return undefined;
    const turn = (event: WheelEvent) => {
      const element = elementOf(page);
      // Ctrl+wheel zooms.
      if (!element || event.ctrlKey || element.contains(event.target as Node)) return;
      element.scrollBy(event.deltaX, event.deltaY);
    };
    window.addEventListener('wheel', turn, { passive: true });
    return () => window.removeEventListener('wheel', turn);
  }, [isOn, page]);
};

let hasHadFocus = false;
document.addEventListener('focusin', () => (hasHadFocus = true), { once: true });

export const useFocusOnHeading = (page: RefObject<HostInstance | null>) => {
  // A layout effect comes before `useFocusTrap` misses the focus: a wizard's step has a heading of its own.
  useLayoutEffect(() => {
    const element = elementOf(page);
    const isLost = !document.activeElement || document.activeElement === document.body;
    // While the document loads, which can take several pages, leave the focus where the browser puts it.
    if (element && isLost && (hasHadFocus || navigationCount())) focusHeading(element);
  }, [page]);
};

const controls = 'a[href], button:not(:disabled), input, select, textarea, [tabindex="0"]';

export const enableKeyboardScroll = (page: RefObject<HostInstance | null>) => {
  const element = elementOf(page);
  if (!element) return;
  if (element.scrollHeight > element.clientHeight && !element.querySelector(controls)) element.tabIndex = 0;
  else element.removeAttribute('tabindex');
};
