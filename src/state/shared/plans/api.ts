import { get, getOrEmpty, post, requireData } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type {
  OrderStatus,
  SubscriptionDetail,
  SubscriptionOrder,
  SubscriptionPayment,
  SubscriptionProduct,
} from '@/state/types/subscriptionRecords';

/** Where the hosted checkout sends the renter afterwards. */
export type ReturnUrls = { successUrl: string; cancelUrl: string };
/** The free plan has no price. */
export type PlanOrder = ReturnUrls & { productId: string; priceId?: string };

export const getSubscriptionDataAPI = (isForHome: boolean) =>
  get<SubscriptionDetail>('/subscription', isForHome ? { screen: 'HOME_HW' } : undefined);
export const getSubscriptionListUrl = (query: { type: string }) =>
  get<SubscriptionProduct[]>('/subscription/products', query);
export const getSubPaymentHistoryAPI = () => get<SubscriptionPayment[]>('/subscription/payments');

export const postSubscriptionAPI = (body: PlanOrder) =>
  post<SubscriptionOrder>('/subscription/v2', body).then(requireData);
export const postSubscriptionUpgradeAPI = (body: PlanOrder) =>
  post<SubscriptionOrder>('/subscription/upgrade', body).then(requireData);
/** Only reads the order. */
export const updateOrderStatusAPI = (id: string) => get<OrderStatus>(path('/subscription/order/:id', { id }));

/** Starts a change of card. */
export const updateSubscriptionDetailAPI = (body: ReturnUrls) =>
  post<{ id: string; url: string }>('/payments/card-session', body).then(requireData);
export const getStatusUpdateSubscriptionDetailAPI = async (id: string) =>
  (await getOrEmpty<OrderStatus>(path('/payments/card-session/:id', { id }))) ?? {};

export const cancelSubscriptionAPI = () => post('/subscription/downgrade');
export const resumeSubscriptionAPI = () => post('/subscription/undo/downgrade');
