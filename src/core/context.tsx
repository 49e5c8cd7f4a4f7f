import { createContext, use, useState } from 'react';
import type { Context, ReactNode } from 'react';

const shared: Context<unknown>[] = [];

/** Creates a context that also reaches dialog contents, which render at the root of the app. */
export const createSharedContext = <Value,>(initial: Value): Context<Value> => {
  const context = createContext(initial);
  shared.push(context as Context<unknown>);
  return context;
};

/**
 * Captures the current values of all shared contexts, and returns a wrapper that provides them elsewhere in the tree.
 */
export const useSharedContexts = () => {
  // Ignore contexts that lazy screens register later: adding a provider would remount the children.
  const [present] = useState(() => [...shared]);
  const held: [Context<unknown>, unknown][] = [];
  for (const Shared of present) held.push([Shared, use(Shared)]);
  return (children: ReactNode) =>
    held.reduceRight((inner, [Shared, value]) => <Shared value={value}>{inner}</Shared>, children);
};
