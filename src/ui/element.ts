import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** In the browser: the element that a view is there. */
export const elementOf = (view: RefObject<HostInstance | null>) => view.current as unknown as HTMLElement | null;
