export { default as RefereeNavigator } from './referee/RefereeNavigator';
export { default as RefereeSubmit } from './referee/RefereeSubmit';
export { default as UnableSupplyRef } from './referee/UnableSupplyRef';
