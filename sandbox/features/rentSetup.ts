import type { NewTracking } from '@/state/shared/tracking/api';
import type { SessionStep, SessionSubmission } from '@/state/shared/tracking/sessionApi';
import type { RentTrackingSessionReply, SetupStep, SetupValues } from '@/state/types/setupSession';
import type { Call, Me, Routes } from '../api.ts';
import { find, newId, Refusal } from '../api.ts';
import { documentsOf, monthOf, runningTracking, startTracking } from '../trackings.ts';
import { transactionsUntil } from '../transactions.ts';
import { shownRent } from './rent.ts';

type Verdict = NonNullable<RentTrackingSessionReply['depositPageDetails']>;

/** `state` is the step that comes next. `questions` are open until the deposit step has answered them. */
type Session = SetupValues & { id: string; state: SetupStep; questions: Verdict | null; firstMonth: string | null };

export const start = () => ({ session: null as Session | null });

const noPayment = { transactionId: null, questions: null, firstMonth: null };

const newSession = (): Session => ({
  id: newId(),
  state: 'ADDRESS_PAGE',
  address: null,
  addressId: null,
  rentAmount: null,
  paymentFrequency: null,
  paymentDate: null,
  payeeName: null,
  connectionId: null,
  documentRefs: null,
  ...noPayment,
});

const reply = (session: Session | null): RentTrackingSessionReply => {
  if (!session) return { nextStep: null, session: null };
  const { questions, firstMonth: _firstMonth, ...shown } = session;
  return { nextStep: session.state, session: shown, depositPageDetails: questions ?? undefined };
};

const sessionOf = ({ rentSetup: { session } }: Me, id: string) => {
  if (session?.id !== id) throw new Refusal(404, 'This setup has ended.');
  return session;
};

const firstOpenStep = (session: Session): SetupStep => {
  if (!session.addressId) return session.address ? 'DATE_DETAILS' : 'ADDRESS_PAGE';
  if (!session.rentAmount) return 'RENT_PAYMENT_DETAIL';
  if (!session.connectionId) return 'CONNECTION_SELECT';
  if (!session.transactionId) return 'TRANSACTION_SELECT';
  if (session.questions) return 'DEPOSIT_PAGE';
  return session.documentRefs?.length ? 'REVIEW' : 'UPLOAD_TENANCY_PROOF';
};

/** From this day on, a payment may be meant for the following month. */
const LATE_IN_MONTH = 22;

const monthName = (month: string) =>
  new Date(month).toLocaleDateString('en-GB', { month: 'long', year: 'numeric', timeZone: 'UTC' });

/** What has to be asked about a payment that is more than 5 % or three days off the declared rent. */
const questionsAbout = (transactionId: string, { rentAmount, paymentDate }: Session, now: Date) => {
  const { amount, timestamp } = find(transactionsUntil(now), transactionId);
  const paidOn = new Date(timestamp);
  const daysApart = Math.abs(paidOn.getUTCDate() - Number(paymentDate));
  const doesTransactionAmountMatch = Math.abs(-amount / 100 / Number(rentAmount) - 1) <= 0.05;
  const doesTransactionDateMatch = Math.min(daysApart, 31 - daysApart) <= 3;
  const status = paidOn.getUTCDate() >= LATE_IN_MONTH;
  if (doesTransactionAmountMatch && doesTransactionDateMatch && !status) return null;
  const months = status ? [monthOf(paidOn), monthOf(paidOn, 1)].map(monthName) : [];
  return { doesTransactionAmountMatch, doesTransactionDateMatch, verifyRentMonth: { status, months } };
};

const changesOf = ({ me, now, world, body }: Call<SessionStep>, session: Session): Partial<Session> => {
  switch (body.state) {
    case 'ADDRESS_PAGE':
      return { address: body.address, addressId: null };
    case 'DATE_DETAILS': {
      const { id, startDate: _startDate, ...address } = find(me.addresses, body.addressId);
      return { address, addressId: id };
    }
    case 'RENT_PAYMENT_DETAIL':
      return { ...body, connectionId: null, ...noPayment };
    case 'CONNECTION_SELECT':
      return body.connectionId === session.connectionId
        ? {}
        : { connectionId: find(me.banks, body.connectionId).id, ...noPayment };
    case 'TRANSACTION_SELECT':
      return { ...noPayment, ...body, questions: questionsAbout(body.transactionId, session, now) };
    case 'DEPOSIT_PAGE': {
      const month = body.initialRentTrackingMonth;
      const firstMonth = month ? monthOf(new Date(`1 ${month} UTC`)) : null;
      return { questions: null, firstMonth, paymentDate: body.paymentDate ?? session.paymentDate };
    }
    case 'UPLOAD_TENANCY_PROOF': {
      const ids = body.documentRefs.map(({ documentRefId }) => documentRefId);
      return { documentRefs: documentsOf(world, ids, now) };
    }
    default:
      throw new Refusal(400, 'This is not a step of the setup.');
  }
};

