import { counted } from '@/core/formatters';

export const title = 'Right To Rent';

export const allowAccess = {
  title: 'Allow access to your ID documents',
  text: 'Before an Agent / Landlord can rent a property to you, it is a legal requirement for you to provide proof that you have the Right To Rent in the UK. ',
  message: 'Agents / Landlords you give access to your Right To Rent will be able to view your ID documents',
  lists: { pending: 'Agents Requesting Access', active: 'Access Granted', declined: 'Access Declined' },
  grant: 'Grant Access',
  change: 'Change access',
  unableToChange: 'Unable to change access',
  activeTenancy: 'This Agent has stated that this ID is being used as proof of an active tenancy',
};

export const introduction = {
  message: 'To prove you have the Right To Rent in the UK please verify your Photo ID',
  passport: {
    title: 'UK / IE Passport',
    text: 'Expired not supported by IDnow, If you have expired passport please choose “Other Photo ID” below',
  },
  residenceCard: {
    title: 'UK Residence Card / Others',
    text: 'Types of card supported',
    list: ['Biometric Residence Card (BRC)', 'Biometric Residence Permit (BRP)', 'Frontier Worker Permit (FWP)'],
  },
  drivingLicence: { title: 'UK Driving Licence', text: 'Require additional supporting evidence' },
  other: { title: 'I don’t have a UK / IE Photo ID' },
};

export const manual = {
  back: 'Right to Rent',
  title: 'Other Evidence',
  message: 'Tell your Agent how you will prove your Right To Rent in the UK',
  haveApplied: 'Have you applied for the EU Settlement Scheme or for a UK visa?',
  timeLimited: 'Do you have a time-limited right to rent in the UK?',
};

export const chooseIdVerification = {
  title: 'Verify Right to Rent instantly',
  text: 'You can instantly verify your Right to Rent status using the UK/IE passport. If you don’t have UK/IE Passport please continue.',
  havePassport: 'I have a UK/IE Passport',
};

export const overview = {
  contactSupport: 'Please contact support',
  resubmit: 'You need to re-submit your Right to Rent ID',
  notValidProof: 'The ID you have submitted is not valid proof of your Right to Rent status.',
  submitDocuments: 'Submit Documents',
  stillUploading: 'Please wait until your documents have been uploaded',
  evidenceRequired: 'Either document(s) or Share Code is required',
};

export const details = {
  evidence: 'Evidence',
  verified: 'Verified',
  access: 'Access',
  agents: (count: number) => counted(count, 'Agent'),
  newRequests: (count: number) => counted(count, 'New Request'),
  status: 'Right To Rent Status',
  inAgentReview: 'In Agent Review',
  pass: 'Pass',
  shareCode: 'UK Gov Share Code',
  shareCodeText: 'If you were supplied with an online Right To Residency share code, please provide it here',
  shareCodeLabel: 'Share Code',
  additionalInfo: 'Additional Information',
  additionalInfoText:
    'Provide any information that Agent / Landlord will find useful when reviewing your ID documents.',
  message: 'Message',
  supportingDocument: 'supporting document',
  licenceDocuments: {
    title: 'Additional Documents Needed',
    lead: 'A UK driving licence alone does not prove Right to Rent. Please upload another ',
    tail: ' such as your Birth Certificate.',
  },
  visaDocuments: {
    title: 'Visa & Immigration Documents',
    lead: 'You must provide additional evidence of Right to Rent, please upload ',
    tail: '',
  },
  noPhotoId:
    'Without photo ID we are unable to verify your UK Right To Rent status. Your Agent/Landlord will require you to provide your proof in person.',
  resubmit: 'Resubmit Evidence',
  confirmUpdate: 'Your present proof ends as soon as you begin another one.',
  chooseAnother: 'Choose Another ID Document',
  getHelp: 'Get Help',
};

export const manualDocuments = new Map([
  ['expiredPassport', 'UK / IE Expired Passport'],
  ['immigrationDoc', 'UK immigration document'],
  ['intPassport', 'International Passport'],
  ['other', 'Other'],
  ['passport', 'UK / EU Passport'],
  ['residenceCard', 'UK Residence Card / Others'],
  ['ukPassport', 'UK / EU Passport'],
]);

export const otherEvidence = {
  back: 'Back',
  shareCodeMessage: 'To prove you have the Right To Rent in the UK you need to provide sharecode below.',
  documentsMessage: 'To prove you have the Right To Rent in the UK you need to provide supporting evidence below.',
  evidence: { residenceCard: 'UK Residence Card', other: 'Other Evidence' },
  showInPerson: 'Show in Person',
  proofDetails: 'Proof Details',
  shareCodeText: 'Please provide your Share code below. To get your Gov Share code please visit:',
  shareCodeLink: 'Home Office online service',
  shareCodeLabel: 'Right To Rent Sharecode',
  noteText: 'Provide any information that our referencing team will find useful when reviewing your right to rent.',
  notePlaceholder: 'Write your message here',
};
