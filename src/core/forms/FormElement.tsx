import type { ReactNode } from 'react';

export type FormElementProps = { name: string; children?: ReactNode };

/** A `<form>` in the browser. Phones need no element. */
export const FormElement = ({ children }: FormElementProps) => children;