const takeStep = (call: Call<SessionStep>) => {
  const session = sessionOf(call.me, call.id);
  Object.assign(session, changesOf(call, session));
  session.state = firstOpenStep(session);
  // A renter who goes through an unfinished setup again is shown each step, with its answers.
  if (call.body.state === 'DATE_DETAILS' && session.state !== 'REVIEW') session.state = 'RENT_PAYMENT_DETAIL';
  return reply(session);
};

const submitSession = ({ me, now, world, body }: Call<SessionSubmission>) => {
  const session = sessionOf(me, body.sessionId);
  if (!body.acceptedTnC || !me.tracking.hasAcceptedTerms) throw new Refusal(400, 'Please accept the terms first.');
  if (firstOpenStep(session) !== 'REVIEW') throw new Refusal(422, 'Please complete every step first.');
  const { name, timestamp } = find(transactionsUntil(now), session.transactionId!);
  const files = session.documentRefs!.map(({ documentRefId }) => documentRefId);
  startTracking(me, now, {
    addressId: session.addressId!,
    connectionId: session.connectionId!,
    payment: { amount: session.rentAmount! * 100, frequency: session.paymentFrequency! },
    paymentDay: session.paymentDate!,
    transactionName: name,
    firstMonth: session.firstMonth ?? timestamp.slice(0, 7),
    documents: documentsOf(world, files, now),
  });
  me.tracking.reminderDate = '';
  me.rentSetup.session = null;
  return reply({ ...session, state: 'FINALISED' });
};

/** A rent without an amount was abandoned before its payments were chosen. */
const unusedRents = (me: Me) =>
  me.rent.items.filter(({ id, amount }) => amount && !runningTracking(me)?.rentIds.includes(id));

/** Tracks a rent item. Only a proof of tenancy that comes with it waits for our team. */
const trackRents = ({ me, now, world, body: { addressId, rentIds, documents = [] } }: Call<NewTracking>) => {
  const rent = find(me.rent.items, rentIds[0]);
  if (!unusedRents(me).includes(rent)) throw new Refusal(409, 'This rent is tracked already, or has no amount.');
  const [evidence] = rent.automaticVerificationItems;
  const payment = transactionsUntil(now).find(({ id }) =>
    evidence?.transactions?.some(({ sourceTransactionId }) => sourceTransactionId === id),
  );
  startTracking(me, now, {
    addressId,
    rentIds,
    connectionId: evidence?.connectionId ?? me.banks[0]?.id ?? '',
    payment: { amount: rent.amount! * 100, frequency: rent.frequency ?? 'MONTHLY' },
    paymentDay: payment ? new Date(payment.timestamp).getUTCDate() : 1,
    transactionName: payment?.name ?? (rent.payee ?? 'Rent').toUpperCase(),
    firstMonth: payment?.timestamp.slice(0, 7) ?? monthOf(now),
    documents: documentsOf(world, documents, now),
    status: documents.length ? 'PENDING' : 'ACCEPTED',
  });
  me.tracking.reminderDate = '';
};

export const routes: Routes = {
  'GET /rent-tracker/session/v2': ({ me }) => reply(me.rentSetup.session),
  'POST /rent-tracker/session/v2': ({ me }) => reply((me.rentSetup.session ??= newSession())),
  'PUT /rent-tracker/session/v2/:id': takeStep,
  'DELETE /rent-tracker/session/:id': ({ me, id }) => {
    sessionOf(me, id);
    me.rentSetup.session = null;
  },
  'POST /rent-tracker/settings/v3': submitSession,

  'GET /rent-tracker/unused-rent': (call) => unusedRents(call.me).map((rent) => shownRent(rent, call)),
  'POST /rent-tracker/settings': trackRents,
};
