import type { Location } from 'history';
import { reportUnexpected } from '@/core/api/failures';
import { replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { isDirectPartner, isEmbeddedPartner, isSale } from '@/core/domain/partners';
import { Analytics } from '@/core/services/analytics';
import { FacebookAnalytics } from '@/core/services/socialAds';
import { LocalStorage, readRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { wait } from '@/core/wait';
import { startReplay } from './parts/startReplay';

type Wish = Partial<Pick<Location, 'pathname' | 'search'>>;
type Arrival = { partner: string; hasConnections: boolean; search: string };

/** A new renter's first page. `intended` is the path that the app was opened with. */
export const firstPath = ({ partner, hasConnections, search: own }: Arrival, intended?: Wish) => {
  const pathname = intended?.pathname && intended.pathname !== '/' ? intended.pathname : '/home';
  const search = intended ? intended.search || own : '';
  if (isDirectPartner(partner) || isSale(partner)) return `/home/dovrel-grow${search}`;
  if (isEmbeddedPartner(partner)) return '/rent-track/success-screen/PREM/NOT_STARTED';
  if (hasConnections) return pathname + search;
  return `/join-dovrel${makeQuery({ redirectTo: pathname + search })}`;
};

/** How long the "creating your profile" message shows, in milliseconds. */
const MESSAGE_DURATION_MS = 1500;

/** Finishes a sign-up by navigating to the renter's first page. */
export const finishSignUp =
  (arrival: Arrival): AsyncAction =>
  async (dispatch) => {
    void Analytics.logEvent('accountCreationComplete');
    void FacebookAnalytics.logEvent('CompleteRegistration');
    dispatch(startReplay());
    const intended = await readRecord<Wish>('intendedLocation').catch(reportUnexpected);
    await wait(MESSAGE_DURATION_MS);
    dispatch(replace(firstPath(arrival, intended)));
    await LocalStorage.removeItem('intendedLocation').catch(reportUnexpected);
  };
