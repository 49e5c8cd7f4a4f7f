/** An agent's request to see the Leasecard. */
export const inviteDetailsModal = {
  title: 'Reference Request',
  from: 'from',
  text: 'has requested to connect to your Leasecard.',
};

export const successConnected = 'Connected! You can manage your connections in the Leasecard.';
export const successStopped = 'Leasecard disconnected successfully';

/** The accessible names of a row's icon buttons. */
export const connectionRow = {
  accept: (company: string) => `Accept the request from ${company}`,
  options: (company: string) => `Options for ${company}`,
};
