import { send } from '@/core/api/requests';
import type { FormErrors } from '@/core/forms/forms';
import { errors } from '@/core/texts/errors';
import { isInvalidEmail, isInvalidName, isPhoneValid } from '@/core/validation/validators';
import type { invitationPage } from '@/state/helpers/agentInvitation';
import { sendRenterInvite } from '@/state/shared/connections/api';
import type { AgentInvite } from '@/state/shared/connections/api';

/** The actions of the page's slice. */
export type InvitationPage = ReturnType<typeof invitationPage>;

const ALL_REQUIRED = 'All fields are required';

export const validateAgentInvite = (values: Partial<AgentInvite>): FormErrors<AgentInvite> => {
  const { agentName, agentCompany, agentPhone, agentEmail } = values;
  const isFilled = [agentName, agentCompany, agentPhone, agentEmail].map((value) => Boolean(value?.trim()));
  return {
    _error: isFilled.includes(true) && isFilled.includes(false) && ALL_REQUIRED,
    agentName: isInvalidName(agentName) && errors.invalidName,
    agentEmail: isInvalidEmail(agentEmail) && errors.invalidEmail,
    agentPhone: !isPhoneValid(agentPhone?.trim()) && errors.invalidPhone,
  };
};

export const sendInviteData = (actions: InvitationPage['agentInvitation'], invite: AgentInvite) =>
  send(actions, sendRenterInvite, { ...invite, agentEmail: invite.agentEmail.toLowerCase() });
