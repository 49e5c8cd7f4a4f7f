import type { LinkTokenRequest, ProviderCredential, PublicToken } from '@/state/shared/banks/api';
import type { Call, Controls, Me, Routes } from '../api.ts';
import { add, find, MINUTE, Refusal } from '../api.ts';
import type { Pages } from '../page.ts';
import { bankLinkPage, banks, bankSitePage } from '../pages/bank.ts';
import type { Bank, LinkSession } from '../pages/bank.ts';
import { isReady, shown } from './banks.ts';

export const start = () => ({ latestToken: '', usedPublicTokens: [] as string[] });

const providerRefusal = (code: string, message: string) =>
  new Refusal(400, 'The bank could not be linked', { details: { error_code: code, display_message: message } });

/** The widget's public token names the bank, and works once. */
const exchange = (me: Me, publicToken: string, now: Date) => {
  const bank = String(publicToken).split('-')[1] as Bank;
  if (!Object.hasOwn(banks, bank) || me.bankLink.usedPublicTokens.includes(publicToken))
    throw providerRefusal('INVALID_PUBLIC_TOKEN', 'This link is no longer valid.');
  me.bankLink.usedPublicTokens.push(publicToken);
  if (bank === 'refusing') throw providerRefusal('ITEM_NOT_SUPPORTED', 'Your bank does not support this account.');
  return add(me.banks, { bank, linkedAt: now.getTime(), refreshedAt: now.getTime(), isHeld: bank === 'slow' });
};

export const routes: Routes = {
  'POST /open-bank/link-token': ({ me, world, body }: Call<LinkTokenRequest>) => {
    if (!body.redirectUri && !body.androidPackageName) throw new Refusal(400, 'A return address is needed');
    const session: LinkSession = {
      returnUrl: body.redirectUri ?? `${body.androidPackageName}://bank-auth`,
      bank: body.connectionId ? find(me.banks, body.connectionId).bank : undefined,
    };
    me.bankLink.latestToken = world.secret('bank-link', JSON.stringify(session), 30 * MINUTE);
    return { linkToken: me.bankLink.latestToken };
  },
  'GET /open-bank/link-token': ({ me }) => ({ linkToken: me.bankLink.latestToken }),
  'POST /open-bank/async-authorize': ({ me, body, now }: Call<PublicToken>) => ({
    providerCredentialId: exchange(me, body.publicToken, now).id,
  }),
  // No status until the connection exists.
  'POST /open-bank/checkup-authorize': ({ me, body, now }: Call<ProviderCredential>) => {
    const link = find(me.banks, body.providerCredentialId);
    return isReady(link, now) ? shown(now, me)(link) : {};
  },
  'POST /open-bank/authorise': ({ me, body, now }: Call<PublicToken>) =>
    shown(now, me)(exchange(me, body.publicToken, now)),
  'POST /open-bank/connections/:id/refresh': ({ me, id, now }) => {
    const link = find(me.banks, id);
    link.refreshedAt = now.getTime();
    return shown(now, me)(link);
  },
  'POST /open-bank/log': () => undefined,
};

export const pages: Pages = { 'GET bank': bankLinkPage, 'GET bank-site': bankSitePage, 'POST bank-site': bankSitePage };

export const controls = {
  finishLoading: {
    label: `${banks.slow.name} finishes handing over its data`,
    appliesTo: (me) => me.banks.some(({ isHeld }) => isHeld),
    run: (me) => {
      for (const link of me.banks) link.isHeld = false;
    },
  },
} satisfies Controls;
