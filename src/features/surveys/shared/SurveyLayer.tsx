/** Hosts a screen's survey in the browser. On phones the native SDK shows it. */
export const SurveyLayer = () => null;
