/**
 * Holds the wording of the reference screens, along with the option values and test ids of their
 * radio groups. Some tables are read by fixed names; others are looked up with data, such as kinds
 * and entry by the kind of reference, or stepsTitle by step and then status. Upper-case keys and
 * option values are therefore data: the strings they lead to can be reworded, but the keys
 * themselves have to match what the lookups bring.
 */
const attention = 'Attention Required';
/**
 * Messages by current step, then status. For landlord, REFEREE with PENDING gives "Waiting for
 * landlord to supply reference". A step without an entry, such as USER, or a status without one,
 * such as ACCEPTED, gives undefined, and statusMessageOf passes that on. The argument becomes part
 * of a sentence, so it has to be a readable word.
 */
const statusMessages = (kind: string): Record<string, Record<string, string> | undefined> => ({
  REFEREE: { PENDING: `Waiting for ${kind} to supply reference`, DECLINED: attention },
  VERIFICATION: { PENDING: 'Being verified by our referencing team', DECLINED: attention },
});

/**
 * Indexed with a Kind, so both entries need the same keys: screens read kinds[kind] without asking
 * which kind they have. The pageTitle heads both the list and the page of a single reference.
 */
export const kinds = {
  employer: {
    pageTitle: 'Employer reference',
    sectionTitle: 'Employer references',
    messages: statusMessages('employer'),
    resend: 'Resend employer request',
    receivedDescriptionSuccess: 'We’ve received your employer reference.',
    verifiedDescription: 'Our referencing team is checking everything is OK with your employment reference.',
    editReferenceDetails: 'Edit employment details',
    sendNewRequest: 'Send a new employer reference request',
    newEmailError: 'Employer email should not match with previous one',
  },
  landlord: {
    pageTitle: 'Landlord reference',
    sectionTitle: 'Landlord references',
    messages: statusMessages('landlord'),
    resend: 'Resend reference request',
    receivedDescriptionSuccess: 'We’ve received your landlord reference.',
    verifiedDescription: 'Our referencing team is checking everything is OK with your landlord reference.',
    editReferenceDetails: 'Edit tenancy details',
    sendNewRequest: 'Send a new landlord reference request',
    newEmailError: 'Email should not match with previous one',
  },
};

/**
 * Spread first into both entries below, so an entry could replace one of these by naming the same
 * key after the spread.
 */
const entryShared = { listTitle: 'What will I need?', description: 'Estimated 3 mins to complete', btnText: 'Begin' };

/**
 * Chosen by kind on the introduction screen. The landlord's pageTitle is also the header and
 * progress label of the question that asks about renting, so a new wording shows up there too.
 */
export const entry = {
  employer: {
    ...entryShared,
    pageTitle: 'Create employer reference',
    title: 'Why do I need an employee reference?',
    text: 'Most landlords require an employee reference to verify that you have a stable income to be able to pay your rent.',
    listText: [
      'Information about your current employment',
      'Contact details of the employer / line manager you are requesting a reference from',
    ],
  },
  landlord: {
    ...entryShared,
    pageTitle: 'Get a landlord reference',
    title: 'Why do I need a landlord reference?',
    text: 'Most landlords and agents require an landlord reference to verify that you are a good tenant.',
    listText: [
      'Information about your previous tenancy',
      'Contact details of the landlord or agent you are requesting a reference from',
    ],
  },
};

/**
 * The first entries are lower-case fragments that other code completes: summaryOf puts perAnnum
 * after the formatted salary and a slash, and startOf adds a colon after from. The hint
 * notAddedYet appears on the reference list and on the employer overview.
 */
export const list = {
  from: 'from',
  perAnnum: 'per annum',
  perYear: 'per year',
  teamMessage: 'Message from Referencing Team',
  notAddedYet: "You haven't added any yet",
  about: 'About references',
};

/**
 * Both dialogs need the same three keys, because the employer overview picks one of them and then
 * reads title, text and btnText. Their buttons differ in wording only: either one dispatches the
 * same action.
 */
