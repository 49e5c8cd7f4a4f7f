import { useState } from 'react';

/** Gives the props of each `ExpandableRow` in a set of which at most one is open. */
export const useOneOpen = (initial?: string) => {
  const [open, setOpen] = useState(initial);
  return (key: string) => ({ isOpen: open === key, onToggle: () => setOpen(open === key ? undefined : key) });
};
