export { default as MyPassport } from './screens/MyPassport';
