export { default as FeatureToggle } from './screens/FeatureToggle';
export { default as NotFound } from './screens/NotFound';
export { default as RedirectFromPushNotification } from './screens/RedirectFromPushNotification';
export { default as ServerUnavailable } from './screens/ServerUnavailable';
export { default as TestSettings } from './screens/TestSettings';
