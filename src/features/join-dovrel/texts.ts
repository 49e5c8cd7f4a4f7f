export const joinDovrel = {
  hi: 'Hi',
  title: 'why did you join Dovrel?',
  documentTitle: 'Why did you join Dovrel?',
  text: 'Select one of the following',
  loadingTitle: 'We’re updating your profile',
  loadingText: 'This may take a few seconds.',
  /** Fallback titles for cards missing from remote config. */
  names: { leasecard: 'Moving Home', hearthwell: 'Build Credit', guarantor: 'Guarantor', other: 'Other' },
};
