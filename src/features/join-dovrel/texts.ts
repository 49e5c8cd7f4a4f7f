export const joinDovrel = {
  hi: 'Hi',
  title: 'why did you join Dovrel?',
  text: 'Select one of the following',
  loadingTitle: 'We’re updating your profile',
  loadingText: 'This may take a few seconds.',
  /** What a card is called while remote configuration has no words for it. */
  names: { leasecard: 'Moving Home', hearthwell: 'Build Credit', guarantor: 'Guarantor', other: 'Other' },
};
