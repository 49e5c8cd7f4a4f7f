import { invitationPage } from './helpers/agentInvitation';

/** The renter invites an agent to offer tenancies without a deposit. */
export const {
  agentInvitation,
  removePageData,
  reducer: preQualifiedForRedavavEvad,
} = invitationPage('pre-qualified-for-deposit-free');
