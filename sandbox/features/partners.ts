import { Refusal } from '../api.ts';
import type { World } from '../world.ts';

/** Offer codes that partners gave away; each can be redeemed once. */
export const codes = ['GROW-1001', 'GROW-1002', 'GROW-1003'];

export const isRedeemed = (world: World, code: string) =>
  world.renters.some(({ account }) => account.partnerCode === code);

/** Checks the offer code of a registration; the app tells the three refusals apart by their status. */
export const redeem = (world: World, partner?: string, code?: string) => {
  if (!code) return '';
  if (!partner || !/^[A-Z]+-\d+$/.test(code)) throw new Refusal(400, 'This code is not valid.');
  if (!codes.includes(code)) throw new Refusal(404, 'We could not find this code.');
  if (isRedeemed(world, code)) throw new Refusal(403, 'This code has already been redeemed.');
  return code;
};
