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
    coverForAll: 'Cover for all your important stuff,\nat home and on the go.',
  },
  RENT_VERIFICATION: {
    ...reminder,
    weHaveGot: 'Once you’re all moved in…',
    contentInsurance: 'Change your address in one go',
    coverForAll: 'Our address changer will tell all those important people you’re moving so you dont have to.',
  },
  CREDIT_CHECK: {
    ...reminder,
    weHaveGot: 'Once you’re all moved in…',
    contentInsurance: 'Build your credit while you rent',
    coverForAll: 'With Rent Tracking, we’ll give your credit score a boost every time you pay rent on time.',
  },
};
