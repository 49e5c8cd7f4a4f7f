import '@/platform/pageStorage';
import '@/platform/random';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './App';
import { name } from './name';

AppRegistry.registerComponent(name, () => HeadlessCheck);
// The generated native projects and the web build expect Expo's default component name.
registerRootComponent(HeadlessCheck);
