/**
 * Holds the wording of the address list, its cards and its dialogs. Some entries are alternatives:
 * `title` or `accountTitle` by path, and `current` or `addresses` by whether there are rows.
 */
export const addressSelect = {
  title: '3+ years of addresses',
  accountTitle: 'Address history',
  back: 'Your details',
  message:
    'Please make sure that at least one of these addresses is used for your bank, phone, utility bills or electoral register.',
  listTitle: 'Address history',
  addresses: 'Addresses',
  current: 'Current Address',
  previous: 'Previous Addresses',
  empty: "You haven't added any yet",
  since: 'Since',
  options: 'Address options',
  moreNeeded: 'More address history needed',
  rulesFailed: 'We couldn’t load what the credit check needs to know about your addresses.',
};
