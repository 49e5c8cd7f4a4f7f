import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { HomeCardType, WhyChooseAnswer } from '@/core/domain/whyJoined';
import { clearCCData } from './dovrelPremium';
import type { AdProduct } from './shared/marketplace/api';

/** Optional requests, whose failures are not shown. */
const quiet = <Result>(name: string) => ({ ...remoteActions<Result>(`home/${name}`), isQuiet: true });

export const whyJoined = quiet<WhyChooseAnswer>('WHY_JOINED');
export const adverts = quiet<AdProduct[]>('ADVERTS');
export const dizLink = quiet<{ isLinked?: boolean }>('DIZ_LINK');
export const moveSubmission = quiet<{ isMoveInSubmittedToJMI?: boolean }>('MOVE_SUBMISSION');
export const offersBan = quiet<{ forbidProductOffers?: boolean }>('OFFERS_BAN');

/** The parts of the home screen that load by themselves: the cards, and the tile with the reason for joining. */
export type HomePart = HomeCardType | 'WHY_JOINED';

/** A part's requests have settled, with an error if one of them failed. From then on it renders without a skeleton. */
export const partSettled = createAction('home/PART_SETTLED', (part: HomePart, error = '') => ({
  payload: { part, error },
}));

/** Notes what a tab's load has put into the store: see `useTabLoad`. */
export const tabLoad = createAction<{ name: string; of?: string | boolean }>('home/TAB_LOAD');

/** What the main tabs know about the renter. Null means not loaded yet. */
type State = {
  whyJoined: WhyChooseAnswer | null;
  adverts: AdProduct[] | null;
  /**
   * Linked with the DIZ agencies, whose renters get no offers of others. Undefined until the first check has settled,
   * and null if it failed.
   */
  isDizLinked?: boolean | null;
  /** The move has been submitted to the moving partner. */
  isMoveSubmitted: boolean | null;
  areOffersAllowed: boolean;
  /** The parts that have settled: '' once the data has loaded, even if a reload fails, else the error. */
  parts: { readonly [Part in HomePart]?: string };
  tabLoads: Record<string, string | boolean | undefined>;
};

const initialState: State = {
  whyJoined: null,
  adverts: null,
  isMoveSubmitted: null,
  areOffersAllowed: false,
  parts: {},
  tabLoads: {},
};

export const home = createReducer(initialState, (on) =>
  on
    .addCase(whyJoined.success, (state, { payload }) => ({ ...state, whyJoined: payload }))
    .addCase(adverts.success, (state, { payload }) => ({ ...state, adverts: payload }))
    .addCase(adverts.failure, (state) => ({ ...state, adverts: state.adverts ?? [] }))
    .addCase(dizLink.success, (state, { payload }) => ({ ...state, isDizLinked: Boolean(payload.isLinked) }))
    .addCase(dizLink.failure, (state) => ({ ...state, isDizLinked: state.isDizLinked ?? null }))
    // The move may have been handed over since the last visit, and the answer picks the dialog that opens.
    .addCase(moveSubmission.request, (state) => ({ ...state, isMoveSubmitted: null }))
    .addCase(moveSubmission.success, (state, { payload }) => ({
      ...state,
      isMoveSubmitted: Boolean(payload.isMoveInSubmittedToJMI),
    }))
    .addCase(moveSubmission.failure, (state) => ({ ...state, isMoveSubmitted: false }))
    .addCase(offersBan.success, (state, { payload }) => ({ ...state, areOffersAllowed: !payload.forbidProductOffers }))
    .addCase(partSettled, (state, { payload: { part, error } }) =>
      state.parts[part] === '' ? state : { ...state, parts: { ...state.parts, [part]: error } },
    )
    .addCase(tabLoad, (state, { payload: { name, of } }) =>
      state.tabLoads[name] === of ? state : { ...state, tabLoads: { ...state.tabLoads, [name]: of } },
    )
    // The premium status goes with these.
    .addCase(clearCCData, (state) => ({ ...state, tabLoads: { ...state.tabLoads, status: undefined } })),
);
