/** One call to an outside service: what its client kit would have been told. */
export type ServiceCall = { service: string; operation: string; args: unknown[] };

type Listener = (call: ServiceCall) => void;
const listeners = new Set<Listener>();

/**
 * Stands behind the outside services whose client kits aren't part of this build. Whoever listens (the development
 * server does) sees what would have been sent; otherwise the call ends here.
 */
export const recordServiceCall = (service: string, operation: string, ...args: unknown[]) => {
  for (const listener of listeners) {
    try {
      listener({ service, operation, args });
    } catch {
      // Whoever looks on must never get in the way of the app.
    }
  }
};

export const onServiceCall = (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
