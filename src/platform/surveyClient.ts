import { recordServiceCall } from './outside';

type SurveyState = 'ready' | 'no survey' | 'disabled';

/** The client of the survey service: on phones it decides whether a survey is due, and shows it. */
export const surveyClient = {
  configure: (environment: string) => recordServiceCall('surveys', 'configure', environment),
  setUser: (id: string, email: string) => recordServiceCall('surveys', 'setUser', id, email),
  logout: () => recordServiceCall('surveys', 'logout'),
  track: (event: string, onState: (state: SurveyState) => void) => {
    recordServiceCall('surveys', 'track', event);
    onState('no survey');
  },
  presentSurvey: () => recordServiceCall('surveys', 'presentSurvey'),
};
