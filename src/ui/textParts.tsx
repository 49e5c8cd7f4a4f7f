import type { ReactNode } from 'react';

/** Only browsers translate pages. */
export const textParts = (children: ReactNode) => children;
