import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';
import { addCourse, afresh } from './course';

export type NotificationPreference = { type: 'MARKETING_EMAILS' | 'PUSH_NOTIFICATIONS'; enabled: boolean };

export const notificationPreferences = remoteActions<{ preferences: NotificationPreference[] }>(
  'notifications/GET_NOTIFICATION_PREFERENCES',
);
/** Gives the whole list, with the saved preference in its place. */
export const notificationPreferenceUpdate = remoteActions<NotificationPreference[]>(
  'notifications/UPDATE_NOTIFICATION_PREFERENCE',
);

type State = { error: string; isLoading: boolean; preferences: NotificationPreference[] };

const initialState: State = { error: '', isLoading: false, preferences: [] };

export const notifications = createReducer(initialState, (on) => {
  addCourse(on, notificationPreferences, {
    request: { ...afresh, preferences: [] },
    success: ({ preferences }) => ({ preferences }),
  });
  addCourse(on, notificationPreferenceUpdate, { request: afresh, success: (preferences) => ({ preferences }) });
});
