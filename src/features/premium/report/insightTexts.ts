/**
 * Holds the wording of the credit insights, keyed by characteristic code and then by letter.
 * `groupInsights` looks up a code, takes the title and body for its letter and adds the shared
 * description; a code or letter without an entry gives no row. Wording that several codes share is
 * built once, by spreading a constant or calling a function with the address. The `REDIRECTION`
 * strings do two jobs: they end the description as its link text, and they are the keys of
 * `tabsByLink`, where two of them lead to the same personal tab.
 */
export const REDIRECTION = {
  account: 'account section.',
  information: 'information section.',
  search: 'searches section.',
  personal: 'personal information.',
} as const;

/**
 * These letters are also the keys of `letterTones` and the contents of `LETTERS`, which sets the
 * order of the lists, so a new letter has to be added in all three places. Other values in a
 * response, such as the "N" used in the tests, match no list and produce no row.
 */
export type Letter = 'A' | 'G' | 'R';

/**
 * Letters are optional because not every characteristic has wording for all three. PSC19 has R and
 * G but no A, so `PSC19: 'A'` yields no row and no error. The tuple order matters: `rowsOf` reads
 * the first string as the title and the second as the content.
 */
export type InsightText = Partial<Record<Letter, [title: string, body: string]>> & {
  /** Leads up to `buttonTitle`, if there is one. */
  description: string;
  /**
   * Limited to the `REDIRECTION` values, so a button cannot carry text that `tabsByLink` has no
   * tab for. A description with a button stops mid-sentence and ends in a space: "Your loans are
   * in the " runs on into "account section."
   */
  buttonTitle?: (typeof REDIRECTION)[keyof typeof REDIRECTION];
};

/**
 * Spread into PSC22 and PSC23, which differ only in the wording of their letters, so an edit here
 * changes both. With no button to finish it, the description has to end as a complete sentence.
 */
const payments = {
  description:
    'Paying on time is one of the strongest signs that you can manage credit. A missed payment stays on your report for six years, but matters less as it gets older. A Direct Debit for at least the minimum helps you not to miss one.',
};

/**
 * `where` has to read well after "at" and before a full stop: "your previous address" gives
 * "Nothing is overdue at your previous address." There is no A here, so PSE31 and PSN32 give no
 * row for that letter; PSP30 spreads the result and adds its own.
 */
const arrears = (where: string): InsightText => ({
  description:
    'An account is in arrears while a payment on it is overdue. Lenders also see accounts at addresses that are linked to you. If you are behind, talk to the lender early: StepChange and Citizens Advice give free help.',
  R: ['2 accounts in arrears', `Two or more accounts at ${where} are behind with payments.`],
  G: ['No accounts in arrears', `Nothing is overdue at ${where}.`],
});

/**
 * Shared by the single judgment entries and by `CCJGroup`, so the explanation and link stay the
 * same whether judgments are listed apart or merged. The trailing space joins it to the button:
 * "listed under your personal information."
 */
const judgments = {
  description:
    'A county court judgment (CCJ) is a court order to repay a debt. It stays on your report for six years, unless you pay in full within a month. If you pay later, it is marked as satisfied. Any judgments are listed under your ',
  buttonTitle: REDIRECTION.personal,
};

/**
 * Serves the two codes about other addresses; PSC35 and PSC46 have their own titles because they
 * cover other periods. These texts show only when judgment codes carry different letters, such as
 * PSP33 with G and PSC35 with R. If G, A or R is the only letter among them, `groupInsights` puts
 * `CCJGroup` in their place.
 */
const judgmentsAt = (where: string): InsightText => ({
  ...judgments,
  R: ['CCJ in the last 1 year', `A recent court judgment is recorded at ${where}.`],
  A: ['CCJ in the last 1 year', `A court judgment at ${where} still counts against you.`],
  G: ['No CCJ’s', `No court judgment is recorded at ${where}.`],
});

/** Stands for all the court judgment characteristics when they agree. */
export const CCJGroup: InsightText = {
  ...judgments,
  R: ['CCJ’s on your report', 'A court judgment makes it much harder to get credit.'],
  A: ['CCJ’s on your report', 'A court judgment still counts, though less as time passes.'],
  G: ['No CCJ’s on your report', 'You have no court judgments for unpaid debts.'],
};

