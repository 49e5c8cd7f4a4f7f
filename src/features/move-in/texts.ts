/**
 * Holds the wording of the move-in screens and dialogs as plain nested objects. The strings are
 * for display only, but the keys of `moveInTenancyDetails.bills` also serve as data in
 * `tenancy.ts`.
 */
export const moveInDateDetails = {
  title: 'We just need your move in details',
  message: 'In order to get you set up we need to know your tenancy start date and new address.',
  phone: { label: 'Phone number', placeholder: 'Add your phone' },
  date: { label: 'Tenancy start date', placeholder: 'DD / MM / YYYY' },
  tenancy: { label: 'Tenancy details', placeholder: 'Select details' },
  billsIncluded: 'Bills included, Shared…',
  billsNotIncluded: 'Bills not included, Shared…',
  address: { title: 'Move in address', description: 'Add the address you will move to' },
  calendar: { title: 'Please tell us your tenancy start date', backText: 'Your details' },
  consent:
    'By continuing you give us permission to share this information plus your name, email address, and mobile number with Just Move In so that they can contact you and provide you with the DovrelMove service',
  continueToNextStep: 'Continue to next step',
  reminder: {
    title: 'Don’t know your move in details yet?',
    link: 'Receive a reminder once that’s been sorted',
    thanks: 'Thank you for your interest!',
    checkIn: 'We’ll check in with you again in a couple week’s time',
  },
  complete: {
    title: 'Great! You’re on your way to a smoother move',
    nextUp: 'Next up: ',
    next: 'confirm your preferences and book a follow up before your move date',
  },
};

/**
 * `BILLS` and its type are derived from the keys of `bills`, and each key becomes a property of
 * the record that is sent. Renaming a key therefore changes the request, and an answer saved under
 * the old key no longer counts; rewording a label changes only the screen. `notSure` is treated
 * like the other bills, so it too is sent as true or false.
 */
export const moveInTenancyDetails = {
  title: 'Tenancy details',
  billsIncluded: 'Are any of your bills included in the rent?',
  whichBills: 'Select which bills are included in the rent',
  sharedHousehold: 'Are you moving into a shared household?',
  leadTenant: 'Will you be the lead tenant?',
  bills: {
    electricity: 'Electricity',
    gas: 'Gas',
    water: 'Water',
    tvLicence: 'TV licence',
    broadband: 'Broadband',
    notSure: 'Not sure',
  },
};

/**
 * Both outcomes have the same shape, so one layout can show either. A key added to one needs its
 * counterpart in the other.
 */
export const moveInDialog = {
  alreadyMovedIn: {
    title: 'Great! Thanks for confirming, we’ve updated your rental status',
    subtitle: 'Now that’s out of the way, find out how you can boost your credit score…',
    card: { title: 'Financial health', text: 'Explore our great features such as Rent Tracking' },
  },
  notMovedIn: {
    title: "No worries! Let us know once you've moved in so we can update your profile",
    subtitle: 'In the meantime, why not check out some of our fantastic offers?',
    card: { title: 'For your move', text: 'Let us help you take the stress out of moving' },
  },
};
