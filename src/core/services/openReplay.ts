/** The session-replay service, which isn't part of this build: it records nothing. */
export const OpenReplay = { runOpenReply: async (_userId: string) => {} };
