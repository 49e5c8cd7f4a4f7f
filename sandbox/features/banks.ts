import type { BankDisconnection } from '@/state/shared/banks/api';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { DAY, daysFrom, find, newId, remove, SECOND } from '../api.ts';
import { banks } from '../pages/bank.ts';
import type { Bank } from '../pages/bank.ts';
import { transactionsUntil } from '../transactions.ts';

const CONSENT = 90;
const READY_AFTER = 3 * SECOND;
// Between the app's first check of a new connection and its second.
const FADES_AFTER = 13 * SECOND;

/** A linked bank. Its status is derived from the bank and the timestamps; it stays INITIAL while held. */
type Link = { id: string; bank: Bank; linkedAt: number; refreshedAt: number; isHeld?: boolean };

export const start = (): Link[] => [];

export const finished: Stage = (me, now) => {
  const at = now.getTime() - 20 * DAY;
  me.banks.push({ id: newId(), bank: 'thistle', linkedAt: at, refreshedAt: at });
};

export const status = (me: Me) => ({ openBankingConnections: me.banks.length });

export const isReady = (link: Link, now: Date) => now.getTime() >= link.refreshedAt + READY_AFTER;

const daysLeft = (link: Link, now: Date) => CONSENT - Math.floor((now.getTime() - link.refreshedAt) / DAY);

const statusOf = (link: Link, now: Date) => {
  const isFirstConsent = link.linkedAt === link.refreshedAt;
  if (daysLeft(link, now) <= 0 || (link.bank === 'lapsed' && isFirstConsent)) return 'EXPIRED';
  if (link.bank === 'fading' && isFirstConsent)
    return now.getTime() < link.linkedAt + FADES_AFTER ? 'INITIAL' : 'EXPIRED';
  if (link.isHeld || !isReady(link, now)) return 'INITIAL';
  return link.bank === 'silent' ? 'ERROR' : 'ACTIVE';
};

const institutionOf = ({ bank }: Link) => ({ name: banks[bank].name, logo: '', bic: 'SNDBGB21', sortCode: '04-00-75' });

export const shown =
  (now: Date, { account }: Me) =>
  (link: Link) => {
    const left = daysLeft(link, now);
    const institution = institutionOf(link);
    return {
      id: link.id,
      institutionId: link.bank,
      institution: link.bank === 'nameless' ? null : institution,
      status: statusOf(link, now),
      warning: left <= 1 ? 'WARNING_1' : left <= 7 ? 'WARNING_7' : undefined,
      createdAt: new Date(link.linkedAt).toISOString(),
      lastRefreshDate: new Date(link.refreshedAt).toISOString(),
      usedByRentTracker: false,
      ageOfBankConnection: CONSENT - left,
      daysLeftToExpire: left,
      renterObRefreshLowerLimit: 1,
      renterObRefreshWindow: 30,
      actionThroughPlaidWebhook: false,
      accounts: [{ name: 'Current account', bic: institution.bic, sortCode: institution.sortCode }],
      namesStrings: [`${account.firstName} ${account.lastName}`],
      phonesStrings: [account.phone],
      emailsStrings: [account.email],
      addresses: [],
    };
  };

export const linkedBanks = (me: Me, now: Date) => me.banks.map(shown(now, me));

const isWanted = (type?: string) => (amount: number) =>
  type === 'CREDIT' ? amount > 0 : type === 'DEBIT' ? amount < 0 : true;

export const routes: Routes = {
  'GET /open-bank/connections': ({ me, now }) => linkedBanks(me, now),
  'GET /open-bank/connections/:id': ({ me, id, now }) => shown(now, me)(find(me.banks, id)),
  'GET /open-bank/connections/:id/institution': ({ me, id }) => institutionOf(find(me.banks, id)),
  'DELETE /open-bank/connections/:id': ({ me, id }) => remove(me.banks, id),
  'POST /open-bank/connections/disconnect': ({ me, body }: Call<BankDisconnection>) => {
    me.banks = me.banks.filter(({ id }) => !body.connectionIds.includes(id));
  },
  'GET /open-bank/connections/:id/recent-transactions/v2': ({ me, id, query, now }) => {
    find(me.banks, id);
    const isShown = isWanted(query['filter[type]']);
    return transactionsUntil(now).filter(({ amount, timestamp }) => isShown(amount) && timestamp > daysFrom(now, -45));
  },
  'GET /open-bank/connections/:id/verify-transactions': ({ me, id, query, now }) => {
    find(me.banks, id);
    const all = transactionsUntil(now);
    const candidate = find(all, query['filter[candidateTransactionId]']);
    return all.filter(({ name }) => name === candidate.name);
  },
  'GET /open-bank/connections/:id/income': ({ me, id }) => {
    find(me.banks, id);
    return { incomes: [] };
  },
  'GET /open-bank/verified-payments/verify-income-config': () => ({}),
};
