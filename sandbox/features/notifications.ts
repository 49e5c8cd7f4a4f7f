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
  // The app registers the same token repeatedly. After an expired session, or a sign-out offline, the device still belongs
  // to the last renter.
  'POST /mobile-push-notifications/add-device': ({ me, world, body: { deviceId, platform } }: Call<Device>) => {
    for (const { notifications } of world.renters)
      notifications.devices = notifications.devices.filter((device) => device.deviceId !== deviceId);
    me.notifications.devices.push({ deviceId, platform });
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
