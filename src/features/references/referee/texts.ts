// `name` is the renter's first name.

export const tokenError = 'Token has already expired or form has been already submitted.';

export const shared = {
  begin: 'Begin',
  unable: 'Unable to supply reference',
  title: (fullName: string) => `Please provide a reference for ${fullName}`,
  yourName: 'Your name',
  yourPhone: 'Your phone number',
  additionalInfo: 'Additional information',
  yesNo: { YES: 'Yes', NO: 'No' },
  connectionLost: "Your connection was lost. Please submit again; your answer can't arrive twice.",
  thanks: 'Great, thanks!',
  willUpdate: 'We will update their Leasecard with it.',
};

export const refusal = {
  title: "Why can't you provide a reference?",
  text: 'Please provide a brief explanation as to why you are unable to provide a reference.',
  reason: 'Reason',
  selectPlaceholder: 'Select reason',
  textAreaLabel: 'Message',
  inputPlaceholder: 'Type reason here',
};

export const kinds = {
  employer: {
    pageTitle: 'Employee reference',
    refusalTitle: 'Employee reference',
    introTitle: 'Employer reference request for',
    introText:
      'has let us know that you are their employer and has authorised us to request a reference from you.\n\nAn employment reference carries a lot of weight when somebody applies to rent a home, so a few minutes of your time make a real difference.',
    cardTitle: 'Verify employment',
    cardText: (name: string) => `To ensure ${name} is a good tenant we need you to verify their employment.`,
    thankText: 'Thank you for submitting an employer reference for',
    reasons: {
      UNKNOWN_PERSON: "I don't know this person",
      HR_TEAM_REFERENCE: 'Our HR team does all our referencing',
      OTHER: 'Other',
    },
  },
  landlord: {
    pageTitle: 'Landlord Reference',
    refusalTitle: 'Landlord reference',
    introTitle: 'Landlord reference request for',
    introText:
      'has let us know that you are their landlord and has authorised us to request a reference from you.\n\nA landlord reference carries a lot of weight when somebody applies to rent a home, so a few minutes of your time make a real difference.',
    cardTitle: 'Verify Tenancy',
    cardText: (name: string) => `To ensure ${name} is a good tenant we need you to verify their tenancy.`,
    thankText: 'Thank-you for submitting a landlord reference for',
    reasons: {
      UNKNOWN_PERSON: "I don't know this person",
      NEVER_RENTED: 'I have never rented a property to this person',
      OTHER: 'Other',
    },
  },
};

export const employerTexts = (name: string, company: string) => ({
  conditionsTitle: 'Please note we can only accept a reference if:',
  conditions: [
    `${name} is currently working for you and not on a notice period.`,
    `You are a suitable referee i.e in a senior position to ${name} or someone who works within a personnel department such as HR or payroll.`,
  ],
  otherwise: 'If any of the above does not apply, please select Unable to supply reference and let us know.',
  text: `We need you to confirm a few details about ${name}'s employment.`,
  companyName: 'Company name',
  yourPosition: 'Your position',
  message: 'Please note we can only accept a reference from a business domain, such as jane.smith@company.co.uk',
  yourEmail: 'Your work email',
  currentlyWork: `Does ${name} currently work at ${company}, or are due to start within 8 weeks to match our current referencing rules.`,
  details: `${name}'s employment details`,
  position: `What is ${name}'s position?`,
  annual: `What is ${name}'s annual salary?`,
  status: `What is ${name}'s employment status? `,
  statuses: { FULL_TIME: 'Full-time employed', PART_TIME: 'Part-time employed' },
  type: 'Permanent or contract?',
  types: { PERMANENT: 'Permanent', CONTRACT: 'Contract', ZERO_HOUR_CONTRACT: 'Zero Hours Contract' },
  contractLength: 'How long is this contract',
  startDate: `When did ${name} start working at ${company}`,
  upload: 'Upload a supporting document',
  optional: ' (optional)',
  helpText: `You may wish to include a document to support ${name}’s reference. This could be an employment contract, payslips or a reference letter. Ensure the documents are company headed documents and provided in a non editable format such as PDF.`,
});

export const landlordTexts = (name: string, address: string) => ({
  text: `We need you to confirm a few details about ${name}'s tenancy at `,
  yourEmail: 'Your email',
  didRent: `Did ${name} rent a property from you at ${address}?`,
  rentAmount: 'How much was the monthly rent?',
  startDate: 'When did the tenancy start? *',
  endDate: 'When did the tenancy end?',
  isNoticed: 'Has the notice been served?',
  isAnyRentArrears: 'Are there any rent arrears?',
  isPropertyDamaged: 'Was there any damage to your property above reasonable wear and tear?',
  notInspected: 'Not Inspected',
  damageTitle: 'What was the damage*?',
  damageLabel: 'Please write a short summary of the damage',
  isRenterSatisfying: 'Would you recommend this tenant to future landlords?',
  helpText: `You may wish to include a document to support ${name}'s reference, this should be a copy of the Tenancy Agreement.`,
});

/** The messages for missing answers. */
export const employerErrors = (name: string) => ({
  companyName: 'Required. Please confirm the name of the company where you work.',
  fullName: 'Required. Please confirm your full name.',
  approverJobTitle: 'Required. Please provide your job title.',
  contact: `Required. We may need to contact you to confirm other details about ${name}'s employment`,
  isApproved: `Required. Please confirm whether or ${name} is a current employee or not.`,
  jobTitle: `Required. Please confirm ${name}'s position/job title.`,
  employmentStatus: `Required. Please confirm whether ${name} is a full or part time employee.`,
  employmentType: `Required. Please confirm whether ${name} is employed on a permanent or contract basis?`,
  annualSalary: `Required. Please provide ${name}'s contracted salary for the year.`,
});

export const landlordErrors = (name: string) => ({
  fullName: 'Required. Please confirm your full name.',
  contact: `Required. We may need to contact you to confirm  details about\n      ${name}'s tenancy.`,
  isApproved: `Required. Please confirm whether or not ${name} rented from you at this address.`,
  rentAmount: `Required. Please provide the amount that ${name}  paid in rent each month.`,
  isAnyRentArrears: `Required. Please confirm whether or not ${name} has any remaining rent arrears.`,
  isPropertyDamaged: `Required. Please confirm whether or not ${name} caused any damage to the property, which was not considered standard wear and tear.`,
  isRenterSatisfying: `Required. Please confirm whether or not you would rent to ${name} again.`,
});

export const formFieldsIncomplete = 'Please complete all of the form fields';
