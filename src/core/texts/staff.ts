/** The titles of the pages where staff turn test settings and unfinished features on. */
export const testSettings = { topBarText: 'Test Settings' };
export const settingsMenu = { featureToggle: 'Feature toggle' };
