export { default as LoadingScreen } from './screens/LoadingScreen';
export { default as MissingRentPayment } from './screens/MissingRentPayment';
export { default as PaymentList } from './screens/PaymentList';
