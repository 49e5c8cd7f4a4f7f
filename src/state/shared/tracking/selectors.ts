import type { RentTrackingStatus } from '@/core/domain/rentTracking';
import type { RootState } from '@/core/store';
import type { MissedRentPayment } from '@/state/missingRentPayment';
import type { ListedConnection } from '@/state/plaidConnections';
import type { RentTrackingSessionReply } from '@/state/types/setupSession';
import type { RentTrackingSettings } from '@/state/types/trackedRent';
import { DASHBOARD } from './paths';

export const isTrackingActive = (state: RootState) => state.rentTrackV3.settings.active?.trackingStatus === 'ACTIVE';

/** Whether a tracking is running or ever was. */
export const hasTracking = ({ active, previous }: RentTrackingSettings) => Boolean(active) || previous.length > 0;

/** The dashboard, or the setup for a renter who never tracked. Needs `requestRentTracking`. */
export const trackingPath = (state: RootState) => (hasTracking(state.rentTrackV3.settings) ? DASHBOARD : '/rent-track');

export const isOpenSession = (reply?: RentTrackingSessionReply | null) =>
  Boolean(reply?.session) && reply?.session?.state !== 'FINALISED';

/** Whether a guided setup is under way, as far as the store knows. */
export const hasOpenSession = (state: RootState) => isOpenSession(state.rentTrackV3.rtSessionData);

/** A missed payment that the renter can still resolve. */
export const isResolvable = (missed?: MissedRentPayment | null): missed is MissedRentPayment =>
  Boolean(missed?.trackable && !missed.isActionTaken);

/** The most urgent warning about a bank connection; '' if there is none. */
const bankWarningOf = (connection?: ListedConnection) =>
  connection?.status === 'EXPIRED' ? 'EXPIRED' : (connection?.warning ?? '');

/** The tracking that the dashboard shows. Needs `requestTrackerSettings`. */
export const currentTracking = (state: RootState) => state.simplifiedRT.trackerSettingsData.at(0);

export type CardStatus = Exclude<RentTrackingStatus, 'STOPPED'>;

/** The dashboard's state: a missed payment outranks a stopped tracking, which outranks the bank's state. */
export const selectCardStatus = (state: RootState): CardStatus => {
  const tracking = currentTracking(state);
  const { data: banks, isLoaded: areBanksKnown } = state.plaidConnections;
  if (!tracking) return 'INACTIVE';
  if (isResolvable(state.missingRentPayment.missRentPaymentData)) return 'MISSED';
  if (tracking.trackingStatus === 'STOPPED') return 'INACTIVE';
  const warning = bankWarningOf(banks.find(({ id }) => id === tracking.connectionId));
  if (warning) return warning;
  if (tracking.trackingStatus !== 'ACTIVE') return 'INACTIVE';
  return areBanksKnown && banks.length === 0 ? 'EXPIRED' : 'ACTIVE';
};
