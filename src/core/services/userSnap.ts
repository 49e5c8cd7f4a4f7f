const nothing = async (..._args: unknown[]) => {};

/** The feedback widget, which isn't part of this build: every operation ends at once. */
export const UserSnap = {
  initialized: true,
  initialize: nothing,
  destroy: nothing,
  logEvent: nothing,
  openFeedback: nothing,
  on: nothing,
  off: nothing,
};
