import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';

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

const keep = (state: State, { enabled, publicLeasecardUrl }: PublicLink): State => ({
  ...state,
  enabled,
  publicLeasecardUrl,
});

export const publicLeasecard = createReducer(initialState, (on) =>
  on
    .addCase(publicLeasecardStatus.request, (state) => ({ ...state, hasError: false, isLoading: true }))
    .addCase(publicLeasecardStatus.success, (state, { payload }) => ({ ...keep(state, payload), isLoading: false }))
    .addCase(publicLeasecardStatus.failure, (state) => ({ ...state, hasError: true, isLoading: false }))
    .addCase(publicLeasecardUpdate.request, (state) => ({ ...state, hasError: false, isUpdating: true }))
    .addCase(publicLeasecardUpdate.success, (state, { payload }) => ({ ...keep(state, payload), isUpdating: false }))
    .addCase(publicLeasecardUpdate.failure, (state) => ({ ...state, hasError: true, isUpdating: false })),
);
