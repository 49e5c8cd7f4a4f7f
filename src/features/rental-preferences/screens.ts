export { default as RentalPreferencesForm } from './screens/RentalPreferencesForm';
