export const signIn = {
  header: 'Welcome back.',
  formFields: {
    email: { label: 'Email', placeholder: 'Type email here' },
    password: { label: 'Password', placeholder: 'Type your password here' },
  },
  secondButtonText: 'Forgotten Password',
  mainButtonText: 'Sign In',
  newUser: 'New user?',
  createAccount: 'Create account',
  validationErrors: { isRequired: 'Is required', invalidEmail: 'Email is not valid' },
};

export const ghostMode = {
  problem: 'There was a problem entering Ghost Mode',
  backToAdmin: 'Back to Dovrel Admin',
};
