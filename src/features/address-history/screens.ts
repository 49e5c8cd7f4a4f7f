export { default as AddressHistoryForm } from './screens/AddressHistoryForm';
export { default as AddressHistorySearch } from './screens/AddressHistorySearch';
export { default as AddressSelect } from './screens/AddressSelect';
