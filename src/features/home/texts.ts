/** The titles of the main tabs. */
export const tabPages = {
  home: { pageTitle: 'Dashboard' },
  myPassport: { pageTitle: 'Leasecard' },
  dovrelGrow: { pageTitle: 'DovrelGrow' },
  services: { pageTitle: 'Your Offers' },
};

/** What a tab says whose feature is on its way, by its address. */
export const comingTabs = {
  '/home/my-passport': {
    title: 'Ready to rent',
    text: 'Your income, rent and references will stand here, ready to share with letting agents.',
  },
  '/home/dovrel-grow': {
    title: 'Build credit with your rent',
    text: 'Your plan, the rent we report for you and your credit score will stand here.',
  },
  '/home/services': {
    title: 'Offers for your home',
    text: 'Broadband, insurance and other deals for renters will stand here.',
  },
};
