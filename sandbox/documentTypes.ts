import type { DocumentType } from '@/state/documents';

type Entry = [name: string, title: string, ...requirements: string[]];

const NAME = 'Your full name';

const types = {
  PAYSLIP: [
    'Payslip',
    'Upload your three most recent payslips. Each must show:',
    NAME,
    "Your employer's name",
    'The pay date and your pay before tax',
  ],
  EMPLOYMENT_CONTRACT: [
    'Employment contract',
    'Upload your signed contract or offer letter. It must show:',
    NAME,
    'Your job title and start date',
    'Your salary',
  ],
  BANK_STATEMENT: [
    'Bank statement',
    'Upload statements for the last three months. They must show:',
    NAME,
    "Your bank's name and your account number",
    'Every page, with nothing covered',
  ],
  TAX_RETURN: [
    'Tax return',
    'Upload your latest SA302 tax calculation. It must show:',
    NAME,
    'The tax year',
    'Your total income',
  ],
  ACCOUNTANT_LETTER: [
    "Accountant's letter",
    'Upload a letter from the last three months. It must show:',
    NAME,
    'Your yearly income',
    "Your accountant's contact details",
  ],
  STUDENT_FINANCE_LETTER: [
    'Student finance letter',
    "Upload this year's entitlement letter. It must show:",
    NAME,
    'The amount of your loan or grant',
    'The payment dates',
  ],
  PENSION_STATEMENT: [
    'Pension statement',
    'Upload your latest statement. It must show:',
    NAME,
    'Your pension provider',
    'How much you are paid and how often',
  ],
  BENEFITS_LETTER: [
    'Benefits award letter',
    'Upload your latest award letter. It must show:',
    NAME,
    'The name of the benefit',
    'How much you are paid and how often',
  ],
  SAVINGS_STATEMENT: [
    'Savings statement',
    'Upload a statement from the last month. It must show:',
    NAME,
    'Who holds the account',
    'The balance and its date',
  ],
  PASSPORT: [
    'Passport',
    'Upload the photo page of your passport. It must show:',
    NAME,
    'Your photo and date of birth',
    'All four corners of the page',
  ],
  BIRTH_CERTIFICATE: [
    'Birth certificate',
    'Upload your birth or adoption certificate. It must show:',
    NAME,
    'Your date and place of birth',
  ],
  OFFICIAL_LETTER: [
    'Official letter',
    'Upload a government letter from the last three months. It must show:',
    NAME,
    'Your address',
    'The date and the sender',
  ],
} satisfies Record<string, Entry>;

type Key = keyof typeof types;

const bySource: Record<string, Key[] | undefined> = {
  EMPLOYED: ['PAYSLIP', 'EMPLOYMENT_CONTRACT', 'BANK_STATEMENT'],
  SELF_EMPLOYED: ['TAX_RETURN', 'ACCOUNTANT_LETTER', 'BANK_STATEMENT'],
  STUDENT: ['STUDENT_FINANCE_LETTER', 'BANK_STATEMENT'],
  RETIRED: ['PENSION_STATEMENT', 'BANK_STATEMENT'],
  BENEFITS: ['BENEFITS_LETTER', 'BANK_STATEMENT'],
  OTHER: ['BANK_STATEMENT', 'TAX_RETURN'],
  SAVINGS: ['SAVINGS_STATEMENT', 'BANK_STATEMENT'],
};

/** Any other source is a kind of right-to-rent evidence. */
const identity: Key[] = ['PASSPORT', 'BIRTH_CERTIFICATE', 'OFFICIAL_LETTER'];

/** The content manager's document types for an evidence source. */
export const documentTypesFor = (source: string, host: string): DocumentType[] =>
  (bySource[source] ?? identity).map((key, index) => {
    const [name, title, ...requirements] = types[key];
    return {
      document_type: key,
      document_name: name,
      priority: index + 1,
      title,
      requirements: requirements.map((requirement) => ({ requirement })),
      full_text: 'Not sure what to send? Our help centre has examples.',
      link_name: 'help centre',
      link_url: `http://${host}/sandbox/site/help`,
    };
  });
