import type { IconName } from '@/assets/icons/glyphs';
import { DATE_FORMAT_WITH_SPACES, formatDate } from '../dates';
import type { DateValue } from '../dates';
import type { ColorName, StatusName } from '../theme';
import type { DOCUMENT_STATUSES, TRACKING_PAYMENT_STATUSES } from './rentTracking';

type Look = {
  icon: IconName;
  /** For the standalone icon. */
  color: ColorName;
  /** At the end of a row. */
  sectionColor: ColorName;
  /** Shown before the date. */
  words?: string;
};

/** The style of a tracked rent month, by status. */
const looks = {
  PENDING: { icon: 'rt-clock', color: 'primary', sectionColor: 'primary', words: 'Due on - ' },
  PAID: { icon: 'rt-tick', color: 'success', sectionColor: 'success', words: 'Tracked - ' },
  LATE: { icon: 'rt-clock', color: 'darkYellow', sectionColor: 'darkYellow', words: 'due on ' },
  MISSED: { icon: 'rt-error', color: 'darkPink', sectionColor: 'darkPink', words: 'Missing Payment - ' },
  UNTRACKABLE: { icon: 'rt-cancel', color: 'grey2Light', sectionColor: 'iconLightGray01', words: 'Not tracked - ' },
  NONE: { icon: 'rt-circle', color: 'textColor', sectionColor: 'darkBlue' },
  SEARCHING: { icon: 'search', color: 'textColor', sectionColor: 'primary', words: 'Searching - ' },
  READY_TO_TRACK: { icon: 'rt-tick', color: 'primary', sectionColor: 'primary', words: 'Ready to track - ' },
} satisfies Record<TrackedPaymentStatus, Look>;

export type TrackedPaymentStatus = keyof typeof TRACKING_PAYMENT_STATUSES;

type Asked = { theme: Record<ColorName, string>; status?: string | null; date?: DateValue | null };

/** The icon, colours and comment of a tracked payment; undefined for an unknown status. */
export const getStatusPresentation = ({ theme, status, date }: Asked) => {
  if (!status || !Object.hasOwn(looks, status)) return undefined;
  const { icon, color, sectionColor, words }: Look = looks[status as TrackedPaymentStatus];
  const comment = words && date ? words + formatDate(date, DATE_FORMAT_WITH_SPACES) : undefined;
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
