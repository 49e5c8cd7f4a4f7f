import type { BankEvidence, Categorization, ItemFields } from '@/state/shared/evidence/api';
import type { SavingsBalance, SavingsItem } from '@/state/savings';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { add, find, newId, Refusal } from '../api.ts';
import type { Evident } from '../evidence.ts';
import { evidence, isDue, reopen, reviewControls, sectionOf, shownItem } from '../evidence.ts';
import { banks } from '../pages/bank.ts';
import type { Bank } from '../pages/bank.ts';
import { linkedBanks, logoOf } from './banks.ts';

export const start = (): Evident<SavingsItem>[] => [];

export const finished: Stage = (me, now) => {
  const [bank] = me.banks;
  const proof = {
    id: newId(),
    connectionId: bank.id,
    bankName: banks[bank.bank].name,
    bankLogo: logoOf(bank.bank),
    amount: 6200,
  };
  const type = 'SAVINGS_ACCOUNT' as const;
  const evidenceOfIt = { manualVerificationItems: [], automaticVerificationItems: [proof] };
  add(me.savings, { name: 'Rainy day', type, amount: 6200, submittedAt: now.getTime(), ...evidenceOfIt });
};

export const status = (me: Me, now: Date) => ({ savingsState: { status: sectionOf(me.savings, now) } });

export const controls = reviewControls('savings', (me) => me.savings);

/** Month-end balances, newest first. One bank was overdrawn lately, and one has no history to share. */
const balancesOf = (bank: Bank, now: Date): SavingsBalance[] => {
  const unusual: Partial<Record<Bank, number[]>> = { harbour: [420, -85.5, 310, 190], slow: [] };
  return (unusual[bank] ?? [6712.4, 6200, 6458.15, 5950, 5701.8, 5450]).map((amount, month) => ({
    amount,
    date: new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - month, 0)).toISOString(),
  }));
};

/** An account proves the lowest of its last three balances. */
const proveByBalances = ({ me, id, body, now }: Call<BankEvidence>) => {
  const { id: connectionId, bank } = find(me.banks, body.connectionId);
  if (find(me.savings, id).automaticVerificationItems.some((proof) => proof.connectionId === connectionId))
    throw new Refusal(409, 'This account is already part of the evidence for this saving.');
  const latest = balancesOf(bank, now).slice(0, 3);
  const amount = latest.length > 0 ? Math.max(0, Math.min(...latest.map((balance) => balance.amount))) : 0;
  return { connectionId, bankName: banks[bank].name, bankLogo: logoOf(bank), amount };
};

const derive = (item: Evident<SavingsItem>): Partial<SavingsItem> => {
  const { amount, manualVerificationItems: documents, automaticVerificationItems: accounts } = item;
  const isProved = documents.length > 0 || accounts.reduce((sum, one) => sum + (one.amount ?? 0), 0) >= (amount ?? 0);
  const note = 'These accounts hold less than the amount you entered. Please lower it, or add more evidence.';
  return {
    evidenceNote: !isProved && accounts.length > 0 ? { type: 'warn', reason: 'NOT_ENOUGH_EVIDENCE', note } : undefined,
    readyForSubmit: isDue(item) && Boolean(amount) && isProved,
  };
};

export const routes: Routes = {
  ...evidence<SavingsItem>('/savings', (me) => me.savings, proveByBalances, { derive }),
  'PATCH /savings/:id': (call: Call<ItemFields<SavingsItem>>) => {
    const item = find(call.me.savings, call.id);
    // Another type needs other evidence.
    if (call.body.type && call.body.type !== item.type)
      Object.assign(item, { manualVerificationItems: [], automaticVerificationItems: [] });
    return shownItem<SavingsItem>(Object.assign(reopen(item), call.body), call, { derive });
  },
  // ISAs and other savings can only be verified with documents.
  'GET /savings/verification-item/automatic/banks': ({ me, query, now }) => {
    if (!['CURRENT_ACCOUNT', 'SAVINGS_ACCOUNT'].includes(query.savingsType)) return [];
    const used = me.savings.flatMap((one) => (one.type === query.savingsType ? one.automaticVerificationItems : []));
    return linkedBanks(me, now).filter(({ id }) => !used.some(({ connectionId }) => connectionId === id));
  },
  'GET /savings/:id/verification-item/automatic/bank-savings': ({ me, id, query, now }) => {
    find(me.savings, id);
    return { savings: balancesOf(find(me.banks, query.connectionId).bank, now) };
  },
  'POST /savings/:id/verification-item/manual/:document/categorization': ({
    me,
    id,
    params,
    body,
  }: Call<Categorization>) =>
    Object.assign(find(find(me.savings, id).manualVerificationItems, params.document), {
      categorization: { ...body, id: newId() },
    }),
  'PATCH /savings/:id/verification-item/manual/:document/categorization/:categorization': ({
    me,
    id,
    params,
    body,
  }: Call<Categorization>) =>
    Object.assign(find(find(me.savings, id).manualVerificationItems, params.document), {
      categorization: { ...body, id: params.categorization },
    }),
};
