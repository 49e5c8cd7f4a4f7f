import { isWeb } from './os';
import { recordServiceCall } from './outside';

type Messenger = (command: string, ...args: unknown[]) => void;

const SERVICE = 'help desk';
const ABOVE_APP = 1000;

/** Commands the chat widget, if the host page includes one. */
const widget: Messenger = (...args) => {
  if (isWeb) (globalThis as { zE?: Messenger }).zE?.(...args);
};

/** The help desk's chat: its SDK on phones, its widget in the browser. It is told nothing about the renter. */
export const helpDeskChat = {
  hasWidget: () => isWeb && 'zE' in globalThis,
  /** Otherwise it would cover the app's buttons. */
  placeBehindApp: () => widget('messenger:set', 'zIndex', -1),
  /** Phones only, once, with the platform's channel key. The key stays out of the log. */
  initialize: (_channelKey: string) => recordServiceCall(SERVICE, 'initialize'),
  start: () => {
    recordServiceCall(SERVICE, 'start');
    widget('messenger:set', 'zIndex', ABOVE_APP);
    widget('messenger', 'show');
  },
  /** Browser only: on phones the renter closes the chat. */
  hide: () => {
    if (isWeb) recordServiceCall(SERVICE, 'hide');
    widget('messenger', 'hide');
  },
  /** Forgets the conversation on this device. */
  end: () => {
    recordServiceCall(SERVICE, 'end');
    widget('messenger', 'logoutUser');
  },
};
