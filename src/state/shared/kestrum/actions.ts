import { load } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { KESTRUM_CREDIT_ENABLE } from '@/core/services/remoteKeys';
import { kestrumCreditReport, kestrumCreditSwitch } from '@/state/kestrumCredit';
import { getKestrumCredit } from './api';

/** Loads the partner offer's flag into `isZavodoEnable`. */
export const getKestrumCreditFirebaseKey = () =>
  load(kestrumCreditSwitch, RemoteConfig.getParsedJSON<unknown>, KESTRUM_CREDIT_ENABLE);

export const getKestrumCreditData = () => load(kestrumCreditReport, getKestrumCredit);
