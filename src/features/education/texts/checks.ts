/*
 * Holds the wording for the credit check, the identity check and the Right to Rent check. The
 * credit check is grouped by slide, while the other two are flat lists of pieces for a page.
 * Sentences with a link are split into the part before it, the link and the part after it, and the
 * spaces and punctuation at those joins belong to the strings. The privacy answer and two headings
 * are shared, so an edit to one of them shows in several places.
 */
import { privacy } from './common';

/**
 * The last entry of list ends with a colon and leads into secondList, so it has to stay last, and
 * the two lists have to be shown in this order. The fourth slide gives the shared privacy answer
 * under other names: its subtitle becomes the title and its text the description.
 */
export const creditCheck = {
  btnText: 'Start Credit Check',
  slides: {
    first: {
      title: 'Your credit check',
      description: 'Add your credit indicator to your Leasecard, and see it before you apply for a home.',
      guarantorDescription: 'Agents and landlords check a guarantor’s credit history, just as they do a renter’s.',
      minutes: 'About 5 minutes',
    },
    second: {
      title: 'Why does it matter?',
      description:
        'Your credit indicator gives agents and landlords an idea of how you’ve managed money and borrowing in the past.',
      explanation: 'It’s one part of the picture. They’ll look at the rest of your Leasecard too.',
      subtitle: 'What you’ll need',
      list: [
        'Your full name and date of birth',
        'At least 6 months of living in the UK',
        'Your addresses for the last 3 years, including:',
      ],
      secondList: ['The postcode of each UK home', 'When you moved in', 'Any homes abroad'],
    },
    third: {
      title: 'How does it work?',
      description:
        'You confirm your details and addresses, and we ask Experian to find your credit profile. If they can’t, we’ll tell you what you can do next.',
      explanation: 'Running the check won’t affect your credit indicator.',
    },
    fourth: { title: privacy.subtitle, description: privacy.text, learnMore: privacy.learnMore },
  },
};

/**
 * This heading and the next are used by both the identity check and the Right to Rent check.
 */
const whatINeedTitle = 'What you’ll need';
const whatPhotoIdTitle = 'Which photo ID can I use?';

/**
 * The part after the link begins with a full stop, which closes the sentence: "See the documents
 * we can verify. If you don’t have a photo ID, …". A space added before it would show.
 */
export const identityVerification = {
  title: 'Verify your identity',
  subtitle: 'Show agents and landlords that you’re you, with a photo ID and your camera.',
  whatINeedTitle,
  whatINeedItems: [
    'Your photo ID: the original, and still in date',
    'A phone or computer with a camera',
    'A well-lit spot, so that the photos come out clearly',
  ],
  whatPhotoIdTitle,
  whatPhotoIdItems: ['Passport', 'Driving licence', 'National ID card', 'Residence permit'],
  whatPhotoIdTextThirdPartOne: 'Not sure about yours? See ',
  whatPhotoIdTextThirdLink: 'the documents we can verify',
  whatPhotoIdTextThirdPartTwo:
    '. If you don’t have a photo ID, you can tell your agent why, and how you could prove who you are in person.',
  startButtonText: 'Start Identity Check',
};

/**
 * The title doubles as a term within the intro, between subtitleFirstPart and subtitleSecondPart,
 * so a new title has to fit that sentence too. Those two parts have no space at the join, and
 * neither do noPhotoIdTextFirst and noPhotoIdTextSecond; the screen adds it. The pieces around the
 * share code link and the one before the questions and answers link bring their own.
 */
export const rightToRent = {
  title: 'Right to Rent',
  subtitleFirstPart: 'Before letting a home in England, agents and landlords must check your',
  subtitleSecondPart: 'status. Prove it here, then choose who sees the result.',
  whatINeedTitle,
  whatINeedItems: [
    'A photo ID, a Home Office share code or other documents that show your status',
    'A phone or computer with a camera, to take photos of your ID',
  ],
  whatINeedParagraph: 'Already verified a photo ID with us? You may be able to use that check again.',
  whatPhotoIdTitle,
  whatPhotoIdItemsFirst: ['UK or Irish passport'],
  messageFirst: 'We can only scan a passport that’s in date. If yours has expired, you can give us other evidence.',
  whatPhotoIdItemsSecond: ['UK driving licence'],
  messageSecond: 'A driving licence alone doesn’t prove your Right to Rent, so we’ll ask for another document too.',
  whatPhotoIdTextThirdPartOne: 'If you have a UK residence card or permit, ',
  whatPhotoIdTextThirdLink: 'get a share code',
  whatPhotoIdTextThirdPartTwo: ' and enter that instead.',
  noPhotoIdTitle: 'No UK or Irish photo ID?',
  noPhotoIdMessageFirst: 'There are other ways to prove your Right to Rent.',
  noPhotoIdText:
    'We’ll ask a question or two to find the one that suits you: a share code, or documents for our referencing team to review.',
  noPhotoIdTextFirst: 'If you’ve applied for a UK visa or the EU Settlement Scheme, see',
  noPhotoIdTextLing: 'how to generate your share code',
  noPhotoIdTextSecond: 'before you start.',
  noPhotoIdMessageSecondPartOne: 'Still unsure? Read our ',
  noPhotoIdMessageSecondPartTwo: 'Right to Rent questions and answers',
  startButtonText: 'Start Right To Rent Check',
};
