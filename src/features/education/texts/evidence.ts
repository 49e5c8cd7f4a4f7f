/*
 * Holds the wording for proving income, rent and savings, each as three slides: what the section
 * is, why it matters and how it works. The second slides take the shared privacy answer by
 * spreading it, which fills subtitle, text and learnMore. The third slides spread the shared names
 * of the two ways first, and then add or replace what differs. In an object literal the later key
 * wins, so the place of a spread decides which wording is shown.
 */
import { guarantorPrivacy, privacy } from './common';

/** The two ways to prove an amount, named alike in every section. */
const ways = {
  subtitle: 'Connect your bank',
  fastWay: '(quickest)',
  learnMore: 'How open banking works',
  subtitle2: 'Upload documents',
  notFastWay: '(takes longer)',
};

/**
 * The second slide carries both privacy answers: text, from the spread, speaks to renters, and
 * guarantorText to guarantors. The guarantor's wording sits beside the renter's under keys of its
 * own, unlike in rent, where the second slide has a nested block. The third slide keeps the shared
 * subtitles for the two ways and adds a separate explanation of self-certification.
 */
export const income = {
  slides: {
    first: {
      title: 'Verify your income',
      description: 'Show agents and landlords what you have coming in, wherever it comes from.',
      guarantorDescription: 'Show the agent or landlord that you could cover the rent if you ever had to.',
      minutes: 'Takes about 5 minutes',
    },
    second: {
      title: 'Why does it matter?',
      description:
        'Agents and landlords compare your income with the rent to see whether a home is affordable for you. It’s usually one of the first things they ask about.',
      guarantorDescription:
        'As a guarantor, you agree to pay the rent if the renter can’t. Your income helps the agent or landlord see how much you could guarantee.',
      explanation: 'More than one income? Add each of them, so that your Leasecard shows the whole picture.',
      ...privacy,
      guarantorText: guarantorPrivacy,
    },
    third: {
      ...ways,
      title: 'How does it work?',
      description:
        'Tell us where your money comes from and how much you get. That could be a job, your own business, student finance, a pension, benefits or something else.',
      explanation: 'Between jobs, or not earning at the moment? You can tell us that you have no income.',
      text: 'Sign in with your bank through open banking, then confirm which payments are your income. We never see your bank password.',
      text2:
        'Send us payslips, statements or other proof. We’ll show you which documents suit your income, and our referencing team will review them.',
      learnMore2: 'Proof for each kind of income',
      selfCertification: 'What is self-certification?',
      selfCertificationText:
        'If your Leasecard is self-certified, it shows your income as you’ve given it. We review it once an agent or landlord asks for your reference.',
      learnMoreSelf: 'More about self-certification',
    },
  },
};

/**
 * The guarantor block repeats the keys title, description, subtitle, text, subtitle2 and text2, so
 * a screen can use either it or the slide around it in the same way; a key dropped from one side
 * breaks that. It has no explanation or learnMore of its own. On the third slide subtitle2 comes
 * after the spread and so replaces "Upload documents" with "Can’t connect your bank?", since
 * uploading is just one of the outcomes that text2 describes.
 */
export const rent = {
  btnText: 'Verify your Rent',
  slides: {
    first: {
      title: 'Show your rent history',
      description: 'You’ve been paying your rent. Here’s where you get to show it.',
      guarantorDescription: 'Tell us whether you rent or own your home, and show any rent you pay.',
      minutes: 'Takes about 3 minutes',
    },
    second: {
      title: 'Why does it matter?',
      description:
        'Agents and landlords like to see how you’ve managed rent before. A run of regular payments tells them more than any promise could.',
      explanation: 'This section is about rent you’ve already paid. It doesn’t report anything to credit agencies.',
      ...privacy,
      subtitle2: 'What if I haven’t been renting?',
      text2:
        'That’s fine. If you own your home, or haven’t rented in the UK in the last 12 months, just say so. There’s no rent to verify.',
      guarantor: {
        title: 'Why ask a guarantor?',
        description:
          'What you pay for your own home helps the agent or landlord understand how much you could guarantee for someone else.',
        subtitle: privacy.subtitle,
        text: guarantorPrivacy,
        subtitle2: 'What if I own my home?',
        text2: 'Just tell us that you’re a homeowner. If you don’t pay rent, there’s nothing to verify.',
      },
    },
    third: {
      ...ways,
      title: 'How does it work?',
      description: 'Tell us who you pay, how much and how often. Then show us the payments.',
      explanation: 'We look for at least 3 months of payments, so use the account your rent goes out of.',
      text: 'Sign in with your bank through open banking, pick your latest rent payment and confirm the ones that match. We never see your bank password.',
      subtitle2: 'Can’t connect your bank?',
      text2:
        'Let us know. You may be able to upload bank statements for our team to review instead, or your agent or landlord may ask you for other proof.',
      learnMore2: 'Other ways to show your rent',
    },
  },
};

/**
 * There is no wording for guarantors here. The second slide adds no second subtitle, so the
 * privacy answer is its one subsection. The third keeps all the shared names, and its two texts
 * divide the accounts between the ways: current and savings accounts can be connected, while ISAs
 * and other savings need statements.
 */
export const savings = {
  btnText: 'Verify your savings',
  slides: {
    first: {
      title: 'Add your savings',
      description: 'Have money put by that you’d use towards your rent? Add it to your Leasecard.',
      minutes: 'Takes about 3 minutes',
    },
    second: {
      title: 'Why add savings?',
      description:
        'Savings show that you have something to fall back on. They can help if your income varies, or if you’re studying or between jobs.',
      explanation: 'This section is optional. Add only the amount you’d be happy to put towards your rent.',
      ...privacy,
    },
    third: {
      ...ways,
      title: 'How does it work?',
      description: 'Name your savings, choose the type of account and enter an amount. Then show us that it’s there.',
      explanation: 'Your money stays where it is. We only look at the evidence.',
      text: 'For a current or savings account, sign in with your bank through open banking and use your month-end balances as proof.',
      text2:
        'For an ISA, other savings or an account you’d rather not connect, upload statements for our referencing team to review.',
      learnMore2: 'Which savings we accept',
    },
  },
};
