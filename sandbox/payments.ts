import type { BankEvidence } from '@/state/shared/evidence/api';
import type { AutomaticVerificationItem, EvidenceNote } from '@/state/types/rentRecords';
import type { Call } from './api.ts';
import { find, newId, Refusal } from './api.ts';
import { linkedBanks } from './features/banks.ts';
import { transactionsUntil } from './transactions.ts';

const MONTHS_REQUIRED = 3;

export const PAYMENTS_A_YEAR = { WEEKLY: 52, TWO_WEEKLY: 26, MONTHLY: 12, OTHER: undefined };

/** The bank evidence of an income or a rent, from the chosen payments. Its amounts are in pounds, without a sign. */
export const proveByPayments = ({ me, body, now }: Call<BankEvidence>): Omit<AutomaticVerificationItem, 'id'> => {
  const { id: connectionId, institution } = find(linkedBanks(me, now), body.connectionId);
  const all = transactionsUntil(now);
  const chosen = (body.transactionsIds ?? []).map((id) => find(all, id));
  if (chosen.length === 0) throw new Refusal(400, 'Please choose at least one payment.');
  return {
    connectionId,
    bankName: institution?.name,
    bankLogo: institution?.logo,
    amount: chosen.reduce((sum, { amount }) => sum + Math.abs(amount), 0) / 100,
    transactions: chosen.map(({ id, name, amount }) => ({
      id: newId(),
      sourceTransactionId: id,
      name,
      amount: Math.abs(amount) / 100,
    })),
  };
};

/**
 * What the bank evidence lacks, if anything: three months of payments, which come to between `lowestShare` and a little
 * over the whole of the declared monthly amount.
 */
export const paymentsNote = (
  payments: AutomaticVerificationItem[],
  monthlyAmount: number | null | undefined,
  lowestShare: number,
): EvidenceNote | undefined => {
  // All of the sandbox's payments are monthly, and one that was added twice counts once.
  const all = new Map(
    payments.flatMap(({ transactions = [] }) => transactions.map((one) => [one.sourceTransactionId, one])),
  );
  if (all.size === 0) return undefined;
  if (all.size < MONTHS_REQUIRED) {
    const note = `We need ${MONTHS_REQUIRED} months of payments. Please add more transactions or upload documents.`;
    return { type: 'warn', reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: MONTHS_REQUIRED, note };
  }
  if (!monthlyAmount) return undefined;
  const share = [...all.values()].reduce((sum, { amount }) => sum + amount, 0) / all.size / monthlyAmount;
  if (share >= lowestShare && share <= 1.1) return undefined;
  const note = 'These payments do not match the amount you entered. Please check it, or upload documents.';
  return { type: 'warn', reason: 'AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE', note };
};
