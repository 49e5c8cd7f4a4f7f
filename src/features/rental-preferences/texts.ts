export const rentalPreferences = {
  title: 'Rental Profile',
  text: 'Please provide your rental move in details or preferences',
  smokeTitle: 'Do you want to be able to smoke inside?',
  petsTitle: 'Do you have any pets?',
  petsDescription: 'Describe your pets (e.g. 1 cat, 2 dogs)',
  childrenTitle: 'Do you have any children (under age of 14)',
  howManyTitle: 'How many children?',
  bedroomsTitle: 'How many bedrooms do you need?',
  furnishedTitle: 'Do you need your home to be furnished?',
  furnished: { furnished: 'Yes', unfurnished: 'No', dontMind: "Don't mind" },
  accessibilityTitle: 'Do you have any accessibility requirements?',
  textAreaLabel: 'Accessibility requirements',
};

export const moving = {
  moveInDateLabel: 'Do you know your move in date yet?',
  whenMoveInDate: 'When is your move in date?',
  datePlaceholder: 'DD / MM / YYYY',
  moveInAddressLabel: 'Do you know your move in address yet?',
  whatAddress: 'What is your move in address?',
  addressPlaceholder: 'Search for your address',
  billsLabel: 'Are any of your bills included in the rent?',
  billsSelectLabel: 'Select which bills are included in the rent',
  bills: {
    electricity: 'Electricity',
    gas: 'Gas',
    water: 'Water',
    tvLicence: 'TV licence',
    broadband: 'Broadband',
    notSure: 'Not sure',
  },
  sharedHousehold: 'Are you moving into a shared household?',
  leadTenant: 'Will you be the lead tenant?',
};

export const calendarDialog = {
  backText: 'Move in details',
  title: 'Please tell us your move in date',
  btnText: 'Continue',
};
