/*
 * Works out what the tool cards show, as pure functions of the data passed in: the button's
 * wording, the band of a score and the contents of the finance card.
 */
import { FINANCE_FLAG_CONST } from '@/state/shared/premium/constants';
import { hasExpiredBank, isProfileComplete } from '@/state/shared/premium/selectors';
import type { FinanceScoreData, PremiumStatus } from '@/state/types/premiumRecords';
import { lacksFinanceScore } from './nextStep';
import { buttons, toolCards as texts } from './tabTexts';

export const toolButtonText = (isPremium: boolean, isSetUp: boolean) => {
  if (!isPremium) return buttons.upgrade;
  return isSetUp ? buttons.view : buttons.getSetup;
};

type Bank = { status?: string };

/** Unlike in `calculateGrade`, a band's upper edge belongs to it: 438 is Poor here. */
export const smallDialBand = (score: number) => {
  // 439 fails the first edge and gives Fair. From 811 on no edge fits, so findIndex gives -1, the
  // lookup gives undefined and the fallback applies.
  const index = [438, 530, 670, 810].findIndex((edge) => score <= edge);
  return ['Poor', 'Fair', 'Good', 'Very Good'][index] ?? 'Excellent';
};

export type FinanceFacts = {
  isPremium: boolean;
  banks: readonly Bank[];
  status: PremiumStatus | null;
  finance: FinanceScoreData | null;
};

export const financeCardOf = ({ isPremium, banks, status, finance }: FinanceFacts) => {
  const isExpired = hasExpiredBank(banks);
  const isCustomer = finance?.status !== 'no_customer';
  const isDisconnected = isExpired && isCustomer;
  const isFHIdone = isCustomer && banks.length > 0 && isProfileComplete(status);
  const flags = finance?.status === 'success' ? (finance.flags ?? []) : [];
  // A flag's own level goes before the one in the constants table. With an expired bank the count
  // is hidden behind dots, and the score below becomes 0.
  const count = (level: string) =>
    isExpired
      ? '...'
      : texts.results(flags.filter((one) => (one.level ?? FINANCE_FLAG_CONST[one.flag]) === level).length);
  return {
    isFHIdone,
    isDisconnected,
    buttonText: isPremium && isDisconnected ? buttons.resolveIssue : toolButtonText(isPremium, isFHIdone),
    score: isExpired || lacksFinanceScore(finance) ? 0 : finance?.score,
    doingRight: count('Positive'),
    holdingBack: count('Negative'),
  };
};
