import { tellOutside } from './outside';

export type SurveyState = 'ready' | 'no survey' | 'disabled';

/** The client of the survey service: on phones it decides whether a survey is due, and shows it. */
export const surveyClient = {
  configure: (environment: string) => tellOutside('surveys', 'configure', environment),
  setUser: (id: string, email: string) => tellOutside('surveys', 'setUser', id, email),
  logout: () => tellOutside('surveys', 'logout'),
  track: (event: string, onState: (state: SurveyState) => void) => {
    tellOutside('surveys', 'track', event);
    onState('no survey');
  },
  presentSurvey: () => tellOutside('surveys', 'presentSurvey'),
};
