import type { TenancyDocuments, TrackingReminder, TrackingSettingsReply } from '@/state/shared/tracking/api';
import type { TrackedPaymentDetail } from '@/state/types/rentRecords';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { add, DAY, find, newId, Refusal } from '../api.ts';
import { pdf } from '../pdf.ts';
import * as model from '../trackings.ts';
import type { Tracking } from '../trackings.ts';
import { transactionsUntil } from '../transactions.ts';
import type { World } from '../world.ts';

/** `settings` is newest first, so the running tracking comes first. */
export const start = () => ({ settings: [] as Tracking[], hasAcceptedTerms: false, reminderDate: '' });

/** Tracks the rent that every sandbox bank account pays. */
const trackUsualRent = (me: Me, since: Date, world: World) => {
  const agreement = pdf(['Tenancy agreement', `Tenant: ${me.account.firstName} ${me.account.lastName}`]);
  const base64 = Buffer.from(agreement).toString('base64');
  const file = { id: newId(), name: 'Tenancy agreement.pdf', type: 'application/pdf', base64 };
  world.files[file.id] = file;
  const linkedAt = since.getTime() - DAY;
  const bank = me.banks[0] ?? add(me.banks, { bank: 'thistle', linkedAt, refreshedAt: linkedAt });
  me.tracking.hasAcceptedTerms = true;
  return model.startTracking(me, since, {
    addressId: me.addresses[0].id,
    connectionId: bank.id,
    payment: { amount: 89_500, frequency: 'MONTHLY' },
    paymentDay: 1,
    transactionName: 'MARLOW LETTINGS RENT',
    documents: model.documentsOf(world, [file.id], since),
  });
};

export const finished: Stage = (me, now, world) => {
  trackUsualRent(me, new Date(model.monthOf(now, -11)), world).status = 'ACCEPTED';
};

const shown = (me: Me, now: Date, tracking: Tracking) => {
  const { missed: _missed, firstMonth: _firstMonth, transactionName: name, documents, ...setting } = tracking;
  const bank = model.bankOf(me, now, tracking);
  const { amount, frequency } = setting.payment;
  return {
    ...setting,
    trackingStatus: setting.deletedAt ? ('STOPPED' as const) : ('ACTIVE' as const),
    connectionStatus: bank && bank.status !== 'EXPIRED' ? ('CONNECTED' as const) : ('DISCONNECTED' as const),
    documents: documents.map((one) => ({ ...one, fileName: one.documentName, decodeFileName: one.documentName })),
    verifiedPayments: [
      { frequency, transactions: [{ name, amount: -amount }], connection: { institution: bank?.institution } },
    ],
    verifications: [],
  };
};

const allShown = ({ me, now }: Call) => me.tracking.settings.map((tracking) => shown(me, now, tracking));

const paymentDetail = ({ me, now, id }: Call): TrackedPaymentDetail => {
  const month = model.historyOf(me, now).find(({ history }) => history?.id === id);
  if (!month?.history) throw new Refusal(404, 'We could not find this payment.');
  const tracking = find(me.tracking.settings, month.trackingId);
  const { transactionName, payment } = tracking;
  const bank = model.bankOf(me, now, tracking);
  return {
    ...month.history,
    frequency: payment.frequency,
    payment: {
      institution: bank?.institution ?? undefined,
      verifiedPayment: { name: transactionName, frequency: payment.frequency },
      accountNumber: bank?.accounts[0].bic,
      sortCode: bank?.accounts[0].sortCode,
      transactionName,
    },
  };
};

/** The recent payments out, those nearest to the declared rent first. */
const rentTransactions = ({ me, now, query }: Call) => {
  find(me.banks, query.connectionId);
  const [page, limit] = [Number(query['paginate[page]']), Number(query['paginate[limit]'])];
  const distance = (amount: number) => Math.abs(amount + Number(query.amount));
  const transactions = transactionsUntil(now)
    .filter(({ amount, timestamp }) => amount < 0 && timestamp > model.monthOf(now, -2))
    .toSorted((one, other) => distance(one.amount) - distance(other.amount));
  return { transactions: transactions.slice((page - 1) * limit, page * limit) };
};

