export const title = 'ID Verification';
export const leasecard = 'Leasecard';
export const back = 'Back';
export const identityCheck = 'Identity check';

export const modeSelection = {
  title: 'IDnow Mode Selection',
  text: 'Please, choose the mode you would like to use and what response you want from the IDnow server. To test the flow without this dialog with real ID please go to your Account / Test Settings and uncheck the ‘Use Test IDnow’ option.',
  mode: 'Mode',
  scenario: 'Available Outcomes/Options in TEST Mode',
  submit: 'Simulate IDnow Flow',
  modeRequired: 'Mode is required',
  invalidMode: 'Invalid mode',
  outcomeRequired: 'Outcome is required',
};

export const chooseIdVerification = {
  title: 'Choose ID document',
  text: "You have already verified the following ID documents. Please choose from your existing ID's or add another.",
  documentTypes: {
    PASSPORT: 'Passport',
    DRIVERS_LICENSE: 'Drivers license',
    IDCARD: 'ID Card',
    RESIDENCE_PERMIT: 'Residence permit',
  },
  inProgress: 'In Progress',
  document: 'Document',
  documents: 'Documents',
  uploaded: 'Uploaded',
  select: 'Select',
  addAnother: 'Add another document',
};

export const introduction = {
  message: 'Please verify your Photo ID to prove your identity',
  subtitle: 'Please choose type of Photo ID',
  passport: 'Passport',
  otherPhotoId: 'Other Photo ID',
  residenceCard: 'ID Card or Residence Permit',
  drivingLicence: 'Driving License',
  noPhotoId: 'I am unable to provide a Photo ID',
};

export const overview = {
  verifyPhotoId: 'Verify Photo ID',
  noPhotoIdButton: 'I dont have Photo ID',
  evidence: 'Evidence',
  noPhotoId: 'No Photo ID',
  unknown: 'Unknown',
  status: 'Identity Check Status',
  pass: 'Pass',
  complete: 'Complete',
  additionalInfo: 'Additional Information',
  somethingChanged: 'Something changed',
  areYouSure: 'Are you sure?',
  confirmUpdate: 'Are you sure you want to update your Identity.',
  updateEvidence: 'Update Evidence',
};

export const manual = {
  message: 'Tell your Agent why you are unable to provide Photo ID.',
  cardTitle: 'Additional Information *',
  cardText:
    'Provide information on why you are unable to provide Photo ID or how can you prove your identity to your agent in person, Please type it below.',
  reason: 'Reason',
};

export const success = { preTitle: 'Great!', title: 'Thanks for confirming' };
