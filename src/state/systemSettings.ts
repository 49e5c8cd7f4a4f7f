import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, withError } from './helpers/requestCases';

/** Whether renters can have a public link at all. Until we know, and after a failure, the last answer counts. */
export const publicLeasecardFeature = {
  ...remoteActions<boolean, { error: string }>('system-settings/PUBLIC_LEASECARD_FEATURE_ENABLED', withError),
  isQuiet: true,
};

type State = { isLoading: boolean; error?: string; publicLeasecardFeatureEnabled: boolean };

const initialState: State = { isLoading: false, publicLeasecardFeatureEnabled: false };

export const systemSettings = createReducer(initialState, (on) => {
  addLoadingCases(on, publicLeasecardFeature, {
    request: { error: undefined },
    success: (publicLeasecardFeatureEnabled) => ({ publicLeasecardFeatureEnabled }),
    failure: (payload) => ({ error: payload?.error }),
  });
});
