/**
 * Holds the wording for employer and landlord references, both of which follow the same three
 * slides: what the reference is, why it matters and how it works. What they have in common stands
 * in constants at the top and is spread or placed into each, so one edit changes both. The two
 * objects keep the same keys throughout, which lets the same code build slides from either; the
 * type at the end describes that shape.
 */
const emailed = {
  title: 'How does it work?',
  explanation: 'Let your referee know that our email is on its way, so that they can look out for it.',
  subtitle: 'What you’ll need',
};
/**
 * Stands among the other entries of both lists, so it is worded for an employer and a landlord
 * alike.
 */
const refereeDetails = 'Your referee’s name, email address and phone number';
/**
 * Two halves of one phrase: the comma at the end of the first leads into the second, as in "About
 * 3 minutes, plus their reply".
 */
const time = { minutes: 'About 3 minutes,', verification: 'plus their reply' };

export const employerReferences = {
  btnText: 'Get an Employment Reference',
  slides: {
    first: {
      title: 'Employer reference',
      description: 'Ask your employer to confirm your job and your pay.',
      guarantorDescription: 'Ask your employer to confirm the job and pay behind your guarantee.',
      ...time,
    },
    second: {
      title: 'Why does it matter?',
      description:
        'Your income shows what you’ve been paid so far. A reference tells agents and landlords about the job itself: your role, your salary and the kind of contract you’re on.',
      guarantorDescription:
        'A guarantee can last as long as the tenancy does. A reference shows the agent or landlord that there’s a job behind your income.',
      explanation: 'Starting a new job in the next 6 months? You can ask your new employer.',
      subtitle: 'Who should I ask?',
      text: 'A senior member of staff, or someone in your company’s HR team. Use their work email address if you can.',
    },
    third: {
      ...emailed,
      description:
        'Choose the job and tell us who to contact. We email them a short form, which they can fill in without an account. You can follow each step on your Leasecard.',
      list: [
        'The job, added to the income section of your Leasecard',
        'Your start date, annual salary and type of contract',
        refereeDetails,
        'Your referee’s job title',
      ],
    },
  },
};

/**
 * Matches the employer's texts key for key, including both guarantor descriptions. The lists may
 * differ in length, three entries here and four there, because both are plain arrays of strings.
 */
export const landlordReferences = {
  btnText: 'Get a Landlord Reference',
  slides: {
    first: {
      title: 'Landlord reference',
      description: 'Let a landlord who knows you tell the next one how your tenancy went.',
      guarantorDescription: 'If you’ve been renting, ask your landlord to say how your own tenancy has gone.',
      ...time,
    },
    second: {
      title: 'Why does it matter?',
      description:
        'A new landlord hasn’t met you yet, so it helps to hear from one who has. We ask about your rent and tenancy dates, any arrears or damage, and whether they’d recommend you.',
      guarantorDescription:
        'How you’ve kept up with your own rent helps the agent or landlord decide on your guarantee. We ask about your tenancy, any arrears or damage, and whether your landlord would recommend you.',
      explanation: 'Your referee can be your current landlord or a previous one.',
      subtitle: 'What if I haven’t been renting?',
      text: 'If you haven’t rented in the last 12 months, just tell us at the first question. There’s nothing more to do in this section.',
    },
    third: {
      ...emailed,
      description:
        'Pick the address and tell us who to contact. We email them a short form, which they can fill in without an account. You can follow each step on your Leasecard.',
      list: ['The address you rented', 'How much the rent was, and how often you paid it', refereeDetails],
    },
  },
};

/**
 * Derived from the employer's texts, so a key added there becomes required wherever this type is
 * asked for, and the landlord's texts must then gain it as well. The strings are typed as string
 * and not as their exact wording, which is why other texts fit.
 */
export type ReferenceTexts = typeof employerReferences;
