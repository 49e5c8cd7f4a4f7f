import { push, replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import type { Thunk } from '@/core/store';
import { setPlaidToken } from '@/state/plaid';

export const BANK_CONNECTING_PATH = '/bank-connecting';

/** What the connecting screen needs besides the public token. */
type HandOff = { successUrl: string; shouldSetActiveConnection: boolean; connection: string };

/** Hands the widget's public token to the connecting screen. */
export const savePlaidToken =
  (publicToken: string, { successUrl, shouldSetActiveConnection, connection }: HandOff, shouldReplace = false): Thunk =>
  (dispatch, getState) => {
    dispatch(setPlaidToken(publicToken, successUrl, shouldSetActiveConnection, connection));
    // Reauthorising on the connecting screen must not leave a second entry of it in the history.
    const isThere = getState().router.location.pathname === BANK_CONNECTING_PATH;
    dispatch((shouldReplace || isThere ? replace : push)(BANK_CONNECTING_PATH + makeQuery({ successUrl })));
  };

/** Replaces the first "[ID]" of a success path with a connection's id. */
export const fillSuccessUrl = (successUrl: string, connectionId: string) =>
  successUrl.replace('[ID]', encodeURIComponent(connectionId));

export type PendingLink = { linkToken: string; handOff: HandOff };

/** A link that left the web app for the bank's site, kept until the bank sends the renter back. */
export const pendingLink = {
  save: (link: PendingLink) => writeRecord('pendingBankLink', link),
  read: () => readRecord<PendingLink>('pendingBankLink'),
  clear: () => LocalStorage.removeItem('pendingBankLink'),
};
