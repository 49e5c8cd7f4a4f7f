export { default as MoveInAddress } from './screens/MoveInAddress';
export { default as MoveInAddressSearch } from './screens/MoveInAddressSearch';
export { default as MoveInDetails } from './screens/MoveInDetails';
export { default as MoveInDialogPage } from './screens/MoveInDialogPage';
export { default as MoveInTenancyDetails } from './screens/MoveInTenancyDetails';
