export { default as RentDetail } from './screens/RentDetail';
export { default as RentPaymentList } from './screens/RentPaymentList';
