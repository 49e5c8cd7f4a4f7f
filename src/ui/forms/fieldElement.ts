import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Gives a text field what only browsers need; phones do without. */
export const useFieldElement = (_field: RefObject<HostInstance | null>, _name?: string, _autoFocus?: boolean) => {};

/** Whether the field keeps the focus when Enter is pressed in it. */
export const onEnter = () => ({});

/** On what is pressed beside a field without taking the focus from it. */
export const keepsFocus = {};
