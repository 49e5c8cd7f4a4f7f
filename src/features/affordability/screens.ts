export { default as AddBills } from './screens/AddBills';
export { default as AffordabilityHome } from './screens/AffordabilityHome';
export { default as RentAffordability } from './screens/RentAffordability';
