import { invitationPage } from './helpers/agentInvitation';

/** The renter invites an agent to their Leasecard. */
export const { agentInvitation, removePageData, reducer: connectLeasecard } = invitationPage('connect-leasecard');
