import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { Analytics } from '@/core/services/analytics';
import { dynamicLinks } from '@/core/services/dynamicLinks';
import { InAppReview } from '@/core/services/inAppReview';
import { PUSH_ACTIONS, PushNotifications } from '@/core/services/pushNotifications';
import type { PushMessage } from '@/core/services/pushNotifications';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { sprigConfigure } from '@/core/services/surveys';
import { ZendeskChat } from '@/core/services/ZendeskChat';
import { ToastController } from '@/core/toasts';
import { isNative } from '@/platform/os';
import { hideSplashScreen } from '@/platform/splashScreen';
import { loadFonts } from '@/platform/fonts';
import { handleOpenURL, handleRemoteMessageLink } from './links';
import type { Phone } from './phone';

type Unsubscribe = () => void;
type UpdatePhone = (change: Partial<Phone>) => void;

const scheduleReview = async (updatePhone: UpdatePhone) => {
  await InAppReview.scheduleInAppReview();
  updatePhone({ inAppReviewScheduledAt: new Date().toISOString() });
};

/** Runs the action of a tapped push message. */
const open = ({ data }: PushMessage, updatePhone: UpdatePhone) => {
  if (data?.action === PUSH_ACTIONS.OPEN_RATE_DIALOG) void scheduleReview(updatePhone);
  else handleRemoteMessageLink(data?.link);
  if (data?.firebaseEvent) void Analytics.logEvent(data.firebaseEvent);
};

/** Shows a foreground push message as a toast; tapping it opens its link. */
const show = ({ data, notification }: PushMessage, updatePhone: UpdatePhone) => {
  const action = data?.action || PUSH_ACTIONS.OPEN_LINK;
  if (action === PUSH_ACTIONS.OPEN_RATE_DIALOG) {
    void scheduleReview(updatePhone);
    return;
  }
  const onPress = action === PUSH_ACTIONS.OPEN_LINK ? () => handleRemoteMessageLink(data?.link) : undefined;
  ToastController.showNormal({ title: notification?.title, subTitle: notification?.body, duration: 6000, onPress });
};

/** The app must start even if push messaging fails; the error is already reported. */
const subscribe = (listen: () => Unsubscribe): Unsubscribe => {
  try {
    return listen();
  } catch {
    return () => {};
  }
};

const listenToMessages = (updatePhone: UpdatePhone): Unsubscribe[] => {
  PushNotifications.getInitialNotification().then((message) => message && open(message, updatePhone), reportUnexpected);
  return [
    subscribe(() => PushNotifications.onTokenRefresh((fcmToken) => updatePhone({ fcmToken }))),
    subscribe(() => PushNotifications.onMessage((message) => show(message, updatePhone))),
    subscribe(() => PushNotifications.onNotificationOpenedApp((message) => open(message, updatePhone))),
  ];
};

/** Starts the services and subscribes to native events after the first render. */
export const useStart = (): Phone & { isReady: boolean } => {
  const [phone, setPhone] = useState<Phone>({ fcmToken: '', inAppReviewScheduledAt: '' });
  const [isReady, setReady] = useState(!isNative);

  useEffect(() => {
    const updatePhone: UpdatePhone = (change) => setPhone((before) => ({ ...before, ...change }));
    void loadFonts().then(() => setReady(true));
    void ZendeskChat.initialize();
    sprigConfigure().catch(reportUnexpected);
    RemoteConfig.setupRemoteConfig().catch(reportUnexpected);
    const links = Linking.addEventListener('url', ({ url }) => handleOpenURL(url));
    const stops = [dynamicLinks.onLink(({ url }) => handleOpenURL(url)), () => links.remove()];
    dynamicLinks.getInitial(handleOpenURL);
    if (isNative) stops.push(...listenToMessages(updatePhone));
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  useEffect(() => {
    if (isReady) void hideSplashScreen();
  }, [isReady]);

  return { ...phone, isReady };
};
