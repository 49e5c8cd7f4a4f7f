import type { BankDisconnection } from '@/state/shared/banks/api';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { add, DAY, daysFrom, find, newId, Refusal, remove, SECOND } from '../api.ts';
import { bankLinkPage, banks } from '../pages/bank.ts';
import { transactionsUntil } from '../transactions.ts';
import type { Pages } from '../page.ts';

const CONSENT = 90;
const READY_AFTER = 3 * SECOND;

type Bank = keyof typeof banks;

/** A linked bank. Its status is derived from the bank and the timestamps. */
type Link = { id: string; bank: Bank; linkedAt: number; refreshedAt: number };

export const start = (): Link[] => [];

export const finished: Stage = (me, now) => {
  const at = now.getTime() - 20 * DAY;
  me.banks.push({ id: newId(), bank: 'thistle', linkedAt: at, refreshedAt: at });
};

export const status = (me: Me) => ({ openBankingConnections: me.banks.length });

const isReady = (link: Link, now: Date) => now.getTime() >= link.refreshedAt + READY_AFTER;

const daysLeft = (link: Link, now: Date) => CONSENT - Math.floor((now.getTime() - link.refreshedAt) / DAY);

const statusOf = (link: Link, now: Date) => {
  const hasLapsed = daysLeft(link, now) <= 0 || (link.bank === 'lapsed' && link.linkedAt === link.refreshedAt);
  if (hasLapsed) return 'EXPIRED';
  if (!isReady(link, now)) return 'INITIAL';
  return link.bank === 'silent' ? 'ERROR' : 'ACTIVE';
};

const institutionOf = ({ bank }: Link) => ({ name: banks[bank].name, logo: '', bic: 'SNDBGB21', sortCode: '04-00-75' });

const shown =
  (now: Date, { account }: Me) =>
  (link: Link) => {
    const left = daysLeft(link, now);
    const institution = institutionOf(link);
    return {
      id: link.id,
      institutionId: link.bank,
      institution,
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

/** The public token from the bank-link page identifies the bank. */
const bankOf = (token: unknown): Bank => {
  const name = String(token).split('-')[1];
  if (!Object.hasOwn(banks, name)) throw new Refusal(400, 'This bank can not be linked. Please try again.');
  return name as Bank;
};

const link = (me: Me, token: unknown, now: Date) => {
  const at = now.getTime();
  return add(me.banks, { bank: bankOf(token), linkedAt: at, refreshedAt: at });
};

const isWanted = (type?: string) => (amount: number) =>
  type === 'CREDIT' ? amount > 0 : type === 'DEBIT' ? amount < 0 : true;

type PublicToken = { publicToken: string };

export const routes: Routes = {
  'POST /open-bank/link-token': () => ({ linkToken: `link-${newId()}` }),
  'GET /open-bank/link-token': () => ({ linkToken: `link-${newId()}` }),
  'POST /open-bank/async-authorize': ({ me, body, now }: Call<PublicToken>) => ({
    providerCredentialId: link(me, body.publicToken, now).id,
  }),
  // No status until the connection exists.
  'POST /open-bank/checkup-authorize': ({ me, body, now }: Call<{ providerCredentialId: string }>) => {
    const found = find(me.banks, body.providerCredentialId);
    return isReady(found, now) ? shown(now, me)(found) : {};
  },
  'POST /open-bank/authorise': ({ me, body, now }: Call<PublicToken>) =>
    shown(now, me)(link(me, body.publicToken, now)),
  'POST /open-bank/connections/:id/refresh': ({ me, id, now }) => {
    const found = find(me.banks, id);
    found.refreshedAt = now.getTime();
    return shown(now, me)(found);
  },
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
  'POST /open-bank/log': () => undefined,
};

export const pages: Pages = { 'GET bank': bankLinkPage };
