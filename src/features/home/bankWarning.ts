import { reportUnexpected } from '@/core/api/failures';
import { BANK_OVERLAY_WARNING_STATUS as key } from '@/core/domain/rentTracking';
import type { BANK_CONNECTION_VALIDITY } from '@/core/domain/rentTracking';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { getConnections } from '@/state/shared/banks/connections';
import type { ListedConnection } from '@/state/plaidConnections';

/* Bank access lasts 90 days. The renter is warned a week before, a day before, and on expiry. */

export type BankWarning = keyof typeof BANK_CONNECTION_VALIDITY;

type Access = Pick<ListedConnection, 'status' | 'warning'>;

/** The most urgent state of all connections. */
export const accountStatusOf = (connections: readonly Access[]): BankWarning | undefined => {
  const warnings = connections.map(({ status, warning }) => (status === 'EXPIRED' ? status : warning));
  return (['EXPIRED', 'WARNING_1', 'WARNING_7'] as const).find((warning) => warnings.includes(warning));
};

/** The warning to show now, unless the renter dismissed it. A dismissal is cleared once all connections are healthy. */
export const findBankWarning = (): AsyncAction<BankWarning | undefined> => async (dispatch, getState) => {
  const [putOff, isFresh] = await Promise.all([
    LocalStorage.getItem(key).catch(reportUnexpected),
    dispatch(getConnections()).then(
      () => true,
      () => false,
    ),
  ]);
  const warning = accountStatusOf(getState().plaidConnections.data);
  if (isFresh && putOff && !warning) LocalStorage.removeItem(key).catch(reportUnexpected);
  return warning === putOff ? undefined : warning;
};

/** If this write fails, the warning just shows again. */
export const putOffBankWarning = (warning: BankWarning) =>
  void LocalStorage.setItem(key, warning).catch(reportUnexpected);
