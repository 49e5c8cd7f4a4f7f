import type { BudgetSuggestion } from '@/state/budgetTracker';

type Tip = [heading: string, short: string, more?: { longDescription: string } | { link: string }];

const offer = (key: string) => ({ link: `/services/common-service/${key}` });

const tips: Record<string, Tip[]> = {
  HOUSEHOLD_BILLS: [
    ['Compare energy tariffs', 'If the bill is in your name, you can choose the supplier.', offer('fernhill-energy')],
    [
      'Check your council tax',
      'Living alone takes a quarter off the bill.',
      {
        longDescription:
          'If you are the only adult in your home, ask your council for the single person discount. Full-time students aren’t counted.',
      },
    ],
    ['Wash at 30 degrees', 'Most of a washing machine’s energy goes into heating the water.'],
  ],
  TRANSPORT: [
    [
      'Book trains ahead',
      'Advance tickets are often half the price.',
      {
        longDescription:
          'Advance tickets go on sale about twelve weeks before the day. A railcard takes another third off.',
      },
    ],
    ['Walk the last stop', 'Getting off one zone earlier can lower every fare.'],
  ],
  INSURANCE: [
    ['Don’t just renew', 'Get a fresh quote three weeks before your cover ends.', offer('nestwell-contents')],
    ['Pay yearly if you can', 'Monthly payments usually include interest.'],
  ],
  SUBSCRIPTIONS: [
    [
      'One at a time',
      'Keep one streaming service, and swap when you have seen it all.',
      {
        longDescription:
          'Most services can be paused and keep your lists. Set a reminder for the day before the next payment.',
      },
    ],
    ['Look for forgotten trials', 'Go through last month’s payments and cancel what you didn’t use.'],
  ],
  GROCERIES: [
    [
      'Plan the week’s meals',
      'A list keeps the extras out of the basket.',
      {
        longDescription:
          'Look in the cupboards first, plan five dinners around what is there, and keep two evenings for leftovers.',
      },
    ],
    ['Try the own brand', 'Swap one product a week, and keep those where you can’t tell the difference.'],
    ['Shop in the evening', 'Fresh food is reduced in the last hours of the day, and most of it freezes.'],
  ],
};

export const tipsFor = (category: string): BudgetSuggestion[] =>
  (tips[category] ?? []).map(([heading, shortDescription, more], index) => ({
    id: `${category}-${index}`,
    heading,
    shortDescription,
    longDescription: null,
    link: null,
    ...more,
  }));
