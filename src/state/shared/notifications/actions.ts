import { load, send } from '@/core/api/requests';
import { getNotificationPreferences, updateNotificationPreference } from '@/core/services/notificationPreferences';
import type { NotificationPreference } from '@/core/services/notificationPreferences';
import type { Thunk } from '@/core/store';
import { notificationPreferences, notificationPreferenceUpdate } from '@/state/notifications';

const askForPreferences = async () => ({ preferences: await getNotificationPreferences() });

/** Loads which messages the renter wants. */
export const requestNotificationPreferences = () => load(notificationPreferences, askForPreferences);

type Change = Pick<NotificationPreference, 'type' | 'enabled'>;

/** Merges the saved preference into the current list. */
const saved =
  (answer: NotificationPreference): Thunk =>
  (dispatch, getState) => {
    const { preferences } = getState().notifications;
    dispatch(
      notificationPreferenceUpdate.success(preferences.map((other) => (other.type === answer.type ? answer : other))),
    );
  };

const update = { ...notificationPreferenceUpdate, success: saved };

/** Switches one kind of message on or off. */
export const requestUpdateNotificationPreference = ({ type, enabled }: Change) =>
  send(update, updateNotificationPreference, { type, enabled });