export const overview = {
  back: 'Leasecard',
  title: 'Employment Reference',
  message:
    'First we need to create a reference request for your employer to fill in. Start by clicking the add button below.',
  references: 'References',
  noLonger: 'No longer employed?',
  linkText: 'Update your income',
  notProvideDialog: {
    title: "It looks like you won't be able to provide a reference",
    text: 'According to your income details you are either self employed or unemployed and therefore wont be able to provide a reference. If this is incorrect please change your income sources to include employed.',
    btnText: 'Add Employed Income',
  },
  noIncomeDialog: {
    title: 'Before you can proceed',
    text: 'We need you to have started the income section, so we know whether you will be able to provide an employment reference.',
    btnText: 'Go to income',
  },
};

/**
 * The newline escape in text breaks the line at a fixed place, so a rewording should move it
 * along.
 */
export const chooseIncome = {
  title: 'Add Reference',
  text: 'Choose the job you would like to\nget a reference for',
  cardTitle: 'Employment Income',
  choose: 'Choose',
};

export const employerForms = {
  create: 'Create employer reference',
  edit: 'Edit employer reference',
  addReference: 'Add reference',
  addEmployment: 'Add Employment',
  editEmployment: 'Edit Employment',
  yourEmployment: 'Your employment',
  editYourEmployment: 'Edit your employment',
};

/**
 * Labels the radio group when the question itself already stands as the page title, as on the
 * landlord start screen.
 */
export const chooseOne = 'Choose one';

/**
 * The const assertion keeps each value as a literal type instead of string and makes the list
 * readonly, so code that takes the options must accept a readonly array.
 */
export const employmentStatus = {
  title: 'What is your current employment situation?',
  options: [
    { value: 'FULL_TIME', label: 'Full-time employed', testID: 'employee-reference-full-time-employed-radio-button' },
    { value: 'PART_TIME', label: 'Part-time employed', testID: 'employee-reference-part-time-employed-radio-button' },
    { value: 'SELF_EMPLOYED', label: 'Self-employed', testID: 'employee-reference-self-employed-radio-button' },
    { value: 'STUDENT', label: 'Student', testID: 'employee-reference-student-radio-button' },
    { value: 'RETIRED', label: 'Retired', testID: 'employee-reference-retired-radio-button' },
    { value: 'UNEMPLOYED', label: 'Unemployed', testID: 'employee-reference-unemployed-radio-button' },
  ] as const,
};

/**
 * Note the two shapes: bases is a list of radio options, while frequencies maps a value straight
 * to its label, so frequencies.TWO_WEEKLY is "Two weekly".
 */
export const employment = {
  title: 'Tell us a bit more about  your employment',
  titleEdit: 'Edit your Employment',
  companyName: 'Company name',
  jobTitle: 'Job title',
  basis: 'Employment basis',
  bases: [
    { value: 'PERMANENT', label: 'Permanent', testID: 'employer-reference-permanent-radio-button' },
    { value: 'CONTRACT', label: 'Contract', testID: 'employer-reference-contract-radio-button' },
    {
      value: 'ZERO_HOUR_CONTRACT',
      label: 'Zero Hours Contract',
      testID: 'employer-reference-zero-hour-contract-radio-button',
    },
  ],
  contractLength: 'How long is this contract',
  annualSalary: 'What is your annual salary?',
  paymentFrequency: 'Payment frequency',
  frequencies: { WEEKLY: 'Weekly', TWO_WEEKLY: 'Two weekly', MONTHLY: 'Monthly' },
  startWork: 'When did you start working here?',
};

/**
 * Some advice is given twice: who can be a referee in text and message, the sample address in text
 * and contactInfoMessageTitle. A change to one needs the same change in the other.
 */
export const referee = {
  title: 'Who will be providing your reference?',
  text: 'Your referee should be a senior member of staff or a member of your company’s HR team. Please give their work contact details, such as jane.smith@company.co.uk.',
  addTitle: 'Add Referee Details',
  editTitle: 'Edit Referee Details',
  editText: 'If you change referee details, we will need to re-run the reference check.',
  message: 'Make sure your referee is a senior member of staff or a member of your company’s HR team.',
  refereeDetails: 'Referee Details',
  refereeContactDetails: 'Referee Contact Details',
  contactInfoMessageTitle: 'Please use work contact details, such as jane.smith@company.co.uk',
  contactInfoMessage:
    'We use them to confirm that the reference comes from a business domain. Wrong details or a public email domain, such as @gmail.com, will delay your reference.',
  contactErrorMessage: 'The email addresses you have entered are different. Please make sure they are the same.',
  firstName: 'Their first name',
  lastName: 'Their last name',
  jobTitle: 'Their job title',
  email: 'Their email',
  emailConfirm: 'Confirm their email',
  phoneNumber: 'Their phone number',
  description:
    'This strengthens your profile when applying for a property and will only be seen by the agent and landlord.',
  submit: 'Send reference invite',
  // A function because the name stands inside the statement. It is inserted as given, so an empty
  // name would yield "I, , do hereby give my consent".
  consent: (name: string) =>
    `I, ${name}, do hereby give my consent to Dovrel and the authorised agents to obtain the information necessary for my background check in relation to a tenancy application.`,
};

