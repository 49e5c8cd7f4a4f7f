import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases } from './helpers/requestCases';

/** The link by which anybody can see the renter's Leasecard. */
export type PublicLink = { enabled: boolean; publicLeasecardUrl?: string };

const withNothing = () => undefined;

export const publicLeasecardStatus = remoteActions<PublicLink, undefined>('GET_PUBLIC_LEASECARD_STATUS', withNothing);
export const publicLeasecardUpdate = remoteActions<PublicLink, undefined>(
  'UPDATE_PUBLIC_LEASECARD_STATUS',
  withNothing,
);

type State = PublicLink & { isLoading: boolean; isUpdating: boolean; hasError: boolean };

const initialState: State = { isLoading: false, isUpdating: false, enabled: false, hasError: false };

const changes = {
  request: { hasError: false },
  success: ({ enabled, publicLeasecardUrl }: PublicLink) => ({ enabled, publicLeasecardUrl }),
  failure: () => ({ hasError: true }),
};

export const publicLeasecard = createReducer(initialState, (on) => {
  addLoadingCases(on, publicLeasecardStatus, changes);
  addLoadingCases(on, publicLeasecardUpdate, { ...changes, flag: 'isUpdating' });
});
