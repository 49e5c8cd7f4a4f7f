export { default as AllowAccess } from './screens/AllowAccess';
export { default as OtherEvidence } from './screens/OtherEvidence';
export { default as OverviewPage } from './screens/OverviewPage';
export { default as RightToRent } from './screens/RightToRent';
export { default as RightToRentChooseIdVerification } from './screens/RightToRentChooseIdVerification';
export { default as RightToRentIntroduction } from './screens/RightToRentIntroduction';
export { default as RightToRentManual } from './screens/RightToRentManual';
