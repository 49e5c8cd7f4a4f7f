import type { ReactNode } from 'react';

/** Browsers keep their own bars clear of the page. */
export const SystemBars = ({ children }: { children: ReactNode }) => children;
