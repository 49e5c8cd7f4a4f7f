export const helpCentre = {
  needHelp: 'Need Help?',
  forAnswers: 'For answers to common questions',
  visitFAGs: 'Visit our FAQs',
  contactSupport: 'Contact Support',
  needToContact: 'Need to contact our support team?',
  liveChat: 'Live Chat',
  email: 'Email',
  phone: 'Phone',
  openHours: 'Support Opening Hours',
  hours: [
    'Monday: 9am - 6pm',
    'Tuesday: 9am - 6pm',
    'Wednesday: 9am - 6pm',
    'Thursday: 9:30am - 6pm',
    'Friday: 9am - 6pm',
    'Saturday: 9am - 12pm (midday)',
    'Sunday: Closed',
    'Bank holidays: Closed',
  ],
};

const whatToDo = {
  title: 'What do I have to do?',
  text: 'Choose your bank, sign in with it and agree to share your account. Then come back to Dovrel and pick the payments that show your income or your rent.',
};

const whatItIs = {
  title: 'What is Open Banking?',
  text: 'Open Banking is a regulated way to let an app read your account details and transactions, with your permission. Plaid provides the connection between your bank and Dovrel.',
};

export const openBankingHelp = {
  title: 'Private and secure',
  subTitle: 'We are commited to keeping your data secure',
  accordions: [
    {
      title: 'Why should I connect a bank?',
      text: 'Your transactions prove your income, rent and savings without any paperwork. They also let us see your rent each month, if you choose to have it reported to the credit agencies.',
    },
    whatToDo,
    whatItIs,
    {
      title: 'How is my data kept safe?',
      text: 'You sign in with your bank, so Dovrel never sees your banking password. The connection is read-only: nobody can use it to move your money.\n\nThe permission runs out unless you renew it. You can review or remove a bank under Connected bank settings in your account.',
    },
  ],
};

export const connectBankHelp = {
  title: 'Why connect a bank?',
  textBlocks: [
    {
      title: 'Why is it faster?',
      text: [
        'With a connected bank we can verify your income and rent from your transactions, usually within minutes.',
        'You can upload documents instead, but our team has to check those by hand, which takes longer.',
      ],
    },
    { ...whatToDo, text: [whatToDo.text] },
    {
      title: 'What if I use more than one bank?',
      text: [
        'If you are paid into one bank and pay your rent from another, connect both. You choose which to use for each.',
      ],
    },
    { ...whatItIs, text: [whatItIs.text] },
  ],
  bankCard: { title: 'Open Banking', btnTextAccount: 'Connect bank account' },
};
