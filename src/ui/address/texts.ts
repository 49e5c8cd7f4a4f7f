import { counted } from '@/core/formatters';

export const addressSearch = {
  title: 'Search for your address',
  placeholder: 'Type your UK postcode here',
  found: (count: number) => `${counted(count, 'address', 'addresses')} found`,
  noResults: {
    startTyping: 'Start typing your UK Postcode to see your results',
    noResults: 'No Results',
    typeFull: 'Type at least 6 letters of your postcode to see the results',
    notFound: 'Trouble locating your postcode? \nTry adding a space in between first and second part of the postcode',
    enterNotUKAddress: 'Need to enter an address outside of the UK?',
    manuallyButton: 'Enter Address Manually',
  },
};

export const addressDetails = {
  formTitle: 'Address Details',
  formSubTitle: '* Required Fields',
  leftText: 'Search  address',
  whenDidYouMoveTitle: 'When did you move into this address?',
  townPlaceholder: 'Your town or city',
  isRequired: 'is required.',
};

export const addressFields = {
  labels: {
    flat: 'Flat number',
    houseNumber: 'House number',
    houseName: 'House name',
    street: 'Street',
    county: 'County',
    town: 'Town / City',
    countryCode: 'Country',
    postCode: 'Postcode',
  },
  placeholders: {
    flat: 'Your flat number',
    houseNumber: 'Your house number',
    houseName: 'Your house name',
    street: 'Your street',
    county: 'Your county',
    town: 'Your town / city',
    postCode: 'Your postcode',
  },
};

export const postcodeSearch = {
  label: 'Search for your postcode',
  placeholder: 'Start typing to see your results',
  enterManually: 'Enter address manually',
  searchInstead: 'Search by postcode instead',
};

export const addressChoice = {
  current: 'Current Address',
  previous: 'Previous Address',
  untilNow: (start: string) => `${start} - Present`,
  since: (start: string) => `Since ${start}`,
  options: (address: string) => `Options for ${address}`,
};

export const addressRemoval = {
  deleteTitle: 'Are you sure you want to delete this address?',
  deleteText: '3 or more years of address history will give you a more accurate (and usually higher) credit indicator.',
  deleteButton: 'Yes, Delete it',
  dismissTitle: 'Are you sure you want to dismiss addition of this address?',
  dismissButton: 'Yes, Dismiss it',
};
