export { default as FaqPage } from './screens/FaqPage';
