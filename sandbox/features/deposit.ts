import type { PayRequest, RefundRequest } from '@/features/deposit-free/api';
import type {
  DepositPaymentStatus,
  DepositQuoteType,
  DepositStatus,
  DepositType,
  TenancyAgreementDetails,
  TenancyAgreementWithQuote,
  TenantUser,
  TenantUserPayment,
} from '@/state/types/tenancyRecords';
import type { Call, Control, Controls, Me, Routes, Stage } from '../api.ts';
import { Refusal, add, dayFrom, externalUrl, find } from '../api.ts';
import type { Order, World } from '../world.ts';

type Agreement = {
  id: string;
  depositType: DepositType;
  startDate: string;
  endDate: string;
  housemates: TenantUser[];
  /** The id of the latest order at the hosted checkout, and when it was made. */
  order?: string;
  orderedAt?: string;
  outcome?: 'declined' | 'transferred' | 'refunded';
  refundConditions?: string[];
  /** The tenancy ended before the deposit was paid. */
  isWithdrawn?: boolean;
};

export const start = (): Agreement[] => [];

const AGENT = { agentFirstName: 'Helen', agentLastName: 'Marlow', agencyName: 'Marlow Lettings' };
const ADDRESS = { houseName: 'Flat 2', street: '14 Linden Grove', town: 'Bristol', postCode: 'BS6 5RT' };
const RENT = 1250;
const CASH = { id: 'cash', amount: 1462.3, depositAmount: 1442.3, adminFees: 20 };
const QUOTE = {
  id: 'quote',
  amount: 288.46,
  insuranceAmount: 230.77,
  taxesAmount: 27.69,
  adminFees: 30,
  cashDepositAmount: CASH.depositAmount,
};
const AVERAGE_QUOTE = { ...QUOTE, amount: 245.04, insuranceAmount: 192, taxesAmount: 23.04, cashDepositAmount: 1200 };

const isInsurance = ({ depositType }: Agreement) => depositType === 'DEPOSIT_FREE_INSURANCE';
const priceOf = (agreement: Agreement) => (isInsurance(agreement) ? QUOTE : CASH).amount;
const orderOf = ({ order }: Agreement, world: World) => world.orders.find(({ id }) => id === order);
const isPaid = (agreement: Agreement, world: World) => orderOf(agreement, world)?.state === 'paid';

/** The latest agreement that still stands: the one that a payment goes to. */
const currentOf = (me: Me): Agreement | undefined =>
  me.deposit.findLast(({ outcome, isWithdrawn }) => outcome !== 'declined' && outcome !== 'refunded' && !isWithdrawn);

const agreementOf = (me: Me, id: string) => {
  const agreement = find(me.deposit, id);
  if (agreement.isWithdrawn) throw new Refusal(404, 'This tenancy has ended, so there is no deposit to pay');
  return agreement;
};

type Standing = { depositStatus: DepositStatus; paymentStatus?: DepositPaymentStatus };

const standings: Record<string, Standing | undefined> = {
  declined: { depositStatus: 'DECLINED' },
  transferred: { depositStatus: 'ACTIVE', paymentStatus: 'TRANSFERRED' },
  refunded: { depositStatus: 'REFUNDED', paymentStatus: 'TRANSFERRED' },
} satisfies Record<NonNullable<Agreement['outcome']>, Standing>;

const standingOf = (agreement: Agreement, world: World): Standing => {
  const final = standings[agreement.outcome ?? ''];
  if (final) return final;
  const state = orderOf(agreement, world)?.state;
  if (state === 'paid') return { depositStatus: 'ACCEPTED', paymentStatus: 'PAID' };
  return { depositStatus: 'NEW', paymentStatus: state === 'declined' ? 'FAILED' : undefined };
};

const detailsOf = (agreement: Agreement, { account }: Me, world: World): TenancyAgreementDetails => ({
  ...AGENT,
  tenancyId: agreement.id,
  depositType: agreement.depositType,
  startDate: agreement.startDate,
  endDate: agreement.endDate,
  address: ADDRESS,
  landlordName: `${AGENT.agentFirstName} ${AGENT.agentLastName}`,
  rentAmount: RENT,
  paymentFrequency: 'Monthly',
  tenantUsers: [
    {
      firstName: account.firstName,
      lastName: account.lastName,
      depositStatus: standingOf(agreement, world).depositStatus,
    },
    ...agreement.housemates,
  ],
});

