export { default as ChooseIdVerification } from './screens/ChooseIdVerification';
export { default as IdentityIntroduction } from './screens/IdentityIntroduction';
export { default as IdentityManualSuccess } from './screens/IdentityManualSuccess';
export { default as IdentityOverview } from './screens/IdentityOverview';
export { default as ManualIdentityVerification } from './screens/ManualIdentityVerification';
export { default as RedirectFromIdnow } from './screens/RedirectFromIdnow';
