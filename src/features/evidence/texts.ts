import type { EvidenceKind } from '@/state/itemVerification';

export const leasecard = 'Leasecard';

export const placeholder = 'Type here';

export const saving = { failed: 'Not saved' };

export const dialog = { title: 'Are you sure?', continue: 'Yes, continue' };

export const warnings: Record<EvidenceKind, string> = {
  income:
    'This income has already been verified. By editing the income details you will need to resubmit this income item for verification.',
  rent: 'This rent has already been verified. By editing the rent details you will need to resubmit this saving item for verification.',
  savings:
    'This saving has already been verified. By editing the saving details you will need to resubmit this saving item for verification.',
};

/** What the texts call an item. */
const nouns: Record<EvidenceKind, string> = { income: 'income', rent: 'rent', savings: 'saving' };

export const textsOf = (kind: EvidenceKind) => ({
  removal: `By removing this ${nouns[kind]} item you will lose all of the information you have already submitted.`,
  remove: `Yes, remove this ${nouns[kind]}`,
  removeTestID: `${nouns[kind]}-delete`,
  problem: `There was a problem verifying this ${nouns[kind]}.`,
  information: `Please provide any information that our referencing team will find useful when reviewing your ${nouns[kind]}.`,
});

export const problemHelp = 'The admin has sent you a message to help you.';

export const bankCard = {
  title: 'Bank transactions',
  info: 'Instant Verification',
  btnText: 'Add Transactions',
  verifyWithOB: 'Verify with Open Banking',
  provideOtherEvidence: 'Upload Documents Instead',
};

export const evidenceStatus = { under: 'Under', month: 'Month', months: 'Months', mismatch: 'transaction amount' };

export const documentCard = {
  title: 'Provide supporting evidence',
  subtitle: 'Please click "Upload Documents" to see a list of acceptable evidence.',
  unknown: 'Unknown',
  document: 'Document',
  documents: 'Documents',
  uploadDocuments: 'Upload Documents',
  moreDocuments: 'Upload more documents',
};

export const infoCard = {
  title: 'Additional Information',
  textInputLabel: 'Message',
  placeholder: "Write anything else you'd like to add",
};

export const reminderOB = {
  dontForget: "Don't forget!",
  toInstantlyVerify: 'To Instantly Verify',
  link: 'Use Open Banking',
};

export const messageBlock = {
  title: 'Messages',
  message: 'message',
  messages: 'messages',
  messageHistory: 'Message history',
  fromTeam: 'Message from Referencing team',
  received: 'Received:',
};

export const selectTransactions = {
  titles: { income: 'Select your most recent income payment', rent: 'Select your most recent rent payment' },
  firstBack: 'Choose Account',
  secondBack: 'Choose Transaction',
  paymentsFound: 'Payments found',
  paymentFound: 'Payment found',
  total: 'Total',
  remove: 'Remove',
  restore: 'Add back',
};
