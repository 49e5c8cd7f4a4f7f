import type { SubscriptionOverviewConfig } from '@/state/types/growRecords';
import type { Settings } from './api.ts';

/** The plan chooser's remote config. */
export const settings: Settings = ({ url, picture }) => {
  const link = url('/sandbox/partner/dovrel-grow');
  const rent = {
    heading: 'Build your credit history with your rent',
    title: 'Rent that counts',
    content: 'We find your rent in your bank account each month, and report the payment to your credit file.',
    link,
    linkText: 'How rent tracking works',
  };
  const tools = { heading: 'Affordability and budgeting tools' };
  const allAgencies = {
    heading: 'Reported to all three credit agencies',
    title: 'Why three agencies?',
    content:
      'Lenders don’t all ask the same agency. With Experian, Equifax and TransUnion, more of them see your rent.',
  };
  const insights = {
    heading: 'Full credit insights and score simulator',
    title: 'See what moves your score',
    content: 'Read your Equifax report in plain words, and try out a change before you make it.',
  };
  const health = {
    heading: 'Your Financial Health Indicator',
    title: 'Financial Health Indicator',
    content: 'A grade from 1 to 9 for how you manage your money, worked out from your connected bank account.',
  };
  const plusPoints = [rent, allAgencies, tools];
  const premPoints = [rent, allAgencies, insights, health, tools];

  const overview: SubscriptionOverviewConfig = {
    subTitle: 'Let the rent you already pay build your credit history.',
    linkText: 'How DovrelGrow works',
    link,
    flashOffer: { show: true, urlWeb: picture('banner-flash-sale'), urlMobile: picture('banner-flash-sale') },
    stdPointData: [rent, { heading: 'Reported to Experian' }, tools],
    plusPointData: plusPoints,
    premPointData: premPoints,
    plusPoints,
    premPoints,
    btnStandTxt: { title: 'Choose Standard' },
    btnPlusTxt: { title: 'Choose Plus', titleSupFee: 'Start with Plus' },
    btnPremTxt: { title: 'Choose Premium', titleSupFee: 'Start with Premium' },
    stdDialog: {
      included: ['Rent reported to Experian', tools.heading],
      notIncluded: ['Rent reported to Equifax and TransUnion', insights.heading, health.heading],
    },
  };

  return {
    suppress_free: false,
    subscription_overview_screen: overview,
    suppress_free_subscription_overview: overview,
    subscription_description: {},
    sub_bill_page_content: {},
  };
};
