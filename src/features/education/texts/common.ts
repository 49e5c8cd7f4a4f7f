/** The answer that most walkthroughs give about who sees a section. */
export const privacy = {
  subtitle: 'Who can see it?',
  text: 'Anyone you share your Leasecard with, such as an agent or landlord. Our referencing team can also see it, to review it.',
  learnMore: 'Read our privacy policy',
};

export const guarantorPrivacy =
  'Anyone you share your Leasecard with, such as the agent for the tenancy you’re guaranteeing. Our referencing team can also see it, to review it.';
