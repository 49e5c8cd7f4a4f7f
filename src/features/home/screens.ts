export { default as HomeScreen } from './screens/HomeScreen';
export { default as MainTabs } from './screens/MainTabs';
