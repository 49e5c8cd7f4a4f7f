/** Task status labels, keyed by the back end's status. */
export const statuses = {
  BEGIN: 'Begin',
  COMING_SOON: 'Coming soon',
  REQUIRED: 'Required',
  DONE: 'Done',
  ACCEPTED: 'Accepted',
  PENDING: 'Pending',
  DISABLED: 'Disabled',
  COMPLETE: 'Complete',
};

/** Status labels for ongoing things, such as a tracked rent. */
export const statusList = {
  paused: 'Paused',
  pending: 'Pending',
  stopped: 'Stopped',
  active: 'Active',
  accepted: 'Accepted',
  rejected: 'Rejected',
  disconnected: 'Disconnected',
  reminder: 'REMINDER SET',
  inProgress: 'In Progress',
  attentionNeeded: 'Attention needed',
  attention: 'Attention',
};

/** Evidence labels for income, rent and savings rows. */
export const itemMessages = {
  pendingVerification: 'Being verified by our referencing team',
  needsAttention: 'Attention needed',
  needsSubmit: 'You need to submit your verification items',
};