/**
 * The answers' values are part of the logic: the start screen compares with "yes" and preselects
 * "no", so only the labels can change freely. The edit title serves both the referee and the
 * tenancy screen.
 */
export const landlordForms = {
  create: 'Create landlord reference',
  edit: 'Edit landlord reference',
  hasRented: 'Have you rented in the last 12 months?',
  answers: [
    { value: 'yes', label: 'Yes', testID: 'landlord-reference-yes-radio-button' },
    { value: 'no', label: 'No', testID: 'landlord-reference-no-radio-button' },
  ],
};

export const address = {
  title: 'Pick an address you’d like to get a reference for',
  empty: 'Add an address to be able to add a landlord reference to it.',
  add: 'Add address',
  options: 'Address options',
  deleteTitle: 'Are you sure you want to delete this address?',
  deleteText: '3 or more years of address history will give you a more accurate (and usually higher) credit score.',
  deleteIt: 'Yes, Delete it',
};

/**
 * Here the frequencies are a list of radio options in display order. The values are the same three
 * as in employment.frequencies, but the labels differ: TWO_WEEKLY reads "Every 2 weeks" here.
 */
export const tenancy = {
  title: 'Tell us a bit more about  your tenancy',
  text: 'We just need a few more details about your tenancy.',
  frequency: 'How often do you pay rent?',
  frequencies: [
    { value: 'WEEKLY', label: 'Weekly', testID: 'landlord-reference-every-week-radio-button' },
    { value: 'TWO_WEEKLY', label: 'Every 2 weeks', testID: 'landlord-reference-every-two-weeks-radio-button' },
    { value: 'MONTHLY', label: 'Monthly', testID: 'landlord-reference-every-month-radio-button' },
  ],
  rent: 'How much is your rent?',
};

/**
 * The first string stops after "to" and makes a full sentence only when a recipient follows it.
 * The other two belong to the confirmation in the footer of the reference page.
 */
export const detail = {
  resendRequestSuccess: 'Your request was sent to',
  deleteTitle: 'Are you sure you want to delete this reference',
  deleteIt: 'Yes, delete it',
};

/**
 * Card titles by step, then status: VERIFICATION with DECLINED gives "Not verified". A pair that
 * is absent, such as USER with PENDING, makes cardText fall back to an empty title. HISTORY needs
 * no entry, as cardText answers it before looking here.
 */
export const stepsTitle: Record<string, Record<string, string | undefined> | undefined> = {
  USER: { ACCEPTED: 'Your details' },
  REFEREE: { PENDING: 'Request sent', ACCEPTED: 'Reference received', DECLINED: 'Request declined' },
  VERIFICATION: { PENDING: 'Verifying', ACCEPTED: 'Verified', DECLINED: 'Not verified' },
};

/**
 * The first three are titles that cardText prefers to those in stepsTitle when a step comes up
 * again. A history of USER accepted, REFEREE pending and REFEREE pending reads "Your details",
 * "Request sent", "New request sent".
 */
export const timeline = {
  newRequest: 'New request sent',
  detailsUpdated: 'Details updated',
  updated: 'Updated',
  emailSentTo: 'Reference request  email sent to',
  requestedDescription: 'You have provided details needed for your reference and a request has been sent.',
  notReceived: 'If we don’t receive it in the next few days we’ll send them a little reminder.',
  receivedDescriptionError:
    'The person you requested a reference from has said they are not authorised to provide a reference for you.',
  verifiedDescriptionSuccess: 'You reference has been checked by our referencing team and everything is complete.',
  editReferee: 'Edit referee details',
  editDetails: 'Edit details',
  message: 'Message from Referencing team',
  sent: 'Sent',
  team: 'Dovrel Referencing team',
};
