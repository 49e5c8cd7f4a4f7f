/** The referees' form and what belongs to it. It needs no session. In a file of its own, since the app's start reads it. */
export const refereePaths = ['/references/employer-submit/:token/*', '/references/landlord-submit/:token/*'];
