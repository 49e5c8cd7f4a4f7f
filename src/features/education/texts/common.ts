/** The answer that most walkthroughs give about who sees a section. */
export const privacy = {
  subtitle: 'Who can see it?',
  text: 'The agents and landlords you share your Leasecard with, and our referencing team when they review it.',
  learnMore: 'Read our privacy policy',
};

export const guarantorPrivacy =
  'The agent or landlord handling the tenancy you’re guaranteeing, and our referencing team when they review it.';
