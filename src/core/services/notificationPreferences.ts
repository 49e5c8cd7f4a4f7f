import { get, put } from '../api/http';

/** Whether a renter wants one kind of message. */
export type NotificationPreference = { id: string; type: 'MARKETING_EMAILS' | 'PUSH_NOTIFICATIONS'; enabled: boolean };

export const getNotificationPreferences = () => get<NotificationPreference[]>('/notification-preferences');

export type PreferenceChange = Pick<NotificationPreference, 'type' | 'enabled'>;
export const updateNotificationPreference = (preference: PreferenceChange) =>
  put<NotificationPreference>('/notification-preference', preference);
