import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Web-only text field behaviour; a no-op on phones. */
export const useFieldElement = (_field: RefObject<HostInstance | null>, _name?: string, _autoFocus?: boolean) => {};

/** Whether the field keeps the focus when Enter is pressed in it. */
export const onEnter = () => ({});

/** Props for a button beside a field that must not steal its focus. */
export const keepsFocus = {};
