/* Texts of the reminder offers and of the prompt for push notifications. */

export const enablePushNotifications = {
  title: 'Get notified to stay up to date',
  text: 'Then we can let you know as soon as you need to do something to complete your Leasecard',
  letUsRemind: 'Let us remind you',
  turnOnNotification: 'Turn on notifications so we can remind you of this product.',
  btnText: 'Turn on notifications',
};

const reminder = {
  remindMeLater: 'Remind Me Later*',
  youWillBe: '* You will be opted-in to our marketing emails.',
};

/** The card that offers a reminder, by the page on which it stands. An offer can bring its own first three lines. */
export const remindMeLaterOffers = {
  INCOME_VERIFICATION: {
    ...reminder,
    weHaveGot: 'We’ve got this offer for you…',
    contentInsurance: '£20 off Contents Insurance',
    coverForAll: 'Cover for your belongings, even in a shared home.\nChange it or cancel whenever you like.',
  },
  RENT_VERIFICATION: {
    ...reminder,
    weHaveGot: 'Once you’re all moved in…',
    contentInsurance: 'Change your address in one go',
    coverForAll: 'Tell your bank, your energy supplier and everyone else your new address, all at once.',
  },
  CREDIT_CHECK: {
    ...reminder,
    weHaveGot: 'Once you’re all moved in…',
    contentInsurance: 'Build your credit while you rent',
    coverForAll: 'Paying your rent on time can count towards your credit score.',
  },
};
