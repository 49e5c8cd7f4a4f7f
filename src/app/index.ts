import '@/platform/pageStorage';
import '@/platform/random';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { HeadlessCheck } from './App';
import { name } from './name';

AppRegistry.registerComponent(name, () => HeadlessCheck);
// The generated native projects, and the browser, ask for the framework's own name.
registerRootComponent(HeadlessCheck);
