export { default as AccountDetailsNavigator } from './screens/AccountDetailsNavigator';
export { default as ConfirmDetails } from './screens/ConfirmDetails';
export { default as EditAdverseCreditHistory } from './screens/EditAdverseCreditHistory';
export { default as EditDOB } from './screens/EditDOB';
export { default as EditFullName } from './screens/EditFullName';
export { default as EditNationality } from './screens/EditNationality';
export { default as EditPhone } from './screens/EditPhone';
