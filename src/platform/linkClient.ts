import { Linking } from 'react-native';
import { isWeb } from './os';

export type DynamicLink = { url: string };

const listeners = new Set<(link: DynamicLink) => void>();

/** The source of deep links: the OS, and a stand-in for the link service. */
export const linkClient = {
  /** The link that opened the app. */
  getInitialLink: async (): Promise<DynamicLink | null> => null,
  onLink: (listener: (link: DynamicLink) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** The URL that opened the app. In the browser it is already in the history. */
  getInitialUrl: async () => (isWeb ? null : Linking.getInitialURL()),
};

/** Simulates a link arriving while the app runs. */
export const deliverLink = (url: string) => {
  for (const listener of listeners) listener({ url });
};
