export { default as ResetPasswordSuccessScreen } from './screens/ResetPasswordSuccessScreen';
export { default as SignUpSuccess } from './screens/SignUpSuccess';
