import { load } from '@/core/api/requests';
import { daysBetween } from '@/core/dates';
import { bankDetails } from '@/state/bankInfo';
import type { BankConnection } from '@/state/plaidConnections';
import { getConnection } from '@/state/shared/banks/api';
import { fillSuccessUrl } from './shared/handOff';

/** A connection as the `bankInfo` slice holds it. */
export type Bank = Partial<BankConnection>;

const WEBHOOK_NOTICE_DAYS = 7;

export const getPlaidConnectionById = (id: string) => load({ ...bankDetails, isQuiet: true }, getConnection, id);

export const isPastRefreshLimit = ({ ageOfBankConnection = 0, renterObRefreshLowerLimit = Infinity }: Bank) =>
  ageOfBankConnection > renterObRefreshLowerLimit;

/** The days left to show in the offer of an early refresh; undefined while none is due. */
export const refreshOfferDays = (bank: Bank, now = new Date()) => {
  const { actionThroughPlaidWebhook, daysLeftToExpire = Infinity, lastRefreshDate, renterObRefreshWindow = 0 } = bank;
  if (actionThroughPlaidWebhook)
    return daysLeftToExpire <= WEBHOOK_NOTICE_DAYS ? Math.max(0, daysLeftToExpire) : undefined;
  if (!isPastRefreshLimit(bank)) return undefined;
  return lastRefreshDate ? Math.max(0, renterObRefreshWindow - daysBetween(lastRefreshDate, now)) : 0;
};

type Closing = { id: string; status?: string; isClearStack: boolean; successUrl: string; from?: string };

/** Where "Close" leads; undefined for one step back. */
export const closePath = ({ id, status, isClearStack, successUrl, from }: Closing) => {
  if (isClearStack) return '/simplified-rt/connected-bank';
  return status === 'ACTIVE' ? fillSuccessUrl(successUrl, id) : from || undefined;
};
