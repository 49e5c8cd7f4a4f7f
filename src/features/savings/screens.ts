export { default as AvailableSavings } from './screens/AvailableSavings';
export { default as SavingsBank } from './screens/SavingsBank';
export { default as SavingsDetails } from './screens/SavingsDetails';
export { default as SavingsList } from './screens/SavingsList';
export { default as SavingsNavigator } from './screens/SavingsNavigator';
