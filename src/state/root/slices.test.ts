import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Lifetime } from '@/core/storage';
import { logoutSuccess } from '../auth';
import { cleanPartnerDataUpdate, partnerCodeValidation, updatePartnerIDCodeData } from '../referralProgram';
import { currentRequestState, rightToRentAcceptance } from '../rightToRent';
import { rootReducer } from '../rootReducer';
import { forgetRenter } from './makeRootReducer';
import { savingsItem, savingsList, savingsRemoval } from '../savings';
import { rentCreation, selectTrackedMonths, updateSelectedAddress } from '../simplifiedRT';
import { marketplacePopup, offerBanner } from '../smartPopup';
import { guarantorRequestReview, initialState as noStatuses, passportStatuses, updatePassportState } from '../statuses';

type State = ReturnType<typeof rootReducer>;
type Action = { type: string };

const after = (...actions: Action[]) => actions.reduce<State | undefined>(rootReducer, undefined) as State;

/** An unlisted slice lives one session. */
const keys: Record<Exclude<Lifetime, 'session'>, string> = {
  renter: `budgetTracker dovrelGrow employerReference fileUpload kestrumCredit landlordReference missingRentPayment
    plaid plaidActiveConnection publicLeasecard rentTrackV3 simplifiedRT referralProgram router services sky smartPopup
    testSettings`,
  device: 'app auth featureToggle form locale systemSettings',
};
const lifetimeOf = Object.fromEntries(
  Object.entries(keys).flatMap(([lifetime, names]) => names.split(/\s+/).map((name) => [name, lifetime])),
);

test('an unknown action changes nothing', () => {
  const state = after({ type: 'start' });
  expect(rootReducer(state, { type: 'unknown' })).toBe(state);
});

test.each([
  ['the end of a session', logoutSuccess(), ['session']],
  ['another renter', forgetRenter(), ['session', 'renter']],
])('%s resets only the slices whose lifetime ends', (_name, action, ended) => {
  const fresh = after({ type: 'start' });
  const entries = Object.entries<unknown>({ ...fresh });
  const used = Object.fromEntries(
    entries.map(([key, value]) => [key, typeof value === 'object' ? { ...value, isUsed: true } : 'used']),
  );
  const left = { ...rootReducer(used as unknown as State, action) };
  const wanted = entries.map(([key, value]) => [key, ended.includes(lifetimeOf[key] ?? 'session') ? value : used[key]]);
  expect(left).toEqual({
    ...Object.fromEntries(wanted),
    ...(action.type === logoutSuccess().type && { auth: { ...fresh.auth, isAuthChecked: true, isLoggedOut: true } }),
  });
});

test('no two actions share a type', async () => {
  const creators = new Map<string, Set<unknown>>();
  const note = (value: unknown) => {
    const { type } = Object(value) as { type?: unknown };
    if (typeof value !== 'function' || typeof type !== 'string') return;
    creators.set(type, (creators.get(type) ?? new Set()).add(value));
  };
  const files = readdirSync(join(__dirname, '..')).filter((name) => /^\w+\.ts$/.test(name));
  for (const name of files) {
    for (const value of Object.values((await import(join(join(__dirname, '..'), name))) as object)) {
      note(value);
      if (typeof value === 'object' && value) Object.values(value).forEach(note);
    }
  }
  expect(creators.size).toBeGreaterThan(200);
  expect([...creators].filter(([, { size }]) => size > 1).map(([type]) => type)).toEqual([]);
});

const offer = { partner: 'embed', code: 'A1' };
const passport = {
  ...noStatuses.passport,
  guarantorRequests: [{ id: 'g', connection: { id: 'c', companyName: 'A' } }],
};
const payment = (id: string) => ({ id, name: 'Rent', amount: -95_000, timestamp: '2026-01-01' });
const pageAs = (end: string, page: number, ...ids: string[]) => ({
  type: `SIMPLIFIED_RENT/TRANSACTIONSGET/RECENT_TRANSACTION_${end} `,
  payload: ids.map((payload) => payment(payload)),
  page,
  limit: 2,
});

test.each<[string, Action[], (state: State) => unknown, unknown]>([
  [
    'a savings item that is known keeps its place and what the answer leaves out',
    [
      savingsList.success({ byId: { a: { id: 'a', name: 'ISA' }, b: { id: 'b' } }, allIds: ['a', 'b'] }),
      savingsItem.success({ id: 'a', amount: 5 }),
      savingsItem.success({ id: 'c' }),
      savingsRemoval.success('b'),
    ],
    ({ savings }) => savings.items,
    { byId: { a: { id: 'a', name: 'ISA', amount: 5 }, c: { id: 'c' } }, allIds: ['a', 'c'] },
  ],
  [
    'later pages of payments follow the first, which replaces them all',
    [pageAs('SUCCESS', 1, 'old'), pageAs('SUCCESS', 1, 'a', 'b'), pageAs('UPDATE', 2, 'c')],
    ({ simplifiedRT: { recentTransactions, recentTransactionsPage } }) => [
      ...recentTransactions.map(({ id }) => id),
      recentTransactionsPage,
    ],
    ['a', 'b', 'c', 2],
  ],
  [
    'choosing an address drops the rent of the one before',
    [rentCreation.success({ id: 'r' }), updateSelectedAddress({ id: 'a' })],
    ({ simplifiedRT }) => simplifiedRT.rentData,
    null,
  ],
  ['no tracked months are known at first', [], selectTrackedMonths, []],
  [
    'a background load of the statuses shows no loader',
    [passportStatuses.failure('Broken'), passportStatuses.request({ isBackground: true })],
    ({ statuses: { error, isLoading } }) => ({ error, isLoading }),
    { error: '', isLoading: false },
  ],
  [
    "a guarantor's request that can't be reviewed leaves the list, and the rest of the record stays",
    [updatePassportState({ ...passport, pendingConnections: 2 }), guarantorRequestReview.failure('Broken')],
    ({ statuses }) => statuses.passport,
    { ...passport, guarantorRequests: [], pendingConnections: 2 },
  ],
  [
    'a failed load keeps the message of what the renter did',
    [rightToRentAcceptance.failure('Refused'), currentRequestState.failure('Broken')],
    ({ rightToRent }) => rightToRent.error,
    'Refused',
  ],
  [
    'a failed load of marketing content takes only its own away',
    [
      offerBanner.success({ isActive: true }),
      marketplacePopup.success({ isActive: true }),
      marketplacePopup.failure('Broken'),
    ],
    ({ smartPopup: { offerBannerData, smartPopupMP } }) => [offerBannerData, smartPopupMP],
    [{ isActive: true }, null],
  ],
  [
    "a partner's offer waits for the next sign-in",
    [updatePartnerIDCodeData(offer), logoutSuccess()],
    ({ referralProgram }) => referralProgram.partnerIdAndCode,
    offer,
  ],
  [
    'a redeemed offer is no news for the next renter',
    [
      updatePartnerIDCodeData(offer),
      partnerCodeValidation.success({ statusCode: 'subscription_activated' }),
      logoutSuccess(),
    ],
    ({ referralProgram }) => referralProgram,
    after(cleanPartnerDataUpdate()).referralProgram,
  ],
])('%s', (_name, actions, read, expected) => {
  expect(read(after({ type: 'start' }, ...actions))).toEqual(expected);
});
