import { load, send } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { KESTRUM_CREDIT_ENABLE } from '@/core/services/remoteKeys';
import { kestrumCreditActivation, kestrumCreditReport, kestrumCreditSwitch } from '@/state/kestrumCredit';
import { getKestrumCredit, postKestrumCredit } from './api';
import type { KestrumActivation } from './api';

/** Loads the partner offer's flag into `isZavodoEnable`. */
export const getKestrumCreditFirebaseKey = () =>
  load(kestrumCreditSwitch, RemoteConfig.getParsedJSON<unknown>, KESTRUM_CREDIT_ENABLE);

export const getKestrumCreditData = () => load(kestrumCreditReport, getKestrumCredit);

export const postKestrumCreditApi = (body: KestrumActivation) => send(kestrumCreditActivation, postKestrumCredit, body);
