import type { IconName } from '@/assets/icons/glyphs';
import { DATE_FORMAT_WITH_SPACES, formatDate } from '../dates';
import type { DateValue } from '../dates';
import type { ColorName, StatusName } from '../theme';
import type { DOCUMENT_STATUSES, TRACKING_PAYMENT_STATUSES } from './rentTracking';

type Variant = {
  icon: IconName;
  /** For the standalone icon. */
  color: ColorName;
  /** At the end of a row. */
  sectionColor: ColorName;
  /** Shown before the date. */
  label?: string;
};

/** The style of a tracked rent month, by status. */
const variants = {
  PENDING: { icon: 'rt-clock', color: 'primary', sectionColor: 'primary', label: 'Due on - ' },
  PAID: { icon: 'rt-tick', color: 'success', sectionColor: 'success', label: 'Tracked - ' },
  LATE: { icon: 'rt-clock', color: 'darkYellow', sectionColor: 'darkYellow', label: 'due on ' },
  MISSED: { icon: 'rt-error', color: 'darkPink', sectionColor: 'darkPink', label: 'Missing Payment - ' },
  UNTRACKABLE: { icon: 'rt-cancel', color: 'grey2Light', sectionColor: 'iconLightGray01', label: 'Not tracked - ' },
  NONE: { icon: 'rt-circle', color: 'textColor', sectionColor: 'darkBlue' },
  SEARCHING: { icon: 'search', color: 'textColor', sectionColor: 'primary', label: 'Searching - ' },
  READY_TO_TRACK: { icon: 'rt-tick', color: 'primary', sectionColor: 'primary', label: 'Ready to track - ' },
} satisfies Record<TrackedPaymentStatus, Variant>;

type TrackedPaymentStatus = keyof typeof TRACKING_PAYMENT_STATUSES;

type Asked = { theme: Record<ColorName, string>; status?: string | null; date?: DateValue | null };

/** The icon, colours and comment of a tracked payment; undefined for an unknown status. */
export const getStatusPresentation = ({ theme, status, date }: Asked) => {
  if (!status || !Object.hasOwn(variants, status)) return undefined;
  const { icon, color, sectionColor, label }: Variant = variants[status as TrackedPaymentStatus];
  const comment = label && date ? label + formatDate(date, DATE_FORMAT_WITH_SPACES) : undefined;
  return { icon, color: theme[color], sectionColor: theme[sectionColor], comment };
};

type ProofStatus = keyof typeof DOCUMENT_STATUSES;

/** The status line of a tracking's proof of tenancy. An accepted one has none. */
export const statusText: Readonly<Partial<Record<ProofStatus, string>>> = {
  PENDING: 'Proof of Tenancy pending verification',
  REJECTED: 'Message from Referencing Team',
  NO_UPLOAD: 'No proof of tenancy',
};

export const statusIcon: Readonly<Record<ProofStatus, StatusName>> = {
  PENDING: 'pending',
  REJECTED: 'fail',
  NO_UPLOAD: 'fail',
  ACCEPTED: 'success',
};
