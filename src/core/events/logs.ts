import { Analytics } from '../services/analytics';

export const log = (name: string) => void Analytics.logEvent(name);

/** Turns event names into callbacks that can be passed directly as event handlers. */
export const logs = <Name extends string>(events: Record<Name, string>) =>
  Object.fromEntries(Object.entries<string>(events).map(([name, event]) => [name, () => log(event)])) as Record<
    Name,
    () => void
  >;
