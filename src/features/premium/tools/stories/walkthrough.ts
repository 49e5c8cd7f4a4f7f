import { formatValue } from '@/core/formatters';
import { amountDue, priceOf } from '@/state/shared/plans/prices';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import type { SubscriptionProduct } from '@/state/types/subscriptionRecords';
import { walkthrough as texts } from './texts';

/** The pages that a link's status asks for. An unknown status gets them all. */
export const pagesOf = (status?: string): ('intro' | PlanOnSale)[] => {
  if (status === 'HW_PREM') return ['PREM'];
  return status === 'HW_PREM_PLUS' ? ['PREM', 'PLUS'] : ['intro', 'PREM', 'PLUS', 'STD'];
};

const plansBelow: Record<PlanOnSale, string[]> = {
  PREM: ['NOPLAN', 'STD', 'PLUS'],
  PLUS: ['NOPLAN', 'STD'],
  STD: ['NOPLAN'],
};

/** The label of a plan's button; undefined unless the plan is on sale and above the renter's own. */
export const offerOf = (plan: PlanOnSale, current: string | undefined, products: readonly SubscriptionProduct[]) => {
  const product = products.find(({ code }) => code === plan);
  if (!product || !current || !plansBelow[plan].includes(current)) return undefined;
  if (plan === 'STD') return texts.goFree;
  const monthly = priceOf(product, 'MONTHLY');
  return monthly && texts.goPaid(texts.plans[plan].name, formatValue(amountDue(product, monthly)));
};
