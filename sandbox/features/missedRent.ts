import type { MissedPaymentTransaction, MissedRentTransactions } from '@/state/missingRentPayment';
import type { ManualTrack, MissedRentAnswer } from '@/state/shared/tracking/missedApi';
import type { Call, Controls, Me, Routes } from '../api.ts';
import { find, Refusal } from '../api.ts';
import { bankOf, dueDays, runningTracking } from '../trackings.ts';
import type { Missed } from '../trackings.ts';
import { transactionsUntil } from '../transactions.ts';

export const start = () => ({ hasFoundNotice: false });

/** A missed rent can be answered for after its tracking has stopped. */
const findMissed = (me: Me, id: string) => {
  for (const tracking of me.tracking.settings) {
    const missed = tracking.missed.find((one) => one.id === id);
    if (missed) return { tracking, missed };
  }
  throw new Refusal(404, 'We could not find this missed payment.');
};

const unpaid = (me: Me) => runningTracking(me)?.missed.filter(({ paid }) => !paid) ?? [];

/** The rent was paid, but under a name that the tracker doesn't know: at once if it is monthly, else in two parts. */
const rentPayments = ({ id, amount, frequency, dateMissed }: Missed) => {
  const half = Math.round(amount / 2);
  return (frequency === 'MONTHLY' ? [amount] : [half, amount - half]).map((part, index) => ({
    id: `${id}-${index}`,
    name: index === 0 ? 'TRANSFER TO LANDLORD' : 'TRANSFER TO LANDLORD 2',
    amount: -part,
    timestamp: dateMissed,
  }));
};

const candidates = (me: Me, now: Date, id: string): MissedPaymentTransaction[] => {
  const { tracking, missed } = findMissed(me, id);
  const bank = bankOf(me, now, tracking);
  const others = transactionsUntil(now).filter(
    ({ amount, name, timestamp }) =>
      amount < 0 && !name.endsWith('RENT') && timestamp.startsWith(missed.dateMissed.slice(0, 7)),
  );
  return (bank ? [...others, ...rentPayments(missed)] : [])
    .toSorted((one, other) => other.timestamp.localeCompare(one.timestamp))
    .map((one) => ({ ...one, createdAt: one.timestamp, bankLogo: bank?.institution?.logo }));
};

export const routes: Routes = {
  'GET /rent-tracker/missed': ({ me, query: { missingRentLogId } }) =>
    missingRentLogId
      ? me.tracking.settings.flatMap(({ missed }) => missed.filter(({ id, paid }) => id === missingRentLogId && !paid))
      : unpaid(me),
  'PUT /rent-tracker/missed/:id/notified': ({ me, id }) => void (findMissed(me, id).missed.isNotified = true),
  'PUT /rent-tracker/missed/:id/action': ({ me, id, body }: Call<MissedRentAnswer>) =>
    void Object.assign(findMissed(me, id).missed, { isActionTaken: true, actionTaken: body.actionTaken }),

  'GET /rent-tracker/transactions': ({ me, now, query }): MissedRentTransactions => {
    const { tracking } = findMissed(me, query.missingRentLogId);
    const month = Number(query['filter[missedForMonth]']);
    const transactions = candidates(me, now, query.missingRentLogId).filter(
      ({ timestamp }) => Number(timestamp.slice(5, 7)) === month,
    );
    const transactionReference = {
      bankLogo: bankOf(me, now, tracking)?.institution?.logo,
      transactionName: tracking.transactionName,
      transactionAmount: tracking.payment.amount,
      createdAt: dueDays(tracking, '')[0],
    };
    return { transactions, totalTransactionsCount: transactions.length, transactionReference };
  },
  'POST /rent-tracker/missed/track/manually': ({ me, now, body }: Call<ManualTrack>) => {
    const { tracking, missed } = findMissed(me, body.missingRentLogId);
    const offered = candidates(me, now, missed.id);
    const chosen = body.transactionIds.map((id) => find(offered, id));
    const amount = chosen.reduce((sum, one) => sum - one.amount, 0);
    if (amount !== missed.amount) return { status: false };
    Object.assign(missed, { isActionTaken: true, paid: { paymentDate: chosen[0].timestamp, amount } });
    if (body.savePreference) tracking.transactionName = chosen[0].name;
    return { status: true };
  },

  'GET /rent-tracker/missed/automatically-tracked/popup': ({ me }) => ({ shouldShow: me.missedRent.hasFoundNotice }),
  'PUT /rent-tracker/missed/automatically-tracked/popup': ({ me }) => void (me.missedRent.hasFoundNotice = false),
};

export const controls = {
  paidInParts: {
    label: 'The missed rents were paid in two parts',
    appliesTo: (me) => unpaid(me).some(({ frequency }) => frequency === 'MONTHLY'),
    run: (me) => {
      for (const missed of unpaid(me)) missed.frequency = 'OTHER';
    },
  },
  found: {
    label: 'The tracker finds a missed rent by itself',
    appliesTo: (me) => unpaid(me).length > 0,
    run: (me) => {
      const [missed] = unpaid(me);
      missed.paid = { paymentDate: missed.dateMissed, amount: missed.amount };
      me.missedRent.hasFoundNotice = true;
    },
  },
} satisfies Controls;
