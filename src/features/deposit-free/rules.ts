import { DATE_FORMAT, formatDate } from '@/core/dates';
import type {
  DepositPaymentStatus,
  DepositType,
  TenancyAgreementDetails,
  TenantUser,
  TenantUserPayment,
} from '@/state/types/tenancyRecords';
import { declinedPath, invitePath, reviewPath } from './paths';

export const isInsurance = (kind: DepositType | null | undefined) => kind === 'DEPOSIT_FREE_INSURANCE';

/** The kind may come from a URL's query, so anything else becomes null. */
export const setPaymentType = (kind: unknown): DepositType | null =>
  kind === 'DEPOSIT_FREE_INSURANCE' || kind === 'CASH_DEPOSIT' ? kind : null;

/** A transferred payment was paid, and has since been passed on. */
export const isPaid = (status?: DepositPaymentStatus) => status === 'PAID' || status === 'TRANSFERRED';

/** The page that replaces a payment: the review of a paid deposit, or an invitation that isn't accepted yet. */
export const pathBeforePayment = (id: string, status?: DepositPaymentStatus, isAccepted = false) => {
  if (isPaid(status)) return reviewPath(id);
  return isAccepted || status === 'FAILED' ? undefined : invitePath(id);
};

export const isRefundable = ({ paymentStatus, paymentType }: TenantUserPayment) =>
  paymentStatus === 'PAID' && paymentType !== 'CASH_DEPOSIT';

/** The page of a payment's outcome; undefined while it has none. */
export const outcomePathOf = (id: string, { paymentStatus }: TenantUserPayment) => {
  if (isPaid(paymentStatus)) return reviewPath(id);
  return paymentStatus === 'FAILED' ? declinedPath(id) : undefined;
};

export const countAccepted = (tenants: TenantUser[]) =>
  tenants.filter(({ depositStatus }) => depositStatus === 'ACCEPTED' || depositStatus === 'ACTIVE').length;

export const inviteAddressOf = ({ address }: TenancyAgreementDetails) =>
  Object.values(address ?? {})
    .filter(Boolean)
    .join(', ');

export const reviewAddressOf = ({ address }: TenancyAgreementDetails) => {
  const { line1, street, town, postCode } = address ?? {};
  return [[line1, street].filter(Boolean).join(' '), town, postCode].filter(Boolean).join(', ');
};

/** The dates as text; a missing one is empty. */
export const formatDates = (...dates: (string | undefined)[]) =>
  dates.map((date) => (date ? formatDate(date, DATE_FORMAT) : ''));

const rentUnits: Record<string, string | undefined> = { Monthly: 'pcm', Weekly: 'pcw', Daily: 'pcd', Yearly: 'pcy' };

export const paymentFrequencyFormatter = (frequency = '') => rentUnits[frequency] ?? '';

/** The values of a form of checkboxes. A box that was never touched has none. */
export type Checks = Record<string, boolean>;

/** The names of the ticked boxes, in the order in which they were first touched. */
export const tickedOf = (values: Partial<Checks>) => Object.keys(values).filter((name) => values[name] === true);
