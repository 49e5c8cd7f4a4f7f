import { Alert, BackHandler } from 'react-native';
import { inAppPartOf, openURL } from '@/core/navigation/openUrl';
import { currentWebAppUrl } from '@/core/links';
import { goBack } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import type { ReturnState } from '@/core/navigation/returnPath';
import { store } from './store';

/** Navigates to the page of a web app URL. Other URLs are ignored. */
export const handleOpenURL = (url?: string | null) => {
  const path = url ? inAppPartOf(url) : undefined;
  if (path !== undefined) history.replace(path);
};

/** Opens a push message's link, which may be external. Defaults to the home screen. */
export const handleRemoteMessageLink = (link?: string) => {
  const url = link || `${currentWebAppUrl}/home`;
  const redirectFromPushNotification = inAppPartOf(url);
  if (redirectFromPushNotification === undefined) openURL(url);
  else history.push('/redirect-from-push-notification', { redirectFromPushNotification });
};

const isWayOut = () => {
  const { location, paths } = store.getState().router;
  const { pathname, state } = location;
  if (pathname === '/' || pathname === '/welcome' || pathname.startsWith('/home')) return true;
  // After a sign-out the earlier pages are forgotten, and after an expiry they lead straight back to the sign-in page.
  const before = paths.at(-2);
  if (before === undefined) return true;
  return pathname === '/auth/login' && (state as Partial<ReturnState> | null)?.from?.split('?')[0] === before;
};

/** The hardware back button goes back one page, or asks before exiting when there is none. */
export const listenToBackButton = () =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    const texts = store.getState().locale.translations;
    if (isWayOut()) {
      const buttons = [
        { text: texts.cancel, style: 'cancel' as const },
        { text: 'OK', onPress: () => BackHandler.exitApp() },
      ];
      Alert.alert(texts.exit__app, texts.want__to__exit, buttons, { cancelable: false });
    } else {
      store.dispatch(goBack());
    }
    return true;
  });
