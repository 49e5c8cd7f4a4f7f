import { useEffect, useState } from 'react';
import picture from '@/assets/pictures/push-notifications/push-notification.png';
import { reportUnexpected } from '@/core/api/failures';
import { Analytics } from '@/core/services/analytics';
import { PushNotifications, isAllowed } from '@/core/services/pushNotifications';
import { markShown } from '@/core/shownAt';
import { LocalStorage } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import {
  requestNotificationPreferences,
  requestUpdateNotificationPreference,
} from '@/state/shared/notifications/actions';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { enablePushNotifications as texts } from '../texts';

const type = 'PUSH_NOTIFICATIONS';
const keyOf = (renterId: string) => `${renterId}-enablePushNotificationsShown` as const;

/** Whether to prompt for push notifications: they are off and, unless forced, this phone has never asked. */
const isPromptDue =
  (isForced: boolean): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    if (!PushNotifications.isAvailable) return false;
    const { preferences } = await dispatch(requestNotificationPreferences());
    const preference = preferences.find((one) => one.type === type);
    if (!preference) return false;
    if (preference.enabled) {
      // The phone's settings may have changed since.
      await PushNotifications.requestPermission().catch(reportUnexpected);
      return false;
    }
    if (isForced) return true;
    // If storage is unreadable, don't prompt: the answer couldn't be saved either.
    return (await LocalStorage.getItem(keyOf(getState().auth.user.id)).catch(() => '')) === null;
  };

/** Requests the OS permission, then enables push notifications. */
const turnOn = (): AsyncAction => async (dispatch) => {
  if (!isAllowed(await PushNotifications.requestPermission())) return;
  await dispatch(requestUpdateNotificationPreference({ type, enabled: true }));
};

type Props = {
  /** The renter has just asked for a reminder, which needs push messages. */
  isForceVisible?: boolean;
};

/** Suggests to turn on push messages. For phones only. */
export const EnablePushNotificationsDialog = ({ isForceVisible = false }: Props) => {
  const dispatch = useAppDispatch();
  const renterId = useAppSelector((state) => state.auth.user.id);
  const [isVisible, setVisible] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    const decide = async () => {
      const isDue = await dispatch(isPromptDue(isForceVisible));
      if (isCurrent) setVisible(isDue);
    };
    decide().catch(reportUnexpected);
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isForceVisible, renterId]);

  useEffect(() => void Analytics.logEvent('overlayTurnOnNotificationsShown'), [isVisible, renterId]);

  const close = () => {
    setVisible(false);
    // If this write fails, the prompt just shows again.
    markShown(keyOf(renterId)).catch(reportUnexpected);
  };
  const accept = async () => {
    void Analytics.logEvent('overlayTurnOnNotificationsSuccess');
    // The error is already shown; the dialog stays open for a retry.
    await dispatch(turnOn());
    close();
  };
  const decline = () => {
    void Analytics.logEvent('overlayTurnOnNotificationsCancel');
    close();
  };
  return (
    <PictureDialog
      isVisible={isVisible}
      isQueued={!isForceVisible}
      onClose={decline}
      picture={picture}
      title={isForceVisible ? texts.letUsRemind : texts.title}
      text={isForceVisible ? texts.turnOnNotification : texts.text}
      buttons={[
        { text: texts.btnText, onPress: accept },
        { text: isForceVisible ? CTA.noThanks : CTA.notNow, onPress: decline },
      ]}
    />
  );
};
