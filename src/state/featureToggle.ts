import { createAction, createReducer } from '@reduxjs/toolkit';

export type Feature = {
  /** The feature's paths, and where they redirect while it is off. */
  featureRelatedPaths: string[];
  redirectPath: string;
  isEnabled: boolean;
  name: string;
};

export const toggleExperimentalFeature = createAction(
  'feature-toggle/EXPERIMENTAL_FEATURE_TOGGLE',
  (feature: string) => ({
    payload: { feature },
  }),
);
export const toggleExperimentalMode = createAction('feature-toggle/EXPERIMENTAL_MODE_TOGGLE');

type State = { isExperimentalModeEnabled: boolean; features: Record<string, Feature> };

const initialState: State = {
  isExperimentalModeEnabled: false,
  features: {
    rentTracking: {
      featureRelatedPaths: ['/rent-tracking'],
      isEnabled: true,
      name: 'Rent Tracking',
      redirectPath: '/home/rent-tracking',
    },
  },
};

export const featureToggle = createReducer(initialState, (on) =>
  on
    .addCase(toggleExperimentalFeature, (state, { payload: { feature } }) => {
      const known = state.features[feature];
      return known
        ? { ...state, features: { ...state.features, [feature]: { ...known, isEnabled: !known.isEnabled } } }
        : state;
    })
    .addCase(toggleExperimentalMode, (state) => ({
      ...state,
      isExperimentalModeEnabled: !state.isExperimentalModeEnabled,
    })),
);
