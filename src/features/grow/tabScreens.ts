export { default as Hearthwell } from './screens/Hearthwell';
