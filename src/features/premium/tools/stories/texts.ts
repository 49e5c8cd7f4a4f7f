/**
 * Holds the wording of two tutorials and of the walkthrough of the plans, grouped by slide. Some
 * strings are fragments meant to be joined to others, so a space at the end or a comma at the
 * start is part of the text. In the walkthrough, the keys of the plans and the order of the points
 * carry meaning for the code that reads them.
 */
const letsDiveIn = 'Let’s dive in.';
/**
 * Shared by both tutorials, so a change here shows in each.
 */
const whatAreTheScores = 'What are the scores?';

/**
 * `scores.body` starts with a comma because it reads on from `scores.lead`, and `trackYourRent`
 * ends with a space to leave room for the word after it. Trimming them would break the sentences.
 */
export const creditTutorial = {
  intro: {
    title: 'Your credit score',
    body: 'Take a minute to learn what a credit score is, and why it matters.',
    letsDiveIn,
  },
  credit: {
    title: 'What is credit?',
    body: 'Credit is borrowing money, goods or services now and paying for them later.',
    note: 'Lenders give credit on trust. To decide how far they can trust you to repay, they look at how you have handled your payments so far.',
  },
  uses: {
    title: 'Why do I need it?',
    body: 'Credit lets you have the big things in life now, and pay for them over time.',
    car: 'To buy a car or a home',
    loan: 'To get loans and credit cards',
    property: 'To rent a property',
    insurance: 'For good rates on insurance',
    utility: 'Setting up your utility bills ',
  },
  scores: {
    title: whatAreTheScores,
    lead: "There's no such thing as a universal credit score",
    body: ', as each credit reference agency has its own scale. We use Equifax’s.',
    topBand: '810 +',
  },
  tips: {
    title: 'Ok, so how do I get it?',
    body: 'A good history is built from small habits. Here is where to start.',
    trackYourRent: 'Track your rent for ',
    free: 'FREE',
    rent: 'Each rent payment that you make on time can give your score a small boost.',
    setupNow: 'Setup now',
    list: [
      {
        title: 'Register to vote',
        text: 'Lenders use the electoral roll to confirm who you are. It is harder to build credit without being on it.',
      },
      {
        title: 'Never miss or be late on bills',
        text: 'A late payment can stay on your report for six years. A direct debit pays on time for you.',
      },
      {
        title: 'Make sure your name is on the bills too',
        text: 'Only bills in your own name can count towards your score when they are paid on time.',
      },
    ],
  },
};

/**
 * `tips.body` speaks of four habits, so it has to change along with the number of entries in
 * `tips.list`.
 */
export const financeTutorial = {
  intro: {
    title: 'Your finance score',
    body: 'It indicates the state of your day-to-day finances. We combine it with your credit score to give you better offers and insights.',
    letsDiveIn,
  },
  source: {
    title: 'What is it?',
    body: 'We use your current account transactions, both income and outgoings, to judge how likely you are to pay credit back.',
    note: 'Together with your credit score, it gives a fuller picture of your creditworthiness.',
  },
  scores: {
    title: whatAreTheScores,
    body: 'We built Premium with Equifax, and use their financial scores.',
  },
  tips: {
    title: 'How do I improve?',
    body: 'Steady habits count for more than a high income. These four help the most.',
    list: [
      {
        title: 'Spend less than you earn',
        text: 'Cutting back can be hard, but even small cuts add up to savings.',
      },
      { title: 'Set budgets', text: 'Set budgets so you don’t overspend each month.' },
      {
        title: 'Pay off credit card or overdraft debt',
        text: 'Debt holds your finances back, and costs you interest for as long as you carry it.',
      },
      {
        title: 'Have a savings plan',
        text: 'If you can, set aside 5 to 10% of your salary each time you are paid.',
      },
    ],
  },
};

/**
 * `PlanSlide` ticks the first 6, 4 or 3 of `points` for PREM, PLUS and STD, so moving or inserting
 * a line changes what a plan claims to include. The points also serve as React keys and must
 * differ from one another. `brand` ends with a space because the plan's name is put straight after
 * it. The keys of `plans` are the codes by which `PlanSlide` and `offerOf` look a plan up.
 */
export const walkthrough = {
  title: 'Boost your credit score & financial health with some of our great tools',
  getStarted: 'Get started',
  brand: 'Dovrel ',
  freeTrial: '30 DAY FREE TRIAL',
  freeForever: 'FREE FOREVER',
  included: 'Included',
  notIncluded: 'Not included',
  plansFailed: 'We couldn’t load the plans.',
  points: [
    'Maximise your credit score with Rent Tracking',
    'Utilise affordability and budgeting tools',
    'Connect with credit reference bureau Experian',
    'Connect with Equifax and TransUnion as well',
    'Access to full credit insights and score simulator',
    'Leverage our Financial Health Indicator feature',
  ],
  plans: {
    PREM: {
      name: 'Premium',
      content: 'Get detailed insights on how to improve your credit score and financial health',
    },
    PLUS: { name: 'Plus', content: 'Improve your overall credit score and history with Dovrel Plus' },
    STD: { name: 'Standard', content: 'Improve your credit history with Dovrel standard' },
  },
  // Takes a price that is already formatted, currency sign included: 'Premium' and '£7.99' give
  // 'Go Premium from £7.99 /pm'. The walkthrough's test spells these labels out, so it has to
  // follow a change of wording.
  goPaid: (plan: string, price: string) => `Go ${plan} from ${price} /pm`,
  goFree: 'Get started for free!',
};
