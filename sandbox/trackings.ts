import type { MissedRentPayment } from '@/state/missingRentPayment';
import type { RentTrackerSetting, RentTrackingHistoryMonth } from '@/state/types/rentRecords';
import type { Me } from './api.ts';
import { daysFrom, find, newId } from './api.ts';
import { linkedBanks } from './features/banks.ts';
import type { World } from './world.ts';

// The model of rent tracking. Amounts are in pence, days are "YYYY-MM-DD" and months "YYYY-MM".

/** A rent that wasn't found when it was due. With `paid` it has been found since, and its month counts as paid. */
export type Missed = MissedRentPayment & { paid?: { paymentDate: string; amount: number } };

/** A tracked tenancy. Its months are derived: every rent due since `firstMonth` was paid, unless it is in `missed`. */
export type Tracking = Required<
  Pick<RentTrackerSetting, 'address' | 'connectionId' | 'documents' | 'id' | 'payment' | 'paymentDay' | 'status'>
> & {
  tenancyStartDate: string;
  /** The payee, as the bank names it. */
  transactionName: string;
  rentIds: string[];
  firstMonth: string;
  missed: Missed[];
  /** When the proof stopped being accepted. The months before stay reported. */
  acceptedUntil?: string;
  createdAt: string;
  updatedAt: string;
  deletedAt: string | null;
};

export const monthOf = (now: Date, months = 0) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months)).toISOString().slice(0, 7);

export const runningTracking = (me: Me) => me.tracking.settings.find(({ deletedAt }) => !deletedAt);

export const isTracking = (me: Me) => runningTracking(me) !== undefined;

export const stopTracking = (me: Me, now: Date) => {
  const tracking = runningTracking(me);
  if (tracking) Object.assign(tracking, { deletedAt: now.toISOString(), updatedAt: now.toISOString() });
};

export const setProofStatus = (tracking: Tracking, status: Tracking['status'], now: Date) => {
  if (tracking.status === 'ACCEPTED') tracking.acceptedUntil = now.toISOString();
  Object.assign(tracking, { status, updatedAt: now.toISOString() });
};

/** The proof of tenancy, from the ids of uploaded files. */
export const documentsOf = (world: World, fileIds: string[], now: Date): Tracking['documents'] =>
  fileIds.map((documentRefId) => ({
    id: newId(),
    documentRefId,
    documentName: find(Object.values(world.files), documentRefId).name,
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
  }));

type Setup = Pick<Tracking, 'connectionId' | 'payment' | 'paymentDay' | 'transactionName'> &
  Partial<Pick<Tracking, 'documents' | 'firstMonth' | 'rentIds' | 'status'>> & { addressId: string };

/** Starts a tracking, which ends the running one. It waits for our team's decision unless it is given a `status`. */
export const startTracking = (me: Me, now: Date, { addressId, ...setup }: Setup) => {
  const { startDate: tenancyStartDate, ...address } = find(me.addresses, addressId);
  stopTracking(me, now);
  const tracking: Tracking = {
    id: newId(),
    status: 'PENDING',
    address,
    tenancyStartDate,
    documents: [],
    rentIds: [],
    firstMonth: monthOf(now),
    missed: [],
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
    deletedAt: null,
    ...setup,
  };
  me.tracking.settings.unshift(tracking);
  return tracking;
};

/** The due days up to and including the first one after `until`, oldest first. */
export const dueDays = ({ firstMonth, paymentDay }: Tracking, until: string) => {
  const [year, month] = firstMonth.split('-').map(Number);
  const days: string[] = [];
  while ((days.at(-1) ?? '') <= until) {
    const length = new Date(Date.UTC(year, month + days.length, 0)).getUTCDate();
    const due = new Date(Date.UTC(year, month - 1 + days.length, Math.min(paymentDay, length)));
    days.push(due.toISOString().slice(0, 10));
  }
  return days;
};

export const missRent = ({ missed, payment }: Tracking, dateMissed: string) =>
  void missed.push({ id: newId(), dateMissed, ...payment, trackable: true, isActionTaken: false, isNotified: false });

export const bankOf = (me: Me, now: Date, { connectionId }: Tracking) =>
  linkedBanks(me, now).find(({ id }) => id === connectionId);

type TrackedMonth = RentTrackingHistoryMonth & { due: string; trackingId: string };

const monthsOf = (me: Me, now: Date, tracking: Tracking): TrackedMonth[] => {
  const { id, paymentDay, payment, deletedAt, acceptedUntil = '' } = tracking;
  const until = deletedAt ?? now.toISOString();
  const bank = bankOf(me, now, tracking);
  const consentEnds = bank ? daysFrom(now, bank.daysLeftToExpire) : until;

  const outcomeOf = (due: string) => {
    if (due > until) return { status: 'PENDING' };
    const { paid, ...missed } = tracking.missed.find(({ dateMissed }) => dateMissed === due) ?? {};
    if ('id' in missed && !paid) return { status: 'MISSED', missingRentLog: missed as Missed };
    const status = due <= acceptedUntil ? 'ACCEPTED' : tracking.status;
    if (status === 'REJECTED' || (deletedAt && status === 'PENDING')) return { status: 'UNTRACKABLE' };
    if (!paid && due > consentEnds) return { status: deletedAt ? 'UNTRACKABLE' : 'SEARCHING' };
    const history = { id: `${id}_${due}`, paymentDate: due, amount: payment.amount, ...paid };
    return { status: status === 'PENDING' ? 'READY_TO_TRACK' : 'PAID', history };
  };

  return dueDays(tracking, until)
    .filter((due) => !deletedAt || due <= until)
    .map((due) => {
      const [year, month] = due.split('-').map(Number);
      return { trackingId: id, due, year, month, paymentDay, rentAmount: payment.amount, ...outcomeOf(due) };
    });
};

/** Every tracked month and the next one due, newest first. A month that two trackings share belongs to the older. */
export const historyOf = (me: Me, now: Date) => {
  const months = me.tracking.settings.flatMap((tracking) => monthsOf(me, now, tracking));
  const byMonth = new Map(months.map((month) => [month.due.slice(0, 7), month]));
  return [...byMonth.values()].toSorted((one, other) => other.due.localeCompare(one.due));
};

export const totalOf = (months: TrackedMonth[]) => {
  const paid = months.filter(({ status }) => status === 'PAID');
  return { amount: paid.reduce((sum, { history }) => sum + (history?.amount ?? 0), 0), count: paid.length };
};
