/**
 * Holds the wording of the connection screens, one object for each screen or dialog. Some entries
 * are fragments that the components complete with a name or a date.
 */
export const create = {
  topBarText: 'Connect Leasecard',
  title: 'Invite a landlord or estate agent to connect',
  text: "We'll share your Leasecard with this landlord or estate agent. We'll be in touch once they've signed up",
  sent: "We've invited your landlord or estate agent to connect with your passport. We'll be in touch once they've accepted.",
};

/**
 * The details page borrows `inactive` as its header error for an agency that is inactive.
 */
export const list = {
  title: 'Landlords / Agents',
  invite: 'Invite',
  inactive: 'Inactive',
  furtherSteps: 'Further steps required',
  connectionRequest: 'CONNECTION REQUESTS',
  connectedAgents: 'CONNECTED AGENTS',
  deletedAgents: 'DISCONNECTED AGENTS',
  sendRequest: 'Sent a connect request',
  ifEmpty: {
    header: 'Connect your Leasecard',
    subHeader:
      'Share your Leasecard with an estate agent or landlord, so they can see verification of your rent and income, credit indicator, and rental preferences.',
  },
};

/**
 * The dialog appends a space, the company name and a full stop to `text`.
 */
export const disconnected = { title: 'Disconnected', text: 'You were previously connected to', reconnect: 'Reconnect' };

/**
 * `progressLabels` is indexed by `ProgressState`, so its keys must match those states.
 * `confirmation` is spread into the `disconnection` prop of the details page, which makes its keys
 * prop names.
 */
export const details = {
  title: 'Landlord / Agent',
  requirements: 'Leasecard Requirements',
  progressLabels: {
    COMPLETE: 'Complete',
    IN_PROGRESS: 'In Progress',
    NOT_STARTED: 'Not Started',
    RENT_READY: 'Rent Ready',
  },
  connected: 'Connected',
  phone: 'Phone',
  email: 'Email',
  address: 'Address',
  stop: 'Stop Connecting',
  confirmation: {
    text: 'This person will no longer have access to your Leasecard.',
    btnText: 'Disconnect my Leasecard',
  },
};
