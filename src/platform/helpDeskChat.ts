import { isWeb } from './os';

type Messenger = (command: string, ...args: unknown[]) => void;

/** The help desk's chat widget, if the host page includes one. */
export const helpDeskChat = {
  /** Otherwise it would cover the app's buttons. */
  placeBehindApp: () => {
    if (isWeb) (globalThis as { zE?: Messenger }).zE?.('messenger:set', 'zIndex', -1);
  },
};
