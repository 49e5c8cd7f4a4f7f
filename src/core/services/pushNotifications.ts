import { Platform } from 'react-native';
import { absentMessagingClient, PUSH_PERMISSIONS, sandboxMessagingClient } from '@/platform/messagingClient';
import type { PushMessage } from '@/platform/messagingClient';
import { path } from '../navigation/match';
import { reportUnexpected } from '../api/failures';
import { del, postRead } from '../api/http';
import type { DetachedSession } from '../api/http';
import { isSandboxBackEnd } from '../config';
import { LocalStorage } from '../storage';
import { reported } from './reported';

export { PUSH_PERMISSIONS };
export type { PushMessage };

// A real back end must never be given a made-up device.
const messagingClient = isSandboxBackEnd ? sandboxMessagingClient : absentMessagingClient;

/** What a push message asks the app to do. */
export const PUSH_ACTIONS = { OPEN_LINK: 'open-link', OPEN_RATE_DIALOG: 'open-rate-dialog' } as const;

type Client = Pick<DetachedSession, 'del'>;

export type Device = { deviceId: string; platform: string };

export const addNewDevice = (deviceId: string, platform: string) =>
  postRead('/mobile-push-notifications/add-device', { deviceId, platform } satisfies Device);
export const removeDevice = (deviceId: string, client: Client = { del }) =>
  client.del(path('/mobile-push-notifications/remove-device/:deviceId', { deviceId }));

const line = (what: string) => `[Push Notifications]: Failed to ${what}`;

/** The notification permission states. */
export const isAllowed = (permission: number) =>
  permission === PUSH_PERMISSIONS.AUTHORIZED || permission === PUSH_PERMISSIONS.PROVISIONAL;

const hasPermission = () => reported(line('check permissions'), messagingClient.hasPermission);

const saveFCMToken = (token: string) =>
  reported(line('saveFCMToken'), async () => {
    try {
      await Promise.all([LocalStorage.setItem('fcmToken', token), addNewDevice(token, Platform.OS)]);
    } catch (error) {
      await LocalStorage.removeItem('fcmToken');
      throw error;
    }
  });

/** Push notifications: permission, token registration and incoming messages. Failures are reported and rethrown. */
export const PushNotifications = {
  /** False in a build without a push service: don't offer to turn notifications on there. */
  isAvailable: messagingClient !== absentMessagingClient,

  /** Kept even if registration fails, so that signing out still deregisters it. */
  fcmToken: '',

  deleteFCMToken: (client?: Client) =>
    reported(line('deleteFCMToken and remove device'), async () => {
      const stored = await LocalStorage.getItem('fcmToken');
      await LocalStorage.removeItem('fcmToken');
      const token = PushNotifications.fcmToken || stored;
      if (token) await removeDevice(token, client);
      PushNotifications.fcmToken = '';
    }),

  /** The message that launched the app, if any. */
  getInitialNotification: () => reported(line('getInitialNotification'), messagingClient.getInitialNotification),

  /** Registers the device if notifications are allowed. Doesn't wait for the back end. */
  getToken: () =>
    reported(line('getToken'), async () => {
      if (!isAllowed(await hasPermission())) return;
      const token = await messagingClient.getToken();
      PushNotifications.fcmToken = token;
      // Already reported; the next start retries.
      if (token) saveFCMToken(token).catch(reportUnexpected);
    }),

  /** Messages received in the foreground. Returns an unsubscribe function, like the next two. */
  onMessage: (listener: (message: PushMessage) => void) =>
    reported(line('set onMessage listener'), () => messagingClient.onMessage(listener)),

  /** Messages whose notification was tapped while the app was in the background. */
  onNotificationOpenedApp: (listener: (message: PushMessage) => void) =>
    reported(line('set onNotificationOpenedApp listener'), () => messagingClient.onNotificationOpenedApp(listener)),

  onTokenRefresh: (listener: (token: string) => void) =>
    reported(line('set onTokenRefresh listener'), () => messagingClient.onTokenRefresh(listener)),

  /** Requests permission and registers the device if it is granted. Resolves to one of `PUSH_PERMISSIONS`. */
  requestPermission: () =>
    reported(line('requestPermission'), async () => {
      const permission = await messagingClient.requestPermission();
      if (isAllowed(permission)) await PushNotifications.getToken();
      return permission;
    }),

  setBackgroundMessageHandler: (handler: (message: PushMessage) => Promise<void>) =>
    reported(line('setBackgroundMessageHandler'), () => messagingClient.setBackgroundMessageHandler(handler)),
};
