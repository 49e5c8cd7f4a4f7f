/** One call to a third-party SDK. */
export type ServiceCall = { service: string; operation: string; args: unknown[] };

type Listener = (call: ServiceCall) => void;
const listeners = new Set<Listener>();

/**
 * Records a call to a third-party SDK that isn't part of this build. Listeners, such as the sandbox's log, see it;
 * nothing is sent to the service.
 */
export const recordServiceCall = (service: string, operation: string, ...args: unknown[]) => {
  for (const listener of listeners) {
    try {
      listener({ service, operation, args });
    } catch {
      // A failing listener must not break the app.
    }
  }
};

export const onServiceCall = (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
