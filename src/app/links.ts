import { Alert, BackHandler } from 'react-native';
import { inAppPartOf, openURL } from '@/core/navigation/openUrl';
import { currentWebAppUrl } from '@/core/links';
import { goBack } from '@/core/navigation/actions';
import { entriesBefore, history } from '@/core/navigation/history';
import { store } from './store';

/** Shows the page that a link of the web app stands for. Other addresses are none of ours. */
export const handleOpenURL = (address?: string | null) => {
  const path = address ? inAppPartOf(address) : undefined;
  if (path !== undefined) history.replace(path);
};

/** Follows the link of a push message, which may lead out of the app. Without one it opens the home screen. */
export const handleRemoteMessageLink = (link?: string) => {
  const address = link || `${currentWebAppUrl}/home`;
  const redirectFromPushNotification = inAppPartOf(address);
  if (redirectFromPushNotification === undefined) openURL(address);
  else history.push('/redirect-from-push-notification', { redirectFromPushNotification });
};

const isWayOut = () => {
  const { pathname } = history.location;
  return entriesBefore() === 0 || pathname === '/' || pathname === '/welcome' || pathname.startsWith('/home');
};

/** The phone's back button goes one page back; where there is none, it asks before the app closes. */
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
