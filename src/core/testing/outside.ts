import { onServiceCall } from '@/platform/outside';

/** What the outside services were told since `clear`, each call as [operation, ...arguments]. */
export const watchServiceCalls = () => {
  const calls: { service: string; call: unknown[] }[] = [];
  onServiceCall(({ service, operation, args }) => void calls.push({ service, call: [operation, ...args] }));
  const told = (service: string) => calls.filter((each) => each.service === service).map(({ call }) => call);
  return {
    told,
    /** The lines of the crash reports. */
    crashes: () => told('crash reports').flatMap(([operation, line]) => (operation === 'log' ? [line] : [])),
    /** The names of the analytics events. */
    events: () => told('analytics').flatMap(([operation, name]) => (operation === 'logEvent' ? [name] : [])),
    clear: () => void calls.splice(0),
  };
};

/** Lets everything run that waits for nothing but its turn. */
export const settle = () => new Promise<void>((resolve) => void setImmediate(resolve));
