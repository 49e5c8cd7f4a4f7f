import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { HomeCardType, WhyChooseAnswer } from '@/core/domain/whyJoined';
import type { AdProduct } from './shared/marketplace/api';

/** Optional requests, whose failures are not shown. */
const quiet = <Result>(name: string) => ({ ...remoteActions<Result>(`home/${name}`), isQuiet: true });

export const whyJoined = quiet<WhyChooseAnswer>('WHY_JOINED');
export const adverts = quiet<AdProduct[]>('ADVERTS');
export const dizLink = quiet<{ isLinked?: boolean }>('DIZ_LINK');
export const moveSubmission = quiet<{ isMoveInSubmittedToJMI?: boolean }>('MOVE_SUBMISSION');
export const offersBan = quiet<{ forbidProductOffers?: boolean }>('OFFERS_BAN');

/** A card's requests have settled. From then on it renders without a skeleton. */
export const cardReady = createAction<HomeCardType>('home/CARD_READY');

/** What the main tabs know about the renter. Null means not loaded yet. */
type State = {
  whyJoined: WhyChooseAnswer | null;
  adverts: AdProduct[] | null;
  /** Linked with the DIZ agencies, whose renters get no offers of others. Also null after a failed check. */
  isDizLinked: boolean | null;
  /** The move has been submitted to the moving partner. */
  isMoveSubmitted: boolean | null;
  areOffersAllowed: boolean;
  readyCards: HomeCardType[];
};

const initialState: State = {
  whyJoined: null,
  adverts: null,
  isDizLinked: null,
  isMoveSubmitted: null,
  areOffersAllowed: false,
  readyCards: [],
};

/** Loading why the renter joined failed. The screen renders without it until a retry succeeds. */
const unanswered: WhyChooseAnswer = {};

export const home = createReducer(initialState, (on) =>
  on
    .addCase(whyJoined.request, (state) => (state.whyJoined === unanswered ? { ...state, whyJoined: null } : state))
    .addCase(whyJoined.success, (state, { payload }) => ({ ...state, whyJoined: payload }))
    .addCase(whyJoined.failure, (state) => ({ ...state, whyJoined: state.whyJoined ?? unanswered }))
    .addCase(adverts.success, (state, { payload }) => ({ ...state, adverts: payload }))
    .addCase(adverts.failure, (state) => ({ ...state, adverts: state.adverts ?? [] }))
    .addCase(dizLink.success, (state, { payload }) => ({ ...state, isDizLinked: Boolean(payload.isLinked) }))
    .addCase(dizLink.failure, (state) => ({ ...state, isDizLinked: null }))
    // The move may have been handed over since the last visit, and the answer picks the dialog that opens.
    .addCase(moveSubmission.request, (state) => ({ ...state, isMoveSubmitted: null }))
    .addCase(moveSubmission.success, (state, { payload }) => ({
      ...state,
      isMoveSubmitted: Boolean(payload.isMoveInSubmittedToJMI),
    }))
    .addCase(moveSubmission.failure, (state) => ({ ...state, isMoveSubmitted: false }))
    .addCase(offersBan.success, (state, { payload }) => ({ ...state, areOffersAllowed: !payload.forbidProductOffers }))
    .addCase(cardReady, (state, { payload }) =>
      state.readyCards.includes(payload) ? state : { ...state, readyCards: [...state.readyCards, payload] },
    ),
);
