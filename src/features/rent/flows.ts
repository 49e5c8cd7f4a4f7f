import { rejectStatuses } from '@/core/domain/statuses';
import { RENT_EVIDENCE_REASONS, shortfallOf } from '@/features/evidence/shared/rules';
import type { EvidenceNote, RentItem } from '@/state/types/rentRecords';
import { rentVerify as texts } from './texts';

export type Flow = 'EXTENDED' | 'SIMPLE';

export type Facts = Pick<RentItem, 'status' | 'evidenceNote'> & {
  hasPayments: boolean;
  hasDocuments: boolean;
  /** The renter has turned open banking down: for documents in the extended flow, for their word in the simple one. */
  isWithoutBank: boolean;
};

/** What the verification section shows. */
export type Layout = {
  note?: EvidenceNote;
  /** The way out of a state that has no other control for it. */
  noteButton?: 'addTransactions' | 'withoutBank';
  status?: string;
  statusIcon?: { name: 'rt-error' | 'rt-tick'; color: 'error' | 'warning' };
  hidesBadge?: boolean;
  bank?: 'payments' | 'start' | 'card';
};

const isStart = ({ status, hasPayments, hasDocuments }: Facts) => status === 'DRAFT' && !hasPayments && !hasDocuments;

const extended = (facts: Facts): Layout => {
  const { status = '', evidenceNote, hasPayments, isWithoutBank } = facts;
  if (isStart(facts)) {
    return isWithoutBank
      ? { note: { note: texts.title, type: 'warn_simple' }, noteButton: 'addTransactions' }
      : { note: { note: texts.title, type: 'info' }, bank: 'start' };
  }
  const header = { note: evidenceNote, status: shortfallOf(evidenceNote) };
  if (!hasPayments && (rejectStatuses.includes(status) || status === 'MANUALLY_VERIFIED'))
    return { ...header, bank: isWithoutBank ? undefined : 'start' };
  return { ...header, noteButton: isWithoutBank ? undefined : 'withoutBank', bank: hasPayments ? 'payments' : 'card' };
};

const complete: Layout = { status: texts.complete, statusIcon: { name: 'rt-tick', color: 'warning' } };
const reminder: Layout = { note: { note: texts.verifyRentOver, type: 'warn_simple' }, noteButton: 'addTransactions' };

const simple = (facts: Facts): Layout => {
  const { status, evidenceNote: note, hasPayments, isWithoutBank } = facts;
  if (isStart(facts)) {
    return isWithoutBank
      ? { ...reminder, ...complete, hidesBadge: true }
      : { note: { note: texts.verifyRentOver, type: 'info' }, bank: 'start' };
  }
  if (status === 'SELF_CERTIFIED') return hasPayments ? { note, bank: 'payments' } : reminder;
  const shortfall = shortfallOf(note);
  const warned: Layout = { status: shortfall, statusIcon: { name: 'rt-error', color: 'warning' } };
  return {
    note,
    noteButton: status === 'DRAFT' && !isWithoutBank ? 'withoutBank' : undefined,
    ...(shortfall && isWithoutBank ? complete : warned),
    bank: hasPayments ? 'payments' : 'card',
  };
};

export const layoutOf = (flow: Flow, facts: Facts) => (flow === 'EXTENDED' ? extended(facts) : simple(facts));

/** In the simple flow, bank evidence that falls short holds the submission until the renter turns open banking down. */
export const canStopSimpleFlow = ({ reason }: EvidenceNote = {}) =>
  reason === RENT_EVIDENCE_REASONS.REQUIREMENTS ||
  reason === RENT_EVIDENCE_REASONS.AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE ||
  reason === RENT_EVIDENCE_REASONS.NOT_ENOUGH_EVIDENCE;
