import { get, put } from '../http';

/** Whether a renter wants one kind of message, "PUSH_NOTIFICATIONS" for one. */
export type NotificationPreference = { id: string; type: string; enabled: boolean };

export const getNotificationPreferences = () => get<NotificationPreference[]>('/notification-preferences');
export const updateNotificationPreference = (preference: Pick<NotificationPreference, 'type' | 'enabled'>) =>
  put<NotificationPreference>('/notification-preference', preference);
