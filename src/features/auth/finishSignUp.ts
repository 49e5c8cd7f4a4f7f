import type { Location } from 'history';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { isDirectPartner, isEmbeddedPartner, isSale } from '@/core/domain/partners';
import { Analytics } from '@/core/services/analytics';
import { FacebookAnalytics } from '@/core/services/socialAds';
import { LocalStorage, readRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { wait } from '@/core/wait';
import { getConnections, getGuarantorConnections } from '@/state/shared/connections/api';
import { startReplay } from './parts/startReplay';

type Wish = Partial<Pick<Location, 'pathname' | 'search'>>;
type Arrival = { partner: string; hasConnections: boolean; search: string };

/** Where a new renter goes first. `intended` is where they were going when the app started. */
export const firstPath = ({ partner, hasConnections, search: own }: Arrival, intended?: Wish) => {
  const pathname = intended?.pathname && intended.pathname !== '/' ? intended.pathname : '/home';
  const search = intended ? intended.search || own : '';
  if (isDirectPartner(partner) || isSale(partner)) return `/home/dovrel-grow${search}`;
  if (isEmbeddedPartner(partner)) return '/rent-track/success-screen/PREM/NOT_STARTED';
  if (hasConnections) return pathname + search;
  return `/join-dovrel${makeQuery({ redirectTo: pathname + search })}`;
};

/** Whether an agent or a renter waits for the new one already. What can't be loaded counts as nobody. */
export const readHasConnections = async () => {
  const [agents, guaranteed] = await Promise.all([
    getConnections().catch((failure) => void showFailure(failure)),
    getGuarantorConnections().catch((failure) => void showFailure(failure)),
  ]);
  return Boolean(agents?.new?.length || agents?.active?.length || guaranteed?.result);
};

/** How long the new profile is said to be in the making. */
const pause = 1500;

/** Ends a sign-up: leads the new renter to their first page. */
export const finishSignUp =
  (arrival: Arrival): AsyncAction =>
  async (dispatch) => {
    void Analytics.logEvent('accountCreationComplete');
    void FacebookAnalytics.logEvent('CompleteRegistration');
    dispatch(startReplay());
    const intended = await readRecord<Wish>('intendedLocation').catch(reportUnexpected);
    await wait(pause);
    dispatch(replace(firstPath(arrival, intended)));
    await LocalStorage.removeItem('intendedLocation').catch(reportUnexpected);
  };
