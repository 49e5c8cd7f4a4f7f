export const rentList = {
  title: 'Rent Payments',
  message:
    'Have you rented in the UK in the last 12 months? Are you a homeowner? Lets start by adding rent situations that apply to you.',
  notRentedContent:
    'You have stated that you have not rented in the UK in last 12 months. To add a rent payment, edit your living situation.',
  card: { title: 'Renting', description: "You haven't added any yet" },
  defaultName: 'My Home',
};

export const livingSituation = {
  title: 'Living Situations',
  hasRented: 'Have you rented in the last 12 months?',
  isHomeowner: 'Are you a UK homeowner?',
  noInfoRequired: 'No further info required',
  renting: 'Renting',
  notRenting: 'Not Renting',
  homeowner: 'Homeowner',
};

export const rentDialog = {
  title: 'Rent',
  text: 'Tell us about your rent payments',
  name: 'Rent name',
  payee: 'Who is it paid to?',
};

export const rentBank = { title: 'Which bank account do you pay rent out of?' };

export const rentDetails = {
  back: 'Rent',
  formTitle: 'Your Rent Details',
  amount: 'Rental payment amount',
  frequency: 'Payment frequency',
};

const recommendation = "We recommend Open Banking to verify your rent, it's fast, secure and reliable.";

export const rentVerify = {
  title: 'Verify your Rent Payments',
  verifyRentOver: 'Instantly verify your rent payments over at least 3 months with Open Banking',
  complete: 'Complete',
  status: {
    VERIFICATION: 'PENDING',
    AUTO_VERIFIED: 'COMPLETE',
    MANUALLY_VERIFIED: 'COMPLETE',
    SELF_CERTIFIED: 'SELF CERTIFIED',
    SELF_CERTIFIED_COMPLETE: 'SELF CERTIFIED',
  },
  letsGo: "Let's Go!",
  addTransactions: 'Add Transactions',
  addAccount: 'Add bank account',
  areYouSure: 'Are you sure?',
  chooseOpenBanking: "Let's use Open Banking!",
};

/** Turning open banking down, in each flow. */
export const withoutBank = {
  EXTENDED: {
    button: 'I want to provide other evidence',
    text: `${recommendation} Otherwise you'll need to upload documents which take up to 48 hours to review.`,
    confirm: 'I like it slow, manual upload please',
  },
  SIMPLE: {
    button: 'I am unable to verify using open banking',
    text: `${recommendation} Your Estate Agent or Landlord may ask you to provide further proof regarding your rent history.`,
    confirm: 'I am unable to connect my bank',
  },
};

export const documentCard = {
  title: 'Provide supporting evidence',
  info: '48hrs Verification',
  requirements: 'Please upload your 3 most recent monthly bank statements, which show your rent payments.',
  description: 'Document Description',
  placeholder: 'Describe the type of document you’re uploading',
};
