/*
 * Holds a feature flag fetched from the back end, with the loading state and error of its request.
 */
import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, withError } from './helpers/requestCases';

/** The feature flag for public links. Keeps its last value while loading and after a failure. */
export const publicLeasecardFeature = {
  ...remoteActions<boolean, { error: string }>('system-settings/PUBLIC_LEASECARD_FEATURE_ENABLED', withError),
  isQuiet: true,
};

type State = { isLoading: boolean; error?: string; publicLeasecardFeatureEnabled: boolean };

/**
 * The flag starts as `false`, so the feature counts as off until a load succeeds.
 */
const initialState: State = { isLoading: false, publicLeasecardFeatureEnabled: false };

export const systemSettings = createReducer(initialState, (on) => {
  addLoadingCases(on, publicLeasecardFeature, {
    request: { error: undefined },
    success: (publicLeasecardFeatureEnabled) => ({ publicLeasecardFeatureEnabled }),
    // A failure may come without a payload; `error` is then `undefined`, just as after a request.
    failure: (payload) => ({ error: payload?.error }),
  });
});
