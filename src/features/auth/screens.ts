export { default as ForgottenPasswordForm } from './screens/ForgottenPasswordForm';
export { default as GhostSignIn } from './screens/GhostSignIn';
export { default as ResetPassword } from './screens/ResetPassword';
export { default as SignIn } from './screens/SignIn';
export { default as SignInWithToken } from './screens/SignInWithToken';
export { default as SignOut } from './screens/SignOut';
export { default as SignUp } from './screens/SignUp';
export { default as VerifyEmail } from './screens/VerifyEmail';
