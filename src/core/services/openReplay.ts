/** A no-op: session replay isn't part of this build. */
export const OpenReplay = { runOpenReply: async (_userId: string) => {} };
