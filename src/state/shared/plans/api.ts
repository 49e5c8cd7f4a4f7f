import { get } from '@/core/api/http';
import type { SubscriptionDetail, SubscriptionProduct } from '@/state/types/subscriptionRecords';

export const getSubscription = (isForHome: boolean) =>
  get<SubscriptionDetail>('/subscription', isForHome ? { screen: 'HOME_HW' } : undefined);
export const getSubscriptionProducts = (type: string) => get<SubscriptionProduct[]>('/subscription/products', { type });
