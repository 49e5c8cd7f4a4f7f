export { default as Bank } from './screens/Bank';
export { default as RentDetails } from './screens/RentDetails';
export { default as RentList } from './screens/RentList';
export { default as RentNavigator } from './screens/RentNavigator';
export { default as SelectRentTransactions } from './screens/SelectRentTransactions';
