// Apart from ./texts, so that the features that show these cards don't download the texts of the checkout.

export const subscriptionCard = {
  yourSubscription: 'Subscription',
  subscriptionName: {
    STD: 'DovrelGrow - Standard',
    PLUS: 'DovrelGrow - Plus',
    PREM: 'DovrelGrow - Premium',
  } as Record<string, string | undefined>,
  yourRentIsReported: 'Reporting to',
  dataIsProvidedBy: 'Data is provided by',
  settings: 'Account settings',
};

export const upgradeCard = {
  unlockMoreTools: 'Unlock more tools to maximise your credit score with ',
  premiumTxt: 'Premium',
  upgrade: 'Upgrade',
};

export const durationSwitch = { MONTHLY: 'MONTHLY', YEARLY: 'YEARLY', payYearly: 'Pay yearly' };
