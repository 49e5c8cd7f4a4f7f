import { onServiceCall } from '@/platform/outside';

/** The third-party service calls since `clear`, each as [operation, ...arguments]. */
export const watchServiceCalls = () => {
  const calls: { service: string; call: unknown[] }[] = [];
  onServiceCall(({ service, operation, args }) => void calls.push({ service, call: [operation, ...args] }));
  const told = (service: string) => calls.filter((each) => each.service === service).map(({ call }) => call);
  return {
    told,
    /** The context lines of the crash reports. */
    crashes: () => told('crash reports').flatMap(([operation, line]) => (operation === 'log' ? [line] : [])),
    /** The names of the analytics events. */
    events: () => told('analytics').flatMap(([operation, name]) => (operation === 'logEvent' ? [name] : [])),
    clear: () => void calls.splice(0),
  };
};

/** Flushes pending promises. */
export const settle = () => new Promise<void>((resolve) => void setImmediate(resolve));
