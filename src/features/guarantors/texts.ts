export const pageTitle = 'Guarantors';
export const serviceName = 'RentGuarantor';
export const connected = 'Connected';

export const list = {
  requestSectionTitle: 'Connection requests',
  connectedSectionTitle: 'Connected Guarantor',
  hhSectionTitle: 'Guarantor Replacement',
  statusText: 'Pending acceptance',
  lcInProgress: 'Leasecard in Progress',
  pendingHH: 'Waiting for approval',
  acceptedHH: 'Application accepted',
  declinedHH: 'Application Rejected',
  modal: { text: 'This person will no longer be connected as your guarantor.', btnText: 'Disconnect my Guarantor' },
};

export const startPage = {
  title: 'You have been requested to provide a guarantor.',
  text: 'You might be required to have a guarantor for a number of reasons. If you are unsure why this is, please contact your Letting Agent.',
  physicGuarantorCard: {
    title: 'Invite a rent guarantor',
    subTitle: 'We will send  an invite to your guarantor to collect required information.',
    btnText: 'Invite a rent guarantor',
  },
  housingHandCard: {
    title: 'No guarantor? No problem!',
    subTitle:
      "RentGuarantor can act as your guarantor if you can't find one. Enjoy peace of mind with their instant, reliable service.",
    btnText: 'Get Started',
  },
};

export const details = {
  title: 'Guarantor',
  guarantorEmail: 'Rent guarantor email',
  guarantorStatus: 'Rent Guarantor Leasecard Status',
  statuses: { ACCEPTED: 'Complete', REQUIRED: 'Required', LC_IN_PROGRESS: 'In Progress' },
};

export const learnMorePage = {
  title: 'You might need a rent guarantor to be able to rent',
  description: 'There are a number of reasons letting agents and landlords will need you to have a rent guarantor.',
  blocks: [
    {
      title: 'Why do I need a rent guarantor?',
      items: [
        'You have a very low credit score',
        'You have an active CCJ from Dec 2017',
        'Your landlord/agent requires it',
      ],
    },
    {
      title: 'What is a rent guarantor?',
      text: 'A rent guarantor is someone who agrees to pay your rent if you are unable to. A guarantor covers rent arrears if you default on your payments, which is required by your accommodation provider.',
    },
    {
      title: 'Who can be a rent guarantor?',
      text: 'To be accepted as a guarantor, they must be:',
      items: [
        'a UK resident',
        'a homeowner',
        'in full time employment',
        'able to provide proof of income sufficient enough to cover the costs associated with the rent in the tenancy',
      ],
    },
  ],
};

export const invite = {
  title: 'Invite a Rent Guarantor',
  question: 'Do you have a guarantor based in the UK?',
  stub: {
    title: 'Your agent requires a UK guarantor',
    blocks: [
      {
        title: 'Why a guarantor is needed?',
        text: "If you don't have an income, your agent may ask for a guarantor: someone who agrees to pay the rent if it isn't paid.",
      },
      {
        title: "Don't have a UK guarantor?",
        text: 'Please contact your agent directly and ask which other options they can offer you.',
      },
    ],
  },
  details: 'Guarantor Details',
  required: '* Required',
  labels: { firstName: 'First name', lastName: 'Last Name', phone: 'Contact Number', email: 'Email' },
  placeholder: 'Type here',
  consent:
    'I confirm my Guarantor has provided consent for Dovrel to contact them by email and phone for the purpose of completing the Guarantor Request',
  send: 'Send guarantor request',
  success: {
    title: 'Great!',
    text: 'They’re invited to be your rent guarantor.',
    sentTo: 'Reference request  email sent to',
  },
};

export const apply = {
  text: "RentGuarantor is perfect for those who can't or prefer not to use a traditional guarantor.",
  benefitsTitle: 'Benefits',
  benefits: [
    {
      title: 'Instant Guarantor',
      text: 'Get a guarantor straight away, subject to eligibility, and pay in instalments.',
    },
    {
      title: 'Broad Accessibility',
      text: 'Open to students, employees, international residents and people on benefits.',
    },
    {
      title: 'Financial Guidance',
      text: 'Get support when payments are hard to make or your credit score is at risk.',
    },
  ],
  consent:
    'I authorise Dovrel to share pertinent personal details and documents with RentGuarantor to facilitate the Guarantor Service',
  button: 'Apply',
};

export const renters = {
  pageTitle: 'Guaranteed Renters',
  documentTitle: 'Guaranteed Renter',
  requestSectionTitle: 'Connection requests',
  connectedSectionTitle: 'Your Guaranteed Renters',
  statusText: 'Sent a connection request',
  empty: 'Renters who ask you to be their guarantor will appear here.',
  title: 'Guarantor requirements',
  text: 'Before you can act as a guarantor for this renter, you need to complete the following sections.',
  requirements: {
    INSTANT_SCREENING: 'Instant Screening',
    FULL_SCREENING: 'Full Screening',
    CONNECTIONS: 'Connections',
    EXTRA_REQUIREMENTS: 'Extra Requirements',
  },
  statuses: { COMPLETE: 'Complete', IN_PROGRESS: 'In Progress', INCOMPLETE: 'Incomplete' },
  modal: {
    text: 'You will no longer be a guarantor for this person, which could effect them being able ability to rent.',
    btnText: 'Disconnect Guaranteed Renter',
  },
};
