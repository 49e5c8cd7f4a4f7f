export { default as ApplyPage } from './screens/ApplyPage';
export { default as GuaranteedRenterDetails } from './screens/GuaranteedRenterDetails';
export { default as GuaranteedRentersList } from './screens/GuaranteedRentersList';
export { default as GuarantorDetails } from './screens/GuarantorDetails';
export { default as GuarantorLearnMore } from './screens/GuarantorLearnMore';
export { default as GuarantorList } from './screens/GuarantorList';
export { default as GuarantorNavigator } from './screens/GuarantorNavigator';
export { default as InviteGuarantor } from './screens/InviteGuarantor';
