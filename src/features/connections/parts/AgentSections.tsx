import { useState } from 'react';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import type { ActiveConnection, ConnectionRequest, DeletedConnection } from '@/state/types/agentConnections';
import { Divider } from '@/ui/Divider';
import { Section } from '@/ui/forms/rows/Section';
import { acceptConnection } from '../actions';
import { list as texts } from '../screenTexts';
import { AgentConnectionItem } from '../shared/AgentConnectionItem';
import { InviteDialog } from '../shared/InviteDialog';
import { DisconnectedDialog } from './DisconnectedDialog';
import { InviteButton } from './NoConnections';
import { useAgentsList } from './agentsList';

export const Requests = ({ agents }: { agents: ConnectionRequest[] }) => {
  const { busyId, change } = useAgentsList();
  const [selected, setSelected] = useState<ConnectionRequest>();
  const isIdle = busyId === undefined;
  return (
    <Section title={texts.connectionRequest}>
      {agents.map((agent) => (
        <AgentConnectionItem
          key={agent.id}
          rightIcon
          agentName={agent.agentName}
          companyName={agent.companyName}
          branch={agent.branch}
          sendRequest={texts.sendRequest}
          onPress={() => isIdle && setSelected(agent)}
          onRightBtnPress={() => isIdle && change(agent.id, acceptConnection)}
          isAccepting={busyId === agent.id}
          testID="connection-request"
          companyTestID="new-connection-agent-name"
          branchTestID="new-connection-branch-name"
          linkTestID="send_a_connect_request"
        />
      ))}
      <Divider mb={5} />
      <InviteButton />
      <InviteDialog
        selectedConnection={selected}
        onClose={() => setSelected(undefined)}
        primaryBtnTestID="request_connect"
        secondaryBtnTestID="request_decline"
      />
    </Section>
  );
};

const statusOf = ({ companyStatus, themeStatus }: ActiveConnection) =>
  companyStatus === 'INACTIVE'
    ? { themeStatus: 'default', errorMessage: texts.inactive }
    : { themeStatus, errorMessage: themeStatus === 'required' ? texts.furtherSteps : undefined };

export const Connected = ({ agents }: { agents: ActiveConnection[] }) => {
  const dispatch = useAppDispatch();
  return (
    <Section title={texts.connectedAgents}>
      {agents.map((agent) => (
        <AgentConnectionItem
          key={agent.id}
          companyName={agent.companyName}
          branch={agent.branch}
          {...statusOf(agent)}
          onPress={() => dispatch(push(path('/connections/:id/details', agent)))}
          testID="connection-agent"
          companyTestID="connection-agent-name"
          branchTestID="connection-branch-name"
          errorTestID="connection-branch-text-status"
          statusIconTestID="connection-branch-status"
        />
      ))}
      <Divider mb={5} />
      <InviteButton />
    </Section>
  );
};

export const Disconnected = ({ agents }: { agents: DeletedConnection[] }) => {
  const [selected, setSelected] = useState<DeletedConnection>();
  return (
    <Section title={texts.deletedAgents}>
      {agents.map((agent) => (
        <AgentConnectionItem
          key={agent.id}
          companyName={agent.companyName}
          branch={agent.branch}
          onPress={() => setSelected(agent)}
          testID="deletedAgents-agent"
          companyTestID="deletedAgents-agent-name"
          branchTestID="deletedAgents-branch-name"
        />
      ))}
      <DisconnectedDialog selectedConnection={selected} onClose={() => setSelected(undefined)} />
    </Section>
  );
};
