import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { NotificationPreference } from '@/core/services/notificationPreferences';
import { addRequestCases, clearError } from './helpers/requestCases';

export const notificationPreferences = remoteActions<{ preferences: NotificationPreference[] }>(
  'notifications/GET_NOTIFICATION_PREFERENCES',
);
/** The payload is the whole list, including the saved preference. */
export const notificationPreferenceUpdate = remoteActions<NotificationPreference[]>(
  'notifications/UPDATE_NOTIFICATION_PREFERENCE',
);

type State = { error: string; isLoading: boolean; preferences: NotificationPreference[] };

const initialState: State = { error: '', isLoading: false, preferences: [] };

export const notifications = createReducer(initialState, (on) => {
  addRequestCases(on, notificationPreferences, {
    request: { ...clearError, preferences: [] },
    success: ({ preferences }) => ({ preferences }),
  });
  addRequestCases(on, notificationPreferenceUpdate, {
    request: clearError,
    success: (preferences) => ({ preferences }),
  });
});
