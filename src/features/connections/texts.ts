/** An agent's request to see the Leasecard. */
export const inviteDetailsModal = {
  title: 'Reference Request',
  from: 'from',
  text: 'has requested to connect to your Leasecard.',
};

export const successConnected = 'Connected! You can manage your connections in the Leasecard.';
