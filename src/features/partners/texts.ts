export const partnerFirm = 'ZeZovErazuz';

export const permissionRequest = {
  connectTo: 'Connect to',
  message: (partnerName: string) =>
    `By connecting, you provide consent for ${partnerName} to share your Leasecard with Agents and Landlords when you enquire about a property`,
  yourPublicUrl: 'Your Public URL',
  publicLeasecardDisclaimer:
    'Estate agents with this URL can access a public version of your Leasecard. You can change this at any time in your account settings.',
  copyNotificationText: 'Public URL Copied',
  linkUnchanged: "We couldn't change your public URL. Please check it in your account settings.",
};

export const list = {
  listTitle: 'CONNECTION REQUESTS',
  noRequests: 'There are no partner permission requests yet.',
  pendingRequest: 'Sent a connection request',
};

export const details = {
  accountConnection: 'Account Connection',
  connected: 'Connected',
  stopConnect: 'Stop Connecting',
  loses: (partnerName: string) => `${partnerName} will no longer have access to your Leasecard.`,
  disconnect: 'Disconnect my Leasecard',
};
