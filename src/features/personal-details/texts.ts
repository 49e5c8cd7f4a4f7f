export const confirmDetails = {
  title: 'Confirm your details',
  message: 'Please ensure all your details are correct. We will use them to run your credit check.',
  userDetails: 'User Details',
  confirmText:
    'By providing this information, you acknowledge that any false or misleading statements made with the intent to commit fraud will be reported to the relevant authorities and may result in legal action being taken against you.',
};

export const retryDialog = {
  title: 'Retry Credit Check',
  message:
    'Note: If your profile is not found this does not mean that your tenancy application will be rejected. Your agent or landlord will evaluate multiple sources of information when making a decision.',
  description: 'Please tell us why you need to run the credit check again',
  label: 'Message',
  placeholder: 'Type here',
  primaryButton: 'Submit',
  secondaryButton: 'Skip',
};

export const editFullName = {
  title: 'Confirm your full name',
  text: "To find your profile, we'll need your full name as it appears on your passport or driving licence.",
  warning: 'Changing your name here will change your name across your entire account.',
};

export const editDOB = {
  title: 'Date of birth',
  footerButton: 'Confirm date',
  warning: 'Changing your date of birth here will change your date of birth across your entire account.',
  choose: 'Choose',
  isRequired: 'Required',
};

export const editPhoneNumber = {
  title: 'Phone number',
  pageTitle: 'Credit check',
  footerButton: 'Confirm phone',
  warning: 'Changing your phone here will change your phone across your entire account.',
};

export const editNationality = {
  title: 'Nationality',
  message: 'To help us locate your credit profile, please select your country of residence',
  label: 'Country',
  placeholder: 'Select your nationality',
};

export const editAdverseCreditHistory = {
  title: 'Adverse Credit History',
  message:
    'Is there any information regarding your credit history that we should take into consideration? Please inform us if there have been any bankruptcies, County Court Judgments, or Individual Voluntary Arrangements within the last six years.',
  description: 'Please provide details of this',
  btnText: 'Save and continue',
};
