import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BankDisconnection } from '@/state/shared/banks/api';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { add, DAY, daysFrom, find, newId, Refusal, remove, SECOND } from '../api.ts';
import { banks } from '../pages/bank.ts';
import type { Bank } from '../pages/bank.ts';
import { transactionsUntil } from '../transactions.ts';

const CONSENT = 90;
const REFRESH_AFTER = 60;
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

// Jest has no `import.meta.dirname`, and runs in the project's root.
const logos = join(import.meta.dirname ?? 'sandbox/features', '../../src/assets/pictures/bank/logos');

/** A Base64 PNG; empty for a bank without a logo. */
export const logoOf = (bank: Bank) => {
  const file = join(logos, `${bank}@3x.png`);
  return existsSync(file) ? readFileSync(file, 'base64') : '';
};

const institutionOf = ({ bank }: Link) => ({
  name: banks[bank].name,
  logo: logoOf(bank),
  bic: `${banks[bank].name.replace(' ', '').slice(0, 4).toUpperCase()}GB21`,
  sortCode: `04-00-${71 + Object.keys(banks).indexOf(bank)}`,
});

export const shown =
  (now: Date, { account, addresses, tracking }: Me) =>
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
      usedByRentTracker: tracking.settings.some(
        ({ connectionId, deletedAt }) => connectionId === link.id && !deletedAt,
      ),
      ageOfBankConnection: CONSENT - left,
      daysLeftToExpire: left,
      renterObRefreshLowerLimit: REFRESH_AFTER,
      renterObRefreshWindow: CONSENT,
      actionThroughPlaidWebhook: link.bank === 'northgate',
      // The app shows an account's `bic` as its number.
      accounts: [
        { name: 'Current account', bic: '31926819', sortCode: institution.sortCode },
        { name: 'Easy access saver', bic: '70412553', sortCode: institution.sortCode },
      ],
      namesStrings: [`${account.firstName} ${account.lastName}`],
      phonesStrings: [account.phone],
      emailsStrings: [account.email],
      addresses: addresses
        .slice(0, 1)
        .map(({ line1, line2, town, postCode, countryCode }) => ({ line1, line2, town, postCode, countryCode })),
    };
  };

export const linkedBanks = (me: Me, now: Date) => me.banks.map(shown(now, me));

const setAge = (link: Link, days: number, now: Date) => {
  link.refreshedAt = now.getTime() - days * DAY;
  link.linkedAt = Math.min(link.linkedAt, link.refreshedAt);
};

const isWanted = (type?: string) => (amount: number) =>
  type === 'CREDIT' ? amount > 0 : type === 'DEBIT' ? amount < 0 : true;

export const routes: Routes = {
  'GET /open-bank/connections': ({ me, now }) => linkedBanks(me, now),
  'GET /open-bank/connections/:id': ({ me, id, now }) => shown(now, me)(find(me.banks, id)),
  'GET /open-bank/connections/:id/institution': ({ me, id }) => institutionOf(find(me.banks, id)),
  'DELETE /open-bank/connections/:id': ({ me, id }) => remove(me.banks, id),
  'POST /open-bank/connections/disconnect': ({ me, body, now }: Call<BankDisconnection>) => {
    for (const id of body.connectionIds) setAge(find(me.banks, id), CONSENT, now);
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
  'GET /open-bank/connections/:id/income': ({ me, id, now }) => {
    // One bank where detection fails, so that the search by hand can be reached.
    if (find(me.banks, id).bank === 'northgate') throw new Refusal(422, 'We could not analyse this account.');
    // Oldest first: the app shows the date of the last one.
    const credits = transactionsUntil(now)
      .filter(({ amount }) => amount > 0)
      .toReversed();
    const payers = [...new Set(credits.map(({ name }) => name))];
    return { incomes: payers.map((name) => ({ name, transactions: credits.filter((one) => one.name === name) })) };
  },
  'GET /open-bank/verified-payments/verify-income-config': () => ({}),
};

const ageFirstBank = (label: string, days: number): Controls[string] => ({
  label,
  appliesTo: (me) => me.banks.length > 0,
  run: (me, now) => setAge(me.banks[0], days, now),
});

export const controls = {
  nearExpiry: ageFirstBank('The first bank’s consent has 7 days left', CONSENT - 7),
  lastDay: ageFirstBank('The first bank’s consent has 1 day left', CONSENT - 1),
  expire: ageFirstBank('The first bank’s consent lapses', CONSENT),
  linkEveryState: {
    label: 'The renter links a bank in every state',
    appliesTo: (me) => !me.banks.some(({ bank }) => bank === 'silent'),
    run: (me, now) => {
      const ages = { harbour: REFRESH_AFTER + 5, northgate: CONSENT - 7, lapsed: 2, silent: 1, slow: 0 };
      for (const [bank, days] of Object.entries(ages)) {
        const at = now.getTime() - days * DAY;
        add(me.banks, { bank: bank as Bank, linkedAt: at, refreshedAt: at, isHeld: bank === 'slow' });
      }
    },
  },
} satisfies Controls;
