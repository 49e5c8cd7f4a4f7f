import { Analytics } from '../services/analytics';

/** Logs the event of this name. */
export const log = (name: string) => void Analytics.logEvent(name);

/** A callback for each event, which a control can take as it is. */
export const logs = <Name extends string>(events: Record<Name, string>) =>
  Object.fromEntries(Object.entries<string>(events).map(([name, event]) => [name, () => log(event)])) as Record<
    Name,
    () => void
  >;
