import { useEffect, useState } from 'react';
import { perRenter } from '@/core/api/perRenter';

type State = { needsAttention: boolean; isOpen: boolean };

/** How the renter has left each section, so that it looks the same on their return. */
const left = perRenter(() => new Map<string, State>());

/** The open state of a section that expands while it needs attention. A tap overrides that until the need changes. */
export const useAutoExpand = (section: string, needsAttention: boolean) => {
  const [state, setState] = useState<State>(() => left().get(section) ?? { needsAttention, isOpen: needsAttention });
  if (state.needsAttention !== needsAttention) setState({ needsAttention, isOpen: needsAttention });
  useEffect(() => void left().set(section, state), [section, state]);
  return [state.isOpen, (isOpen: boolean) => setState({ needsAttention, isOpen })] as const;
};