/** By the agency's characteristic. */
export const insightTexts: Record<string, InsightText | undefined> = {
  PSC18: {
    description: 'n/a',
    R: ['No credit accounts', 'Lenders have no accounts at your current address to judge you by.'],
    G: ['Live or settled credit accounts', 'You have a credit history at your current address.'],
  },
  PSC19: {
    description:
      'A mortgage that is paid on time shows that you can keep a long commitment. Most renters don’t have one, and you can build a good score without it. See what you hold in the ',
    buttonTitle: REDIRECTION.account,
    R: ['No mortgages', 'That is usual for renters. Other accounts can build your history.'],
    G: ['You have a mortgage', 'Paying it on time shows that you can keep a long commitment.'],
  },
  PSC20: {
    description:
      'Credit utilisation is the share of your card limits that you are using: £250 of a £1,000 limit is 25%. Lenders tend to prefer less than a quarter. Your balances and limits are in the ',
    buttonTitle: REDIRECTION.account,
    R: ['No credit or high utilisation', 'You have no credit card, or are using most of your limit.'],
    A: ['Improve your credit utilisation', 'Using less of your card limits could help your score.'],
    G: ['Low credit utilisation', 'You use only a small part of your card limits.'],
  },
  PSC21: {
    description:
      'A loan that you repay on time adds to your history. Several at once can suggest that you depend on borrowing. Your loans are in the ',
    buttonTitle: REDIRECTION.account,
    R: ['Reliant on loans', 'Several unsecured loans can make lenders cautious.'],
    G: ['Active loans', 'Your borrowing is at a level that lenders tend to accept.'],
  },
  PSC22: {
    ...payments,
    R: ['Missed payments in last 2 years', 'An account fell four or more payments behind in the last two years.'],
    A: ['Missed payments in last 4 years', 'An account fell four or more payments behind in the last four years.'],
    G: ['No missed payments in last 4 years', 'None of your accounts has fallen seriously behind.'],
  },
  PSC23: {
    ...payments,
    R: ['Recent missed payments', 'Payments that you missed lately weigh heavily on your score.'],
    A: ['Recent missed payments', 'Paying on time from now on will help your score recover.'],
    G: ['No recent missed payments', 'You have been paying your accounts on time.'],
  },
  PSC26: {
    description:
      'Taking cash out on a credit card is expensive, and lenders can read it as a sign that money is tight. Your cards are in the ',
    buttonTitle: REDIRECTION.account,
    R: ['Too many cash advances', 'You often take cash out on a credit card.'],
    A: ['Few cash advances', 'You sometimes take cash out on a credit card.'],
    G: ['No cash advances', 'You don’t use credit cards to take out cash.'],
  },
  PSC27: {
    description:
      'Lenders use the electoral roll to confirm your name and address. If you are eligible, you can register for free on GOV.UK, and should do so each time you move. See your entry in the personal ',
    buttonTitle: REDIRECTION.information,
    R: ['Register for the electoral roll', 'You don’t appear on the roll at your current address.'],
    A: ['Stay on the electoral roll', 'The longer you are registered at one address, the more it helps.'],
    G: ['Stay on the electoral roll', 'Being registered helps lenders confirm who you are.'],
  },
  PSC28: {
    description:
      'Applying for credit leaves a hard search that other lenders can see. Several within six months can suggest that you rely on borrowing. Checking your own report never counts. See who has looked in the ',
    buttonTitle: REDIRECTION.search,
    R: ['High amount of hard searches', 'You have applied for credit many times in the last six months.'],
    A: ['Limited hard searches', 'You have applied for credit lately. Try to space out applications.'],
    G: ['No hard less searches', 'You haven’t applied for credit in the last six months.'],
  },
  PSC29: {
    description:
      'A debt collector may search your report when tracing an unpaid debt. If you don’t recognise a search, ask the company why it was made. See who has looked in the ',
    buttonTitle: REDIRECTION.search,
    R: ['High debt searches', 'Debt collectors have searched your report several times.'],
    A: ['Low debt searches', 'A debt collector has searched your report.'],
    G: ['No debt searches', 'No debt collector has searched your report.'],
  },
  PSP30: {
    ...arrears('your previous address'),
    A: ['1 account in arrears', 'An account at your previous address is behind with payments.'],
  },
  PSE31: arrears('an earlier address linked to you'),
  PSN32: arrears('a later address linked to you'),
  PSC35: {
    ...judgments,
    R: ['CCJ in the last 2 years', 'A recent court judgment is recorded at your current address.'],
    A: ['CCJ in the last 6 years', 'An older court judgment is recorded at your current address.'],
    G: ['No CCJ’s', 'No court judgment is recorded at your current address.'],
  },
  PSP33: judgmentsAt('your previous address'),
  PSE34: judgmentsAt('an earlier address linked to you'),
  PSC46: {
    ...judgments,
    R: ['CCJ in the last 6 years', 'A court judgment from the last six years is on your report.'],
    G: ['No CCJ’s', 'You have had no court judgment in the last six years.'],
  },
};
