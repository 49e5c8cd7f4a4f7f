/*
 * Turns the finance flags of a score response into two lists of titled texts: what goes well and
 * what to watch. The table of words decides whether a flag appears at all, while its level in
 * FINANCE_FLAG_CONST decides only which list it joins. A flag therefore needs an entry in both
 * places to reach the first list.
 */
import { FINANCE_FLAG_CONST, FINANCE_FLAG_LEVEL_STATUS } from '@/state/shared/premium/constants';
import type { FinanceScoreData } from '@/state/types/premiumRecords';

/**
 * Keys must match the flag strings of the response exactly, such as flag21. The undefined in the
 * type makes the compiler treat a lookup as possibly empty, which is why groupFlags has to check
 * it.
 */
const insightsFinance: Record<string, [title: string, content: string] | undefined> = {
  flag1: ['Large regular incomes', 'You have a regular income of over £2500 each month'],
  flag2: ['Moderate regular incomes', 'You have a steady, moderate income each month'],
  flag3: ['Regular incomes', 'An income reaches your account at regular times'],
  flag4: ['Incoming transactions', 'Money is being paid into your account'],
  flag5: ['Large disposable income', 'You have plenty left each month once your bills are paid'],
  flag6: ['Monthly disposable income', 'You have money left each month once your bills are paid'],
  flag7: ['Low disposable income', 'You cover your bills each month with a little left over'],
  flag8: ['Large mortgage payments', 'You keep up large, regular mortgage payments'],
  flag9: ['Mortgage payments', 'You make regular mortgage payments'],
  flag10: ['Large rental payments', 'You keep up large, regular rent payments'],
  flag11: ['Rental payments', 'You pay your rent regularly'],
  flag12: ['Savings', 'You put money into savings'],
  flag13: ['Pensions', 'Your account shows regular pension payments'],
  flag14: ['Credit repayments', 'You regularly pay back what you have borrowed'],
  flag15: ['Insurance payments', 'You make regular insurance payments'],
  flag16: ['High council tax payments', 'You keep up with a high council tax bill'],
  flag17: ['Council tax payments', 'You pay your council tax regularly'],
  flag18: ['Credit payments', 'You make payments to your credit accounts'],
  flag19: ['Large payments', 'You have been able to cover large payments'],
  flag20: ['Charity payments', 'You give to charity'],
  flag21: ['Debt management payments', 'You have made payments to a debt management or collection firm'],
  flag22: ['Court payments', 'You have made payments to a court'],
  flag23: ['Short term loans', 'You have used short term loans, which can suggest that money is tight'],
  flag24: ['Overdraft charges', 'Your bank has charged you for using an overdraft'],
  flag25: ['Unpaid item fees', 'Your bank has charged you for a payment that it couldn’t make'],
  flag26: ['High cash usage', 'You take out a lot of cash, which makes your spending harder to assess'],
  flag27: ['Gambling payments', 'You have made payments to gambling firms'],
  flag28: ['Reduction of income', 'Your income has fallen recently'],
  flag29: ['Unpaid payments', 'A direct debit or standing order was returned unpaid'],
  flag30: ['Loan repayments', 'You make regular loan repayments'],
};

/** Sorts the flags into the two lists, in their order. A flag that we have no words for is left out. */
export const groupFlags = (flags: FinanceScoreData['flags']) => {
  // A null or missing list counts as empty, so callers get two empty lists. A flag that occurs
  // twice is shown twice.
  const items = (flags ?? []).flatMap(({ flag }) => {
    const words = insightsFinance[flag];
    // Anything but POSITIVE goes to toWatch, also a flag that has words but no level.
    const isPositive = FINANCE_FLAG_CONST[flag] === FINANCE_FLAG_LEVEL_STATUS.POSITIVE;
    // flatMap unpacks these arrays, so the empty one adds nothing and no second filter is needed.
    return words ? [{ title: words[0], content: words[1], isPositive }] : [];
  });
  // For 30, 21, 99 and 5 the items are 30, 21 and 5; then doingRight gets 30 and 5, and toWatch
  // gets 21.
  return { doingRight: items.filter((item) => item.isPositive), toWatch: items.filter((item) => !item.isPositive) };
};
