import type { SubscriptionPrice, SubscriptionProduct } from '@/state/types/subscriptionRecords';

export const priceOf = (product: SubscriptionProduct | undefined, frequency: string) =>
  product?.prices.find((price) => price.frequency === frequency);

/** What the renter pays for each period, in pounds. */
export const amountDue = (
  { eligibleForDiscount }: SubscriptionProduct,
  { price, discountedPrice }: SubscriptionPrice,
) => Number(eligibleForDiscount && discountedPrice !== '' ? (discountedPrice ?? price) : price);

/** What paying yearly saves, in whole percent, rounded up. In pence, or 20 % could come out as 20.0001. */
export const yearlySaving = (monthly: number | string, yearly: number | string) => {
  const twelveMonths = 12 * Math.round(Number(monthly) * 100);
  return twelveMonths ? Math.ceil(((twelveMonths - Math.round(Number(yearly) * 100)) * 100) / twelveMonths) : 0;
};
