/** Where a screen's survey stands in the browser. On phones the service's own kit shows it. */
export const SurveyLayer = () => null;
