import type { PreferenceChange } from '@/core/services/notificationPreferences';
import type { Device } from '@/core/services/pushNotifications';
import type { Call, Routes } from '../api.ts';
import { newId } from '../api.ts';

type Preference = { id: string; type: 'PUSH_NOTIFICATIONS' | 'MARKETING_EMAILS'; enabled: boolean };

export const start = (): { devices: { deviceId: string; platform: string }[]; preferences: Preference[] } => ({
  devices: [],
  preferences: [
    { id: newId(), type: 'PUSH_NOTIFICATIONS', enabled: false },
    { id: newId(), type: 'MARKETING_EMAILS', enabled: false },
  ],
});

export const routes: Routes = {
  // The app registers the same token repeatedly.
  'POST /mobile-push-notifications/add-device': ({ me, body }: Call<Device>) => {
    const others = me.notifications.devices.filter(({ deviceId }) => deviceId !== body.deviceId);
    me.notifications.devices = [...others, { deviceId: body.deviceId, platform: body.platform }];
  },
  'DELETE /mobile-push-notifications/remove-device/:token': ({ me, params }) => {
    me.notifications.devices = me.notifications.devices.filter(({ deviceId }) => deviceId !== params.token);
  },
  'GET /notification-preferences': ({ me }) => me.notifications.preferences,
  'PUT /notification-preference': ({ me, body }: Call<PreferenceChange>) =>
    Object.assign(me.notifications.preferences.find(({ type }) => type === body.type) ?? {}, {
      enabled: Boolean(body.enabled),
    }),
};
