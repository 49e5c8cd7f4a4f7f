/*
 * Tracks whether a survey is on show and which page renders it. The `call…` creators take one
 * boolean and derive both flags from it, which keeps `isSurveyPresented` and `isSurveyClosed`
 * opposite; dispatching the plain actions gives no such guarantee. The page travels separately
 * through `callSprigWebView`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';

/** The survey page to render in the browser. */
type SurveyPage = ReactElement | null;

export const sprigSurveyPresented = createAction<{ isSurveyPresented: boolean; isSurveyClosed: boolean }>(
  'SPRIG/SURVEY_PRESENTED',
);
export const sprigSurveyClosed = createAction<{
  isSurveyClosed: boolean;
  isSurveyPresented: boolean;
  sprigWebView?: SurveyPage;
}>('SPRIG/SURVEY_CLOSED');
export const sprigWebView = createAction<{ sprigWebView: SurveyPage }>('SPRIG/SPRIG_WEB_VIEW');

/**
 * Doesn't touch the page: `true` gives presented `true` and closed `false`, and a page set before
 * stays, because the reducer merges this payload.
 */
export const callSprigSurveyPresented = (isPresented: boolean) =>
  sprigSurveyPresented({ isSurveyPresented: isPresented, isSurveyClosed: !isPresented });

/** Closing a survey also clears its page. */
export const callSprigSurveyClosed = (isClosed: boolean) =>
  sprigSurveyClosed({
    isSurveyClosed: isClosed,
    isSurveyPresented: !isClosed,
    ...(isClosed && { sprigWebView: null }),
  });

/**
 * Changes the page alone; the flags need their own action. `null` removes the page.
 */
export const callSprigWebView = (page: SurveyPage) => sprigWebView({ sprigWebView: page });

type State = { isSurveyPresented: boolean; isSurveyClosed: boolean; sprigWebView?: SurveyPage };

const initialState: State = { isSurveyPresented: false, isSurveyClosed: true, sprigWebView: null };

export const sprig = createReducer(initialState, (on) =>
  on
    .addCase(sprigSurveyPresented, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(sprigSurveyClosed, (_state, { payload: { isSurveyClosed, isSurveyPresented, sprigWebView: page } }) => ({
      isSurveyClosed,
      isSurveyPresented,
      sprigWebView: page,
    }))
    .addCase(sprigWebView, (state, { payload }) => ({ ...state, ...payload })),
);
