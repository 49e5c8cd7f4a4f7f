import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** The DOM element behind a view ref. Web only. */
export const elementOf = (view: RefObject<HostInstance | null>) => view.current as unknown as HTMLElement | null;
