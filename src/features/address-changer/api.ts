import { get, post, put, requireData } from '@/core/api/http';
import type { AddressChangerAddress, AddressChangerPersonalData } from '@/state/services';

/** This API alone spells "postcode" in lower case. */
export type OrderAddress = Omit<AddressChangerAddress, 'id' | 'postCode'> & { postcode?: string; countryName: string };

export type AddressChangerRequest = {
  /** Service codes. */
  slotMoveServices: string[];
  slotMoveSourceAddress: OrderAddress;
  slotMoveDestinationAddress: OrderAddress;
  slotMoveUserData: AddressChangerPersonalData;
  slotMoveMoveInDate: string;
  /** In pounds. */
  amount: number;
  successUrl: string;
  cancelUrl: string;
};

export const postSlothData = (request: AddressChangerRequest) =>
  post<{ orderId: string; stripeSession: string }>('/address-changer/zozerorud', request).then(requireData);

export const getOrderStatus = (orderId: string) =>
  get<{ status: string }>('/address-changer/order/status', { orderId });

export type OrderUpdate = { orderId: string; status: 'APPROVED' | 'FAILED' };
export const updateOrderStatus = (update: OrderUpdate) => put('/address-changer/order', update);
