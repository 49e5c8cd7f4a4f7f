/** One call to an outside service: what its client kit would have been told. */
export type OutsideCall = { service: string; operation: string; args: unknown[] };

type Listener = (call: OutsideCall) => void;
const listeners = new Set<Listener>();

/**
 * Stands behind the outside services whose client kits aren't part of this build. Whoever listens (the development
 * server does) sees what would have been sent; otherwise the call ends here.
 */
export const tellOutside = (service: string, operation: string, ...args: unknown[]) => {
  for (const listener of listeners) {
    try {
      listener({ service, operation, args });
    } catch {
      // Whoever looks on must never get in the way of the app.
    }
  }
};

export const listenOutside = (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
