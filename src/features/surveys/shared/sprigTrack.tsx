import { surveyScriptUrl } from '@/core/config';
import { surveyEnvironment } from '@/core/services/surveys';
import type { AsyncAction } from '@/core/store';
import { isWeb } from '@/platform/os';
import { surveyClient } from '@/platform/surveyClient';
import { callSprigSurveyClosed, callSprigSurveyPresented, callSprigWebView } from '@/state/sprig';
import { surveyPage } from '../pageScript';
import { SurveyPage } from '../parts/SurveyPage';

/** The events that can trigger a survey. */
export const SPRIG_TRACK_EVENT = {
  subscriptionDovrelStandard: 'selected_dovrel_standard_subscription_plan',
  rentTrackingFlow: 'rent_tracking_flow',
} as const;

type SurveyEvent = (typeof SPRIG_TRACK_EVENT)[keyof typeof SPRIG_TRACK_EVENT];

/**
 * Tracks an event with the survey service, which decides whether a survey is due. A screen that calls this must also
 * render `<SurveyLayer />` for the browser.
 */
export const sprigTrack =
  (event: SurveyEvent): AsyncAction =>
  async (dispatch, getState) => {
    if (isWeb && surveyScriptUrl) {
      const html = surveyPage({ script: surveyScriptUrl, environment: await surveyEnvironment(), event });
      // A later survey may have replaced this one.
      const close = () => {
        if (getState().sprig.sprigWebView === page) dispatch(callSprigSurveyClosed(true));
      };
      const present = () => void dispatch(callSprigSurveyPresented(true));
      const page = <SurveyPage key={Date.now()} html={html} onPresented={present} onClosed={close} />;
      dispatch(callSprigWebView(page));
    }
    surveyClient.track(event, (state) => {
      if (state === 'ready') surveyClient.presentSurvey();
    });
  };
