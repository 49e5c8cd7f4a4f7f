const nothing = async (..._args: unknown[]) => {};

/** A no-op: the feedback widget isn't part of this build. */
export const UserSnap = {
  initialized: true,
  initialize: nothing,
  destroy: nothing,
  logEvent: nothing,
  openFeedback: nothing,
  on: nothing,
  off: nothing,
};
