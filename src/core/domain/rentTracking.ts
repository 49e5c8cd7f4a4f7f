import type { IconName } from '@/assets/icons/glyphs';
import { DOVREL_DEALING_WITH_RENT_ARREARS_LINK, LEARN_MORE_RT_LINK } from '../links';
import { named } from '../named';
import { paymentFrequency } from './statuses';

/** The back end's status for a month of tracked rent. */
export const RENT_PAID_STATUS = named(
  'PAID',
  'PENDING',
  'UNTRACKABLE',
  'MISSED',
  'LATE',
  'SEARCHING',
  'READY_TO_TRACK',
);
/** Adds `NONE`, for a month that the back end said nothing about. */
export const TRACKING_PAYMENT_STATUSES = { ...RENT_PAID_STATUS, NONE: 'NONE' } as const;

/** The status of a tracking's proof of tenancy. */
export const DOCUMENT_STATUSES = named('PENDING', 'REJECTED', 'ACCEPTED', 'NO_UPLOAD');

/** How often rent is paid. `OTHER` is only ever received. */
export const FREQUENCY = { ...paymentFrequency, OTHER: 'OTHER' } as const;
export type Frequency = keyof typeof FREQUENCY;

/** From the rent form's key, which is also its label's key, to the back end's value. */
export const PAYMENT_FREQUENCY = { weekly: 'WEEKLY', every2week: 'TWO_WEEKLY', monthly: 'MONTHLY' } as const;
/** The reverse. `OTHER` has no key, and so no label. */
export const PAYMENT_FREQUENCY_DATA: Readonly<Partial<Record<Frequency, keyof typeof PAYMENT_FREQUENCY>>> = {
  WEEKLY: 'weekly',
  TWO_WEEKLY: 'every2week',
  MONTHLY: 'monthly',
};

/** Whether the legacy tracker's details page shows the running tracking or one that ended. */
export const settingModes = named('active', 'previous');

/** The kinds of rent-tracking card on the Grow tab. */
export const RT_CARD_STATUS = {
  ERROR: 'error',
  DISCONNECTED: 'disconnected',
  SUCCESS: 'success',
  REMINDER: 'reminder',
  MISSED: 'missed',
  DEFAULT: 'default',
} as const;

export type AppCardState = {
  type: (typeof RT_CARD_STATUS)[keyof typeof RT_CARD_STATUS] | 'info';
  /** A key of the card's `statusList` texts. */
  statusTextKey?: 'active' | 'disconnected' | 'missed' | 'paused' | 'pending' | 'reminder' | 'stopped';
  statusIcon?: IconName;
  /** Logged when the card is shown in this state. */
  firebaseEvent?: string;
};

type CardStateName = keyof typeof DOCUMENT_STATUSES | 'DEFAULT' | 'DISCONNECTED' | 'MISSED' | 'REMINDER' | 'STOPPED';

/** What that card shows in each state. Callers fall back to `DEFAULT`. */
export const appCardStates: Readonly<Record<CardStateName, AppCardState>> = {
  PENDING: {
    type: 'info',
    statusTextKey: 'pending',
    statusIcon: 'clock',
    firebaseEvent: 'hwTileRentTrackProofPending',
  },
  ACCEPTED: {
    type: 'success',
    statusTextKey: 'active',
    statusIcon: 'rt-tick',
    firebaseEvent: 'hwTileRentTrackShownActive',
  },
  REJECTED: {
    type: 'error',
    statusTextKey: 'paused',
    statusIcon: 'rt-error',
    firebaseEvent: 'hwTileRentTrackAdminMessage',
  },
  NO_UPLOAD: { type: 'default' },
  STOPPED: { type: 'error', statusTextKey: 'stopped', statusIcon: 'rt-error', firebaseEvent: 'hwTileRentTrackStopped' },
  DISCONNECTED: { type: 'disconnected', statusTextKey: 'disconnected' },
  REMINDER: { type: 'reminder', statusTextKey: 'reminder' },
  MISSED: { type: 'missed', statusTextKey: 'missed' },
  DEFAULT: { type: 'default' },
};

/** `EXPIRED` is a bank connection's `status`; the others are its `warning`, in days left. */
export const BANK_CONNECTION_VALIDITY = named('EXPIRED', 'WARNING_1', 'WARNING_7');

/** A tracking's state on the dashboard. The back end sends `ACTIVE` or `STOPPED`; the app derives the rest. */
export const RENT_TRACKING_STATUSES = {
  ...named('ACTIVE', 'STOPPED', 'INACTIVE', 'MISSED'),
  ...BANK_CONNECTION_VALIDITY,
};
export type RentTrackingStatus = keyof typeof RENT_TRACKING_STATUSES;

/** The states caused by the bank connection, least urgent first. */
export const BANK_STATUSES: readonly RentTrackingStatus[] = ['WARNING_7', 'WARNING_1', 'EXPIRED'];
/** The states in which the dashboard offers to set up again or to reconnect. */
export const RENT_INACTIVE_STATUSES: readonly RentTrackingStatus[] = ['INACTIVE', ...BANK_STATUSES];

/** The bounds of a declared rent, in pounds. Both are inclusive. */
export const MIN_AMOUNT = 1;
export const MAX_AMOUNT = 500_000;

export const RENT_TRACKING_FAQ_URL = LEARN_MORE_RT_LINK;
export const RENT_TRACKING_ADVICE_FOR_RENT_URL = DOVREL_DEALING_WITH_RENT_ARREARS_LINK;

/** Storage keys. Their lifetimes are in core/storage.ts. */
export const SELECTED_ADDRESS = 'SELECTED_ADDRESS_SM';
export const SELECTED_RENT = 'SELECTED_RENT_SM';
export const BANK_OVERLAY_WARNING_STATUS = 'BANK_OVERLAY_WARNING_STATUS';
