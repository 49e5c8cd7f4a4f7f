import { recordServiceCall } from './outside';

/** The messaging service's own authorisation states. */
export const PUSH_PERMISSIONS = { DENIED: 0, NOT_DETERMINED: -1, AUTHORIZED: 1, PROVISIONAL: 2 } as const;
type PushPermission = (typeof PUSH_PERMISSIONS)[keyof typeof PUSH_PERMISSIONS];

export type PushMessage = {
  /** Set by the sender. */
  data?: {
    /** One of `PUSH_ACTIONS`; without one the message opens its link. */
    action?: string;
    link?: string;
    /** Logged when the message opens the app. */
    firebaseEvent?: string;
  };
  /** What the phone shows. */
  notification?: { title?: string; body?: string };
};

const makeSource = <Item>() => {
  const listeners = new Set<(item: Item) => void>();
  return {
    emit: (item: Item) => {
      for (const listener of listeners) listener(item);
    },
    listen: (listener: (item: Item) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

const inFront = makeSource<PushMessage>();
const opened = makeSource<PushMessage>();
const tokens = makeSource<string>();

let permission: PushPermission = PUSH_PERMISSIONS.NOT_DETERMINED;
let token = '';
let initial: PushMessage | null = null;

const newToken = () => `device-${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/** A stand-in for the push service's SDK. Permission is always granted, and messages come from `deliver`. */
export const sandboxMessagingClient = {
  hasPermission: async () => permission,
  requestPermission: async () => {
    recordServiceCall('push messages', 'requestPermission');
    permission = PUSH_PERMISSIONS.AUTHORIZED;
    return permission as PushPermission;
  },
  getToken: async () => {
    token ||= newToken();
    return token;
  },
  getInitialNotification: async () => initial,
  onMessage: inFront.listen,
  onNotificationOpenedApp: opened.listen,
  onTokenRefresh: tokens.listen,
  setBackgroundMessageHandler: (_handler: (message: PushMessage) => Promise<void>) =>
    recordServiceCall('push messages', 'setBackgroundMessageHandler'),
};

const neverEmits = () => () => undefined;

/** The client for any other back end, until the build has a real SDK: no permission, no token, no messages. */
export const absentMessagingClient: typeof sandboxMessagingClient = {
  hasPermission: async () => PUSH_PERMISSIONS.DENIED,
  requestPermission: async () => PUSH_PERMISSIONS.DENIED,
  getToken: async () => '',
  getInitialNotification: async () => null,
  onMessage: neverEmits,
  onNotificationOpenedApp: neverEmits,
  onTokenRefresh: neverEmits,
  setBackgroundMessageHandler: () => {},
};

/** Simulates a message: in the foreground, as a tapped notification, or as the one that launched the app. */
export const deliver = {
  message: inFront.emit,
  tap: opened.emit,
  start: (message: PushMessage) => {
    initial = message;
  },
  token: (value: string) => {
    token = value;
    tokens.emit(value);
  },
  permission: (value: PushPermission) => {
    permission = value;
  },
};
