import { Linking } from 'react-native';
import { isWeb } from './os';

export type DynamicLink = { url: string };

const listeners = new Set<(link: DynamicLink) => void>();

/** Where links into the app come from: the link service, which this build plays itself, and the phone. */
export const linkClient = {
  /** The link that opened the app. */
  getInitialLink: async (): Promise<DynamicLink | null> => null,
  onLink: (listener: (link: DynamicLink) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** The address that opened the app. In the browser the history holds it already. */
  getInitialAddress: async () => (isWeb ? null : Linking.getInitialURL()),
};

/** Lets a link arrive while the app runs. */
export const deliverLink = (url: string) => {
  for (const listener of listeners) listener({ url });
};
