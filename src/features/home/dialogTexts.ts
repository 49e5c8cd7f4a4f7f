/* Texts of the dialogs over the main tabs. */

/** After an agent's request was put off. */
export const successDeclined = 'You can manage your connections in the Leasecard at any time.';

export const offersDialog = { title: 'Our offers for movers', linkText: 'Explore all of our offers' };

/** The dialog that reminds of products, and what it says of each. */
export const reminderDialog = {
  yourReminderAbout: 'Your reminder about',
  showMe: 'Show me',
  reminderOverlay: {
    CONTENTS_INSURANCE: {
      title: 'Contents Insurance',
      desc: 'Protect your belongings against theft and damage, from a few pounds a month.',
    },
    ADDRESS_CHANGER: {
      title: 'Address changer',
      desc: 'Tell everyone who needs to know that you have moved, in one go.',
    },
    RENT_TRACKING: {
      title: 'Rent Tracking',
      desc: 'Every rent payment you make on time can build your credit score.',
    },
  },
};

/** The outcomes of a partner's offer code, by response. */
export const partnerTxt = {
  helpText: 'Help Text',
  POPUP_TXT: {
    code_not_found: {
      title: 'Incorrect code',
      subTitle: 'This is an incorrect code. If you need further assistance please contact our help team ',
      btnTxt: 'Close',
    },
    code_already_redeemed: {
      title: 'Code already redeemed',
      subTitle:
        'This unique offer code has already been used. If you need further assistance please contact our help team. ',
      btnTxt: 'Close',
    },
    embed_subscription_found: {
      title: 'Offer active',
      subTitle: 'You have redeemed your offer, Dovrel Grow is active.',
      btnTxt: 'Go to Dovrel Grow',
    },
    subscription_found: {
      title: 'Active subscription',
      subTitle:
        'You already have an active subscription. Please contact our help team if you would like to switch your subscription. ',
      btnTxt: 'Close',
    },
    subscription_activated: {
      title: 'Offer active',
      subTitle: 'You have redeemed your offer, Dovrel Grow is active.',
      btnTxt: 'Go to Dovrel Grow',
    },
  },
};

const oneWeek = 'Open banking access has to be renewed every 90 days, and yours is about to run out.';
const oneMonth = 'Without your bank we can’t find your rent payment, and you’d lose a month of rent tracking.';

/** The bank expiry warnings, by stage. */
export const bankWarnings = {
  gotLeasecard: 'Got a Leasecard?',
  usingRentTracking: 'Using Rent Tracking?',
  WARNING_7: {
    titleBold: 'Uh-oh,',
    titleRegular: 'your bank will disconnect in',
    header: ' one week.',
    desc: oneWeek,
    subDescLC: 'This will no longer be valid.',
    subDescRT: oneMonth,
  },
  WARNING_1: {
    titleBold: 'Ahem…',
    titleRegular: 'Your bank will disconnect',
    header: ' tomorrow!',
    desc: oneWeek,
    subDescLC: 'This will no longer be valid.',
    subDescRT: oneMonth,
  },
  EXPIRED: {
    titleBold: 'Oh no,',
    titleRegular: 'Your bank has disconnected!',
    header: '',
    desc: 'Open banking access has to be renewed every 90 days, and yours has run out.',
    subDescLC: 'This is not valid, until you reconnect your bank.',
    subDescRT: 'Reconnect your bank so that you don’t lose a month of rent tracking.',
  },
};
