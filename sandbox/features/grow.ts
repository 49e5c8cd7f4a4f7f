/*
 * Supplies the content of the credit-score screens: a quiz page and a settings object with tiles,
 * blog entries and flags. The texts are fixed and no renter state is read; the image and link
 * values come from the `picture` and `url` helpers that the caller passes in. The quiz tile in the
 * settings links to the page that this module also registers.
 */
import type { Settings } from '../api.ts';
import type { Pages } from '../page.ts';
import { quiz } from '../pages/grow.ts';

/**
 * The tile's `quizLink` below ends in the same name, `credit-quiz`, so the two have to change
 * together.
 */
export const pages: Pages = { 'GET credit-quiz': quiz };

/**
 * The wide variants follow a naming rule: `imageGrow: 'grow-start'` becomes `imageGrow` with the
 * picture `grow-start` and `imageGrowWeb` with the picture `grow-start-wide`. A new entry
 * therefore needs both pictures. In the blog list, `type` falls back to 'WEB' when an entry leaves
 * it out, and `page` becomes the last part of a partner link.
 */
export const settings: Settings = ({ picture, url }) => {
  /** Adds a wide variant of each picture, for browsers. */
  const withWideVariants = (pictures: Record<string, string>) =>
    Object.fromEntries(
      Object.entries(pictures).flatMap(([name, file]) => [
        [name, picture(file)],
        [`${name}Web`, picture(`${file}-wide`)],
      ]),
    );

  return {
    home_page_tile: {
      dovrelGrowMoving: {
        badge: 'Dovrel Grow',
        title: 'Make your rent count',
        text: 'Paying your rent on time can lift your credit score.',
        tap: 'Tap to start.',
        image: picture('partner/dovrel-grow-women'),
        onPress: '/home/dovrel-grow',
      },
      dovrelGrowMoved: {
        title: 'Make your rent count',
        text: 'Let every rent payment build your credit score.',
        buttonTxt: 'Get started',
        ...withWideVariants({
          imageGrow: 'grow-start',
          imageError: 'grow-bank',
          imageKestrumCredit: 'grow-credit',
          imageRent: 'grow-rent',
          imageCredit: 'grow-score',
          imageComplete: 'grow-complete',
        }),
      },
    },
    dovrel_grow_education_slider: true,
    resolve_missing_payment_timeout: 10,
    score_simulator_banner: {},
    monthly_round_up: { show: true },
    dovrel_grow_blog: {
      show: true,
      title: 'Good to know',
      blogList: [
        { title: 'What a credit score is made of', image: 'grow-blog-scores', page: 'credit-scores' },
        { title: 'Watch: how Rent Tracking works', image: 'grow-video', page: 'rent-video', type: 'VIDEO' },
        { title: 'Five ways to spend less on energy', image: 'grow-blog-energy', page: 'energy' },
        { title: 'Getting your whole deposit back', image: 'grow-blog-deposits', page: 'deposits' },
      ].map(({ title, image, page, type = 'WEB' }) => ({
        title,
        image: picture(image),
        link: url(`/sandbox/partner/${page}`),
        type,
      })),
    },
    pillar_tile: {
      show: true,
      img: picture('grow-partner-card'),
      title: 'A credit card for better scores',
      content: 'Small purchases, paid back on time, show lenders that they can rely on you.',
      btnTxt: 'See if I’m eligible',
      upgradeTitle: 'Comes with Premium',
      upgradeBtnTxt: 'See Premium',
    },
    credit_quiz_tile: {
      show: true,
      img: picture('grow-quiz'),
      title: 'How much do you know about credit?',
      content: 'Six questions, two minutes, no marks.',
      btnTxt: 'Take the quiz',
      quizLink: url('/sandbox/credit-quiz'),
    },
  };
};
