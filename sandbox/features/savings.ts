import type { Categorization } from '@/state/shared/evidence/api';
import type { SavingsBalance, SavingsItem } from '@/state/savings';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { add, find, newId } from '../api.ts';
import type { Evident } from '../evidence.ts';
import { evidence, reviewControls, sectionOf } from '../evidence.ts';
import { banks } from '../pages/bank.ts';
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

/** Month-end balances for the last months, slowly rising. */
const balancesUntil = (now: Date): SavingsBalance[] =>
  [6200, 5950, 5700, 5450, 5200, 4950].map((amount, month) => ({
    amount,
    date: new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - month, 0)).toISOString(),
  }));

export const routes: Routes = {
  ...evidence(
    '/savings',
    (me) => me.savings,
    ({ me, body, now }) => {
      const bank = find(me.banks, body.connectionId);
      return {
        connectionId: bank.id,
        bankName: banks[bank.bank].name,
        bankLogo: logoOf(bank.bank),
        amount: balancesUntil(now)[0].amount,
      };
    },
  ),
  // ISAs and other savings can only be verified with documents.
  'GET /savings/verification-item/automatic/banks': ({ me, query, now }) =>
    ['CURRENT_ACCOUNT', 'SAVINGS_ACCOUNT'].includes(query.savingsType) ? linkedBanks(me, now) : [],
  'GET /savings/:id/verification-item/automatic/bank-savings': ({ me, id, now }) => {
    find(me.savings, id);
    return { savings: balancesUntil(now) };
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
