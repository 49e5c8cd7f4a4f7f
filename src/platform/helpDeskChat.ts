import { isWeb } from './os';

type Messenger = (command: string, ...args: unknown[]) => void;

/** The help desk's messenger, where the page around the app carries one. */
export const helpDeskChat = {
  /** It would stand over the app's own buttons. */
  placeBehindApp: () => {
    if (isWeb) (globalThis as { zE?: Messenger }).zE?.('messenger:set', 'zIndex', -1);
  },
};
