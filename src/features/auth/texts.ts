import { supportEmail } from '@/core/config';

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

export const welcome = {
  slides: [
    { key: 'first', subTitle: 'Our mission', title: 'Making money work harder for Renters' },
    { key: 'second', subTitle: 'Dovrel Leasecard™', title: 'Manage your portable rental profile, on the go' },
    { key: 'third', subTitle: 'DovrelGrow', title: 'Improve your credit score with our credit building tools' },
    {
      key: 'fourth',
      subTitle: 'Reduce household bills',
      title: 'We work hard to source the best financial products',
    },
    { key: 'fifth', subTitle: 'Security is a top priority', title: 'We are committed to keeping your data secure' },
  ],
  guarantorSlides: [
    { key: 'gFirst', subTitle: "You've been requested", title: 'To be a Guarantor for one of our Renters' },
    { key: 'second', subTitle: 'Dovrel Leasecard™', title: 'Quickly qualify as a Guarantor' },
    { key: 'fifth', subTitle: 'Security is a top priority', title: 'We are committed to keeping your data secure' },
  ],
  mainButtonText: 'Create Account',
  secondButtonText: 'Sign In',
} as const;

/** The policy shown before the first sign-up request. */
export const policy = {
  popupTitle: 'Important stuff',
  popupSubTitle: 'Please read these carefully before accepting.',
  itemOne: 'Privacy policy',
  itemTwo: 'Terms and conditions',
  acceptButton: 'Accept',
  doNotAcceptButton: 'Do not Accept',
};

const missingEmail = [
  'Check your spam or junk folder.',
  `Add ${supportEmail} to your safe senders.`,
  'Contact our support team, who are happy to help.',
];

/** After an e-mail was sent: what to do with it, and what if it doesn't come. */
export type EmailSentTexts = Record<'title' | 'text' | 'subtitle' | 'helpCenter', string> & { list: readonly string[] };

export const signUp = {
  title: 'Create Account',
  clarification: 'Use your legal name, not a nickname, to avoid any issues.',
  formFields: {
    firstName: { label: 'First name', placeholder: 'Type your first name here' },
    lastName: { label: 'Last name', placeholder: 'Type your last name here' },
    email: { label: 'Email address', placeholder: 'Type email address here' },
    password: { label: 'Password', placeholder: 'Type a password' },
    marketing: { label: 'I would like to receive discounts and other relevant marketing emails from Dovrel' },
  },
  haveAccount: 'Already got an account?',
  validationErrors: {
    isRequired: 'Is required',
    invalidFirstName: 'Invalid First Name',
    invalidLastName: 'Invalid Last Name',
    invalidEmail: 'Invalid Email',
  },
  dialog: {
    title: 'Verify your email',
    text: "We've sent an email to",
    subtitle: 'Still not received an email?',
    list: missingEmail,
    helpCenter: 'Dovrel Help Center',
  } satisfies EmailSentTexts,
};

/** Offers of partners: the banner over the sign-up form, and the welcome after it. */
export const offers = {
  boostYourCreditDG: 'Boost your credit score with DovrelGrow',
  off10AtCheckout: '10% off at checkout',
  freeWithDazoVar: 'Free with DazoVar when you use your unique code emailed to you',
  getYourCreditScore: 'Get your credit score into shape',
  getYourCreditThis: 'Get your credit score into shape this year',
  get30OffPremium: 'Get 30% off Premium for your first 4 months',
  inPartnershipWith: 'In partnership with',
  welcomeToDovrel: 'Welcome to dovrel!',
  letsgoTxt: 'Let’s Go!',
};

/** The outcomes of a partner's offer code. */
export const offerCode = {
  incorrectCode: 'Incorrect code',
  thisIsntValid: 'This isn’t a valid offer code. If you need further assistance please contact our help screen ',
  codeAlreadyredeemed: 'Code already redeemed',
  thisUniqueOffer: 'This unique offer code has already been used. If you need further assistance please contact our ',
  offerActive: 'Offer active',
  youHaveAlready: 'You have already redeemed your free Dovrel Grow subscription.',
  goToDovrelGrow: 'Go to DovrelGrow',
  helpTeam: 'help team',
};

export const forgottenPassword = {
  title: 'Forgot your password?',
  text: 'Enter your email address and we’ll email you a link to reset your password.',
  formFields: { emailAddress: { label: 'Email Address', placeholder: 'Type email address here' } },
  validationErrors: { isRequired: 'Email is required', invalidEmail: 'Email is not correct' },
  dialog: {
    title: 'Check your email',
    text: "We've sent an email to",
    subtitle: 'Still not received an email?',
    list: missingEmail,
    helpCenter: 'Dovrel Help Center',
  } satisfies EmailSentTexts,
};

export const resetPassword = {
  weSentEmailTo: 'We sent an email to',
  tapToResetPassword: 'Tap the link in that email to reset your password.',
  passwordChanged: 'Password changed.',
  unconfirmed: "We couldn't confirm whether your password was changed. Please try to sign in with the new one.",
  title: 'Set a new password',
  formFields: { password: { label: 'Password', placeholder: 'Enter a password' } },
  buttonText: 'Reset Password',
  success: {
    title: 'Password reset!',
    description: 'Success! Sign in with your new password to use Dovrel.',
  },
};

export const emailVerifying = {
  title: 'Verifying your activation link.',
  subTitle: 'Please wait a moment.',
  signedInAs: 'You are now signed in as',
};

export const alreadyVerified = {
  wrongTokenText: 'Used token is not valid.',
  expiredTokenText: 'This verification link has expired.',
  description: 'Please check the latest email from us for a valid link.',
  unconfirmed: { title: 'Your email may be verified already.', text: 'Please try to sign in.' },
  buttonText: 'Sign in',
};

const created = { title: 'Great!', buttonText: "Let's go" };

export const signUpSuccess = {
  renter: {
    ...created,
    description: "Your account has been created. You're well on your way to cheaper, easier, faster renting.",
  },
  guarantor: {
    ...created,
    description: "Your account has been created. You're well on your way to becoming a Guarantor.",
  },
  loadingTitle: 'We’re creating your profile',
  loadingText: 'This may take a few seconds.',
};
