export { default as MoveInAddress } from './screens/MoveInAddress';
export { default as MoveInAddressSearch } from './screens/MoveInAddressSearch';
