/*
 * Holds the wording of the account pages, grouped by the screen or part that shows it. The entries
 * are plain strings, apart from one function for a counted text. Several sentences are split where
 * a link or bold words go, and the components join the pieces, so spaces and full stops at the
 * seams belong to them.
 */
import { counted } from '@/core/formatters';

/**
 * `accountSettings` is both the menu's row and the document title of the page behind it.
 */
export const menu = {
  title: 'Your account',
  accountSettings: 'Account settings',
  subscriptionSettings: 'Subscription Settings',
  help: 'Help',
  accountBanks: 'Connected bank settings',
  publicURLSettings: 'Public URL Settings',
  logout: 'Log out',
  testSettings: 'Test Settings',
  version: 'Version',
};

/**
 * The `your...` texts stand in for a value that the renter hasn't given yet, and `add` goes with
 * them; the short ones such as `phone` name the field.
 */
export const accountSettings = {
  accountDetails: 'Account Details',
  name: 'Name',
  email: 'Email',
  phone: 'Phone',
  DOB: 'Date of birth',
  addressHistory: 'Address history',
  yourPhone: 'Your phone number',
  yourNationality: 'Your nationality',
  yourDOB: 'Your birthday',
  yourAddress: 'Your addresses',
  add: 'Add',
  // The count leaves out the address already shown: with three addresses it is 2.
  // `userAccountData` doesn't call it for 0.
  more: (count: number) => `+ ${counted(count, 'more Address', 'more Addresses')}`,
  addressesFailed: "We couldn't load your addresses",
  settings: 'Settings',
  nationality: 'Nationality',
  notifications: 'Notifications',
  privacyAndLegal: 'Privacy and legal',
  legalDocs: 'Legal documents',
  deleteAccount: 'Delete account',
};

/**
 * The labels are tied to the back end's notification types in the notifications screen, not by
 * their keys here.
 */
export const notificationSettings = {
  topBarText: 'Notification settings',
  marketingEmails: 'Marketing emails',
  pushNotifications: 'Push notifications',
};

/**
 * The pieces of `message` are joined with single spaces, and the page puts a space before
 * `textLink` and a full stop after it, so none of these carry their own. `description` promises a
 * password on the next screen, which must stay true of the order of the pages.
 */
export const deleteDetails = {
  backText: 'Account settings',
  title: 'Sorry to see you go!',
  text: "We're sorry to hear you want to delete your account. If there's anything we can do to help please contact our",
  textLink: 'support team',
  message: {
    firstPart: 'Please read the points below and our',
    linkTerms: 'Terms',
    and: 'and',
    linkPrivacy: 'Privacy policy',
    lastPart: 'before you proceed',
  },
  description: 'To delete your account you will need to confirm your password on the next screen.',
  listTitle: 'By proceeding you acknowledge the following:',
  list: [
    'You will not be able to retrieve your account, any settings or connections',
    'If you Track your Rent, any data not yet submitted to the Credit Bureaus may not be applied',
    'Dovrel will retain any information that is necessary to carry out our legal obligations under GDPR',
    'Dovrel will need to remove your details from all partner systems which may take up to 30 days. In the meantime you may receive some automated emails that cannot immediately be stopped.',
  ],
  reasonLabel: 'Why are you leaving?',
  reasons: {
    NO_LONGER_LOOKING: 'No longer looking for a property',
    CREATED_BY_MISTAKE: 'Created account by mistake',
    NO_LONGER_WANT_SUBSCRIPTION: 'No longer want a Dovrel subscription',
    OTHER: 'Other',
    NOT_SAY: 'I’d rather not say',
  },
  noteLabel: 'Your reason',
  btnText: 'Delete my account',
  tertiaryBtnText: 'Return to account settings',
};

/**
 * `textBold` quotes the button, so it has to change along with `btnText`. The button on the page
 * before has the same words, but only leads here.
 */
export const deleteConfirm = {
  title: 'Are you sure you want to delete your account?',
  textFirstPart: 'Last chance, once you confirm your password below and tap',
  textBold: "'Delete my account'",
  textLastPart: 'you cannot retrieve your account.',
  label: 'Confirm password to delete account',
  placeholder: 'Type your password',
  btnText: 'Delete my account',
  tertiaryBtnText: 'Keep my account',
  processing: 'Just processing your account deletion request',
};

/**
 * The text gives an active Right to Rent check as the one reason, so it fits no other cause for
 * refusing a deletion.
 */
export const cantDelete = {
  title: 'You cannot delete your account',
  text: 'Unfortunately, you cannot delete your account as you have an active Right to Rent check and this information needs to be accessible to your agent.',
  btnText: 'Contact support',
};
