/** The date in every test, in the app and in the sandbox, so that no month's end breaks one. */
export const TODAY = new Date('2026-05-13T09:00:00Z');
