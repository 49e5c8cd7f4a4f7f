export { default as AccountDetails } from './screens/AccountDetails';
export { default as AccountMenu } from './screens/AccountMenu';
export { default as AccountNavigator } from './screens/AccountNavigator';
export { default as CantDelete } from './screens/CantDelete';
export { default as DeleteConfirm } from './screens/DeleteConfirm';
export { default as DeleteDetails } from './screens/DeleteDetails';
export { default as Notifications } from './screens/Notifications';
