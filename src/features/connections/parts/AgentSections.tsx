import { useState } from 'react';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import type { ActiveConnection, ConnectionRequest, DeletedConnection } from '@/state/types/agentConnections';
import { Divider } from '@/ui/Divider';
import { ChangeShield } from '@/ui/Shield';
import { Section } from '@/ui/forms/rows/Section';
import { HeldEntry } from '@/ui/lists/HeldEntry';
import { acceptConnection } from '../actions';
import { list as texts } from '../screenTexts';
import { AgentConnectionItem } from '../shared/AgentConnectionItem';
import { InviteDialog } from '../shared/InviteDialog';
import { DisconnectedDialog } from './DisconnectedDialog';
import { InviteButton } from './NoConnections';
import { useAgentsList } from './agentsList';

export const Requests = ({ agents }: { agents: ConnectionRequest[] }) => {
  const { busyId, change } = useAgentsList();
  // The id alone: the dialog closes once the list no longer has the request.
  const [selectedId, setSelectedId] = useState('');
  return (
    <Section title={texts.connectionRequest}>
      {agents.map((agent) => (
        <HeldEntry key={agent.id} id={agent.id} busyId={busyId}>
          <AgentConnectionItem
            rightIcon
            agentName={agent.agentName}
            companyName={agent.companyName}
            branch={agent.branch}
            sendRequest={texts.sendRequest}
            onPress={() => setSelectedId(agent.id)}
            onRightBtnPress={() => change(agent.id, acceptConnection)}
            isAccepting={busyId === agent.id}
            testID="connection-request"
            companyTestID="new-connection-agent-name"
            branchTestID="new-connection-branch-name"
            linkTestID="send_a_connect_request"
          />
        </HeldEntry>
      ))}
      <Divider mb={5} />
      <InviteButton />
      <ChangeShield value={selectedId} />
      <InviteDialog
        selectedConnection={agents.find(({ id }) => id === selectedId)}
        onClose={() => setSelectedId('')}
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
  const [selectedId, setSelectedId] = useState('');
  return (
    <Section title={texts.deletedAgents}>
      {agents.map((agent) => (
        <AgentConnectionItem
          key={agent.id}
          companyName={agent.companyName}
          branch={agent.branch}
          onPress={() => setSelectedId(agent.id)}
          testID="deletedAgents-agent"
          companyTestID="deletedAgents-agent-name"
          branchTestID="deletedAgents-branch-name"
        />
      ))}
      <DisconnectedDialog
        selectedConnection={agents.find(({ id }) => id === selectedId)}
        onClose={() => setSelectedId('')}
      />
    </Section>
  );
};
