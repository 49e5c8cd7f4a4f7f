/** The words for the status of a task, by the status that the back end sends. */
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

/** The words for the state of something that goes on by itself, such as a tracked rent. */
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

/** What the row of an income, a rent or a savings account says about its evidence. */
export const itemMessages = {
  pendingVerification: 'Being verified by our referencing team',
  needsAttention: 'Attention needed',
  needsSubmit: 'You need to submit your verification items',
};
