import * as SplashScreen from 'expo-splash-screen';
import { crashReporter } from './crashReporter';

void SplashScreen.preventAutoHideAsync().catch(crashReporter.recordError);
SplashScreen.setOptions({ fade: true, duration: 300 });

export const hideSplashScreen = () => SplashScreen.hideAsync().catch(crashReporter.recordError);