const quoteTypeOf = (me: Me): DepositQuoteType => {
  const rate = me.creditCheck.result.creditScore?.creditScoreRate;
  if (rate === 'POOR') return 'UNKNOWN';
  if (currentOf(me)) return 'REAL';
  return rate ? 'DEFAULT' : 'STATIC';
};

const withQuote = (me: Me, world: World): TenancyAgreementWithQuote => {
  const agreement = currentOf(me);
  const quoteType = quoteTypeOf(me);
  if (!agreement) return { quoteType, quote: { STATIC: AVERAGE_QUOTE, DEFAULT: QUOTE }[quoteType as string] };
  const tenancyAgreement = { ...detailsOf(agreement, me, world), tenantUser: standingOf(agreement, world) };
  return { quoteType, tenancyAgreement, quote: QUOTE, cashDeposit: CASH };
};

export const status = (
  me: Me,
  _now: Date,
  world: World,
): { isEligibleForFDI: boolean; depositAgreement: TenancyAgreementWithQuote } => ({
  isEligibleForFDI: true,
  depositAgreement: withQuote(me, world),
});

/** Refuses to act on an agreement that is over, paid or being paid, and expires its last checkout. */
const closeCheckout = (agreement: Agreement, world: World) => {
  if (isPaid(agreement, world)) throw new Refusal(409, 'This deposit has already been paid');
  if (agreement.outcome) throw new Refusal(409, 'You have declined this invite');
  world.closeCheckouts([agreement.order]);
};

/** Links to the paid agreement, its papers and its refund: nothing in the app leads there. */
const receiptFor = ({ account }: Me, { id }: Agreement) => ({
  to: account.email,
  subject: 'Your deposit payment',
  text: 'Thank you for your payment. You are ready to rent.',
  button: 'See your agreement',
  link: `/deposit-free/review-accept-paid-invite/${id}`,
});

const openCheckout = (me: Me, agreement: Agreement, now: Date, world: World, urls: Pick<Order, 'paid' | 'left'>) => {
  const { id } = world.checkout({
    ...urls,
    declined: urls.paid,
    title: isInsurance(agreement) ? 'Nuvaro™ deposit replacement insurance' : 'Cash deposit',
    amount: Math.round(priceOf(agreement) * 100),
    receipt: receiptFor(me, agreement),
  });
  Object.assign(agreement, { order: id, orderedAt: now.toISOString() });
  return id;
};

const POLICY_DOCUMENTS = ['Policy wording', 'Insurance product information'];

export const routes: Routes = {
  'GET /tenancy-agreement/getTenancyAgreementWithQuoteByUser': ({ me, world }) => withQuote(me, world),
  'GET /tenancy-agreement/:id': ({ me, id, world }): TenancyAgreementDetails => {
    const address = { line1: 'Flat 2, 14', street: 'Linden Grove', town: ADDRESS.town, postCode: ADDRESS.postCode };
    return { ...detailsOf(agreementOf(me, id), me, world), address };
  },
  'GET /tenancy-agreement/:id/with-dfi-data': ({ me, id, world }): TenancyAgreementWithQuote => ({
    tenancyAgreement: detailsOf(agreementOf(me, id), me, world),
    quote: QUOTE,
    cashDeposit: CASH,
  }),
  'GET /tenancy-agreement/:id/tenant-user': ({ me, id, world, headers }): TenantUserPayment => {
    const agreement = agreementOf(me, id);
    const payment = {
      ...standingOf(agreement, world),
      paymentType: agreement.depositType,
      paymentAmount: priceOf(agreement),
    };
    if (!isPaid(agreement, world)) return payment;
    return {
      ...payment,
      paymentDate: agreement.orderedAt,
      paymentReferenceId: `${isInsurance(agreement) ? 'NUV' : 'MYD'}-${id.slice(0, 8).toUpperCase()}`,
      dfiDocuments: (isInsurance(agreement) ? POLICY_DOCUMENTS : []).map((name) => ({
        name,
        uri: externalUrl(headers, `/sandbox/site/${name.replaceAll(' ', '-')}`),
      })),
    };
  },
  'POST /tenancy-agreement/:id/pay': ({ me, id, body, now, world }: Call<PayRequest>) => {
    const agreement = agreementOf(me, id);
    if (body.paymentType && body.paymentType !== agreement.depositType) {
      throw new Refusal(400, 'Your agent doesn’t offer this kind of deposit');
    }
    closeCheckout(agreement, world);
    return openCheckout(me, agreement, now, world, { paid: body.redirectUri, left: body.cancelRedirectUri });
  },
  'POST /tenancy-agreement/:id/decline': ({ me, id, world }) => {
    const agreement = agreementOf(me, id);
    closeCheckout(agreement, world);
    agreement.outcome = 'declined';
  },
  'POST /tenancy-agreement/:id/refund-payment': ({ me, id, body, world }: Call<RefundRequest>) => {
    const agreement = agreementOf(me, id);
    if (!body.conditions?.length) throw new Refusal(400, 'At least one condition is required');
    if (!isInsurance(agreement) || standingOf(agreement, world).paymentStatus !== 'PAID') {
      throw new Refusal(409, 'This payment can’t be refunded');
    }
    Object.assign(agreement, { outcome: 'refunded', refundConditions: body.conditions });
  },
};