export const routes: Routes = {
  'GET /rent-tracker/v2/settings': (call): TrackingSettingsReply => {
    const { reminderDate: date } = call.me.tracking;
    return { settings: allShown(call), hasReminders: date !== '', moveInDate: { date } };
  },
  'GET /rent-tracker/settings': allShown,
  'GET /rent-tracker/settings/:id': ({ me, now, id }) => {
    const { amount, count } = model.totalOf(model.historyOf(me, now).filter(({ trackingId }) => trackingId === id));
    return { ...shown(me, now, find(me.tracking.settings, id)), totalAmount: amount, transactionsCount: count };
  },
  'DELETE /rent-tracker/settings': ({ me, now }) => model.stopTracking(me, now),
  'PUT /rent-tracker/settings/:id/documents': ({ me, now, world, id, body }: Call<TenancyDocuments>) => {
    const tracking = find(me.tracking.settings, id);
    tracking.documents = model.documentsOf(world, body.documents, now);
    model.setProofStatus(tracking, body.documents.length ? 'PENDING' : 'NO_UPLOAD', now);
  },

  'GET /rent-tracker/history': ({ me, now, query: { startDate = '', endDate = '9999' } }) =>
    model.historyOf(me, now).filter(({ due }) => due >= startDate && due.slice(0, 7) <= endDate),
  'GET /rent-tracker/history/total-amount': ({ me, now }) => model.totalOf(model.historyOf(me, now)),
  'GET /rent-tracker/history/:id': paymentDetail,

  'GET /rent-tracker/crain': ({ me }) => ({ status: me.tracking.hasAcceptedTerms }),
  'PUT /rent-tracker/crain': ({ me }) => ({ status: (me.tracking.hasAcceptedTerms = true) }),
  'PUT /renter-moving/reminder/rent-tracking': ({ me, body }: Call<TrackingReminder>) =>
    void (me.tracking.reminderDate = body.reminderDate),
  'GET /rent-tracker/address': ({ me }) =>
    me.addresses.toSorted((one, other) => other.startDate.localeCompare(one.startDate))[0],
  'GET /rent-tracker/rent-transactions': rentTransactions,
  'GET /rent-tracker/rent-transactions/v2': rentTransactions,
};

/** A control for the running tracking. */
const onTracking = (
  label: string,
  run: (tracking: Tracking, me: Me, now: Date, world: World) => void,
  appliesTo: (tracking: Tracking, me: Me, now: Date) => boolean = () => true,
): Control => ({
  label,
  appliesTo: (me, now) => me.tracking.settings.some((one) => !one.deletedAt && appliesTo(one, me, now)),
  run: (me, now, world) => run(model.runningTracking(me)!, me, now, world),
});

const decide = (label: string, status: Tracking['status'], subject: string, text: string) =>
  onTracking(
    label,
    (tracking, { account }, now, world) => {
      model.setProofStatus(tracking, status, now);
      world.mail({ to: account.email, subject, text, button: 'See Rent Tracking', link: '/simplified-rt/rent-detail' });
    },
    (tracking) => tracking.status !== status,
  );

/** Moves the clock to the day after the next rent is due, and returns the due day. */
const passNextDueDay = (tracking: Tracking, now: Date, world: World) => {
  const due = model.dueDays(tracking, now.toISOString()).at(-1)!;
  world.advance(Date.parse(due) + DAY - now.getTime());
  return due;
};

const lastPaid = ({ id, missed }: Tracking, me: Me, now: Date) =>
  model
    .historyOf(me, now)
    .find(
      ({ trackingId, status, due }) =>
        trackingId === id && status === 'PAID' && !missed.some(({ dateMissed }) => dateMissed === due),
    );

export const controls = {
  setUp: {
    label: 'The renter sets up rent tracking for their home',
    appliesTo: (me) => me.addresses.length > 0,
    run: (me, now, world) => void trackUsualRent(me, now, world),
  },
  accept: decide(
    'Our team accepts the proof of tenancy',
    'ACCEPTED',
    'Your rent is being tracked',
    'We have checked your proof of tenancy. From now on we report each rent payment.',
  ),
  reject: decide(
    'Our team rejects the proof of tenancy',
    'REJECTED',
    'We need another proof of tenancy',
    'Your document doesn’t show your name and address. Please send another document, such as your tenancy agreement.',
  ),
  stop: onTracking('Our team stops the rent tracking', (_tracking, me, now) => model.stopTracking(me, now)),
  monthPaid: onTracking(
    'The next rent day passes, for everyone, and this renter pays',
    (tracking, _me, now, world) => void passNextDueDay(tracking, now, world),
  ),
  monthMissed: onTracking(
    'The next rent day passes, for everyone, and this renter’s rent isn’t found',
    (tracking, _me, now, world) => model.missRent(tracking, passNextDueDay(tracking, now, world)),
  ),
  missLatest: onTracking(
    'The latest tracked rent turns out to be missing',
    (tracking, me, now) => model.missRent(tracking, lastPaid(tracking, me, now)!.due),
    (tracking, me, now) => Boolean(lastPaid(tracking, me, now)),
  ),
} satisfies Controls;
