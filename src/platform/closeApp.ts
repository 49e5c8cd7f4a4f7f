import { BackHandler } from 'react-native';
import { isWeb } from './os';

/** Leaves the app, or closes the browser's window where a script may do so. */
export const closeApp = () => {
  if (isWeb) window.close();
  else BackHandler.exitApp();
};
