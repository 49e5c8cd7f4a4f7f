import { createContext, use, useState } from 'react';
import type { Context, ReactNode } from 'react';

const shared: Context<unknown>[] = [];

/** A context that reaches the contents of dialogs too, though these are drawn at the root of the app. */
export const createSharedContext = <Value,>(initial: Value): Context<Value> => {
  const context = createContext(initial);
  shared.push(context as Context<unknown>);
  return context;
};

/** What all shared contexts hold here, as a wrapper that holds the same for whatever is drawn elsewhere. */
export const useSharedContexts = () => {
  // A context that a later screen brings has no value here, and one more wrapper would make what is drawn begin anew.
  const [present] = useState(() => [...shared]);
  const held: [Context<unknown>, unknown][] = [];
  for (const Shared of present) held.push([Shared, use(Shared)]);
  return (children: ReactNode) =>
    held.reduceRight((inner, [Shared, value]) => <Shared value={value}>{inner}</Shared>, children);
};
