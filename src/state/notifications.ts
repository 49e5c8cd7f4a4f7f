import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';
import type { NotificationPreference } from '@/core/services/notificationPreferences';
import { addCourse, afresh } from './course';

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
