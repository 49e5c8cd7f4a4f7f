import { counted } from '@/core/formatters';
import {
  EMBED_HOME_BOX_CONST,
  EMBED_LANDLORD_TP_CONST,
  EMBED_REV_EDUZI_CONST,
  HOME_BOX_CONST,
} from '@/core/domain/partners';

export const productName = 'KestrumCredit';

const firms = new Map<unknown, string>([
  [EMBED_HOME_BOX_CONST, 'DazoVar'],
  [HOME_BOX_CONST, 'DazoVar'],
  [EMBED_REV_EDUZI_CONST, 'Ruz Odivu'],
  [EMBED_LANDLORD_TP_CONST, 'Landlord & Tenant Protection'],
]);

/** A partner firm's customers have that firm's payments reported in place of a subscription. */
export const partnerTexts = (partner?: string | null) => {
  const firm = firms.get(partner);
  const payments = `${firm ?? 'subscription'} payments`;
  return {
    reported: firm ? `Yippee! Your ${payments} are being reported` : 'Yippee! Your subscription is being reported',
    subTitle: `Enter your details and we'll submit your ${payments} to Equifax and Experian to boost your credit score.`,
    whatItIs: [
      `KestrumCredit is a credit agreement between ${firm ? `you, ${firm},` : 'you'} and Dovrel.`,
      `As credit repayments are the most effective way to build and improve your credit history, Dovrel will report your ${payments} to credit agencies as repayments.`,
    ].join('\n\n'),
    howItWorks: [
      `Simply pay your ${payments} each month${firm ? ', then we’ll handle the rest' : ' for DovrelGrow Premium'}.`,
      `KestrumCredit will make the most of your ${firm ? payments : 'Premium subscription'} by reporting these payments to credit agencies as credit repayments.`,
    ].join('\n\n'),
  };
};

export const status = {
  reportedIn: 'Reported in',
  days: (count: number) => counted(count, 'day'),
  inactive: 'Inactive. Upgrade to reactivate',
  inactiveWithPremium: 'Inactive',
  monthsTracked: 'Months tracked',
  months: (count?: number | null) => (typeof count === 'number' ? counted(count, 'month') : '-'),
  activate: 'Activate KestrumCredit',
  byUpgrading: 'By upgrading your plan',
  upgrade: 'Upgrade',
  included: 'Included in your plan',
  knowMore: 'Want to know more about how KestrumCredit works? ',
  faq: 'visit the FAQ',
  reportsTo: 'KestrumCredit reports to',
};

export const education = {
  time: 'Takes 2 mins',
  whatItIs: 'What is KestrumCredit?',
  howItWorks: 'How does it work?',
  noHardChecks: 'No hard checks required. You can stop the subscription any time without harming your credit.',
  justConfirm: 'Just confirm:',
  details: ['Your name', 'Your date of birth', 'Your current address'],
  moreInformation: 'For more information about KestrumCredit ',
  start: 'Get Started',
  upgrade: 'Upgrade to Premium',
};

export const confirmation = {
  title: 'Confirm your details',
  info: 'You’ve already given us this info, just check it’s correct and add any missing details, so we can report your KestrumCredit to Equifax and Experian.',
  yourDetails: 'Your details',
  name: 'Name',
  noName: 'Enter name',
  dateOfBirth: 'Date of birth',
  noDateOfBirth: '- / - / -',
  address: 'Current Address',
  noAddress: "You haven't added anything yet",
  untilNow: (start: string) => `${start} - Present`,
  activate: 'Activate KestrumCredit',
};

export const activation = {
  waiting: 'We’re activating KestrumCredit',
  moment: 'This will only take a moment',
  failed: 'KestrumCredit not activated',
  unconfirmed: 'KestrumCredit not confirmed yet',
  comeBack: ' Please come back and activate at that date.',
  details: 'For further details see our ',
  faq: 'FAQpage.',
  leave: 'Go back to DovrelGrow',
};

export const name = {
  title: 'Confirm your full name',
  info: 'Make sure this is your full name as it appears on your passport or driving licence.',
  firstPlaceholder: 'Type your first names here',
  middleLabel: 'Middle name',
  lastPlaceholder: 'Type your last names here',
};

export const address = {
  search: 'Search for your address',
  manual: 'Manual Address',
  moveIn: 'When did you move into the property?',
  back: 'Address',
  edit: 'Edit Address',
  since: 'When did you move into this address?',
  details: 'Address details',
  required: '* Required fields',
  errorStreet: 'Street is not correct',
  errorTown: 'Town / City is not correct',
  errorPostcode: 'Postcode is not correct',
};
