export { default as PartnerDetails } from './screens/PartnerDetails';
export { default as PartnerRequestList } from './screens/PartnerRequestList';
