import { useState } from 'react';

/** The open state of a section that expands while it needs attention. A tap overrides that until the need changes. */
export const useAutoExpand = (needsAttention: boolean) => {
  const [state, setState] = useState({ needsAttention, isOpen: needsAttention });
  if (state.needsAttention !== needsAttention) setState({ needsAttention, isOpen: needsAttention });
  return [state.isOpen, (isOpen: boolean) => setState({ needsAttention, isOpen })] as const;
};
