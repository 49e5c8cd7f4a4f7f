export { default as Services } from './screens/Services';
