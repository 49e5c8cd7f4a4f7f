import type { ReactNode } from 'react';

/** The screen of an entry that only loads a lazy table. */
export const Outlet = ({ children }: { children?: ReactNode }) => children;