const invite = (me: Me, now: Date, depositType: DepositType): Agreement =>
  add(me.deposit, {
    depositType,
    startDate: dayFrom(now, 21),
    endDate: dayFrom(now, 385),
    housemates:
      depositType === 'CASH_DEPOSIT'
        ? []
        : [
            { firstName: 'Tom', lastName: 'Barlow', depositStatus: 'ACTIVE' },
            { firstName: 'Mei', lastName: 'Lindqvist', depositStatus: 'NEW' },
          ],
  });

export const finished: Stage = (me, now) => void invite(me, now, 'DEPOSIT_FREE_INSURANCE');

export const standard: Stage = (me, now) => {
  me.deposit = [];
  invite(me, now, 'CASH_DEPOSIT');
};

export const premium: Stage = (me, now, world) => {
  me.deposit = [];
  const agreement = invite(me, now, 'DEPOSIT_FREE_INSURANCE');
  const order = openCheckout(me, agreement, now, world, { paid: '/home', left: '/home' });
  world.settle(find(world.orders, order), 'paid');
};

const invitation = (depositType: DepositType, label: string): Control => ({
  label,
  run: (me, now, world) =>
    world.mail({
      to: me.account.email,
      subject: `${AGENT.agencyName} invites you to pay your deposit`,
      text: `Your tenancy at ${ADDRESS.street} is ready for you to accept.`,
      button: 'See the invite',
      link: `/deposit-free/dfi-invite-to-rent/${invite(me, now, depositType).id}`,
    }),
});

const undecided = (me: Me): TenantUser[] =>
  currentOf(me)?.housemates.filter(({ depositStatus }) => depositStatus === 'NEW') ?? [];

const housemates = (depositStatus: DepositStatus, label: string): Control => ({
  label,
  appliesTo: (me) => undecided(me).length > 0,
  run: (me) => {
    for (const housemate of undecided(me)) housemate.depositStatus = depositStatus;
  },
});

/** What the end of the tenancy withdraws. A payment that is being processed has to end first. */
const unpaidOf = (me: Me, world: World): Agreement[] =>
  me.deposit.filter((one) => {
    const state = orderOf(one, world)?.state;
    return !one.outcome && !one.isWithdrawn && state !== 'paid' && state !== 'pending';
  });

const paidOf = (me: Me, world: World): Agreement[] => me.deposit.filter((one) => !one.outcome && isPaid(one, world));

export const controls = {
  inviteInsurance: invitation('DEPOSIT_FREE_INSURANCE', 'An agent invites the renter to take out Nuvaro™'),
  inviteCash: invitation('CASH_DEPOSIT', 'An agent invites the renter to pay a cash deposit'),
  housemateAccepts: housemates('ACCEPTED', 'The other tenant accepts the invite'),
  housemateDeclines: housemates('DECLINED', 'The other tenant declines the invite'),
  tenancyEnds: {
    label: 'The tenancy ends before its deposit is paid',
    appliesTo: (me, _now, world) => unpaidOf(me, world).length > 0,
    run: (me, _now, world) => {
      for (const agreement of unpaidOf(me, world)) {
        world.closeCheckouts([agreement.order]);
        agreement.isWithdrawn = true;
      }
    },
  },
  transfer: {
    label: 'Our team passes the payment on, which ends the time for a refund',
    appliesTo: (me, _now, world) => paidOf(me, world).length > 0,
    run: (me, _now, world) => {
      for (const agreement of paidOf(me, world)) agreement.outcome = 'transferred';
    },
  },
} satisfies Controls;
