import { Platform } from 'react-native';
import { messagingClient, PUSH_PERMISSIONS } from '@/platform/messagingClient';
import type { PushMessage } from '@/platform/messagingClient';
import { del, post } from '../api/http';
import { LocalStorage } from '../storage';
import { reported } from './reported';

export { PUSH_PERMISSIONS };
export type { PushMessage };

/** What a push message asks the app to do. */
export const PUSH_ACTIONS = { OPEN_LINK: 'open-link', OPEN_RATE_DIALOG: 'open-rate-dialog' } as const;

export const addNewDevice = (deviceId: string, platform: string) =>
  post('/mobile-push-notifications/add-device', { deviceId, platform });
export const removeDevice = (deviceId: string) => del(`/mobile-push-notifications/remove-device/${deviceId}`);

const line = (what: string) => `[Push Notifications]: Failed to ${what}`;

/** Whether the phone's owner lets messages through. */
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

/** Push messages: the phone's permission, its token at the back end, and what arrives. Failures are reported and passed on. */
export const PushNotifications = {
  /** The token in use. It outlives a failed registration, so that signing out still takes the phone off the list. */
  fcmToken: '',

  deleteFCMToken: () =>
    reported(line('deleteFCMToken and remove device'), async () => {
      const stored = await LocalStorage.getItem('fcmToken');
      await LocalStorage.removeItem('fcmToken');
      const token = PushNotifications.fcmToken || stored;
      if (token) await removeDevice(token);
      PushNotifications.fcmToken = '';
    }),

  /** The message that started the app, or nothing. */
  getInitialNotification: () => reported(line('getInitialNotification'), messagingClient.getInitialNotification),

  /** Registers the phone, if its owner allows messages. Doesn't wait for the back end. */
  getToken: () =>
    reported(line('getToken'), async () => {
      if (!isAllowed(await hasPermission())) return;
      const token = await messagingClient.getToken();
      PushNotifications.fcmToken = token;
      // Reported already, and the next start tries again.
      if (token) saveFCMToken(token).catch(() => {});
    }),

  /** Messages that come while the app is in front. Answers with what ends the subscription, like the next two. */
  onMessage: (listener: (message: PushMessage) => void) =>
    reported(line('set onMessage listener'), () => messagingClient.onMessage(listener)),

  /** Messages whose notification was tapped while the app was in the background. */
  onNotificationOpenedApp: (listener: (message: PushMessage) => void) =>
    reported(line('set onNotificationOpenedApp listener'), () => messagingClient.onNotificationOpenedApp(listener)),

  onTokenRefresh: (listener: (token: string) => void) =>
    reported(line('set onTokenRefresh listener'), () => messagingClient.onTokenRefresh(listener)),

  /** Asks the phone's owner, registers the phone once they agree, and answers with one of `PUSH_PERMISSIONS`. */
  requestPermission: () =>
    reported(line('requestPermission'), async () => {
      const permission = await messagingClient.requestPermission();
      if (isAllowed(permission)) await PushNotifications.getToken();
      return permission;
    }),

  setBackgroundMessageHandler: (handler: (message: PushMessage) => Promise<void>) =>
    reported(line('setBackgroundMessageHandler'), () => messagingClient.setBackgroundMessageHandler(handler)),
};
