import { useState } from 'react';

/**
 * A key for a dialog that asks about one thing after another. Each then opens as a dialog of its own, and ignores a tap
 * that was meant for the one before. While it closes, the dialog keeps its key.
 */
export const useDialogKey = (id?: string) => {
  const [last, setLast] = useState(id);
  if (id && id !== last) setLast(id);
  return id || last;
};
