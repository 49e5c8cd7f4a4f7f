/*
 * Shows one connected agent, chosen by the ID in the path, with the agency's requirements, its
 * contact details and a way to disconnect. The shared list supplies the load state and `change`,
 * while the connection itself is read from the store. Disconnecting therefore needs no navigation
 * here: once the store no longer holds the connection, the page renders a `Return` to the list.
 */
import { backTo } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { ActiveConnection } from '@/state/types/agentConnections';
import { Return } from '@/ui/Return';
import { useMatch } from '@/ui/Routes';
import { ConnectionDetails, ConnectionPage, GoToLeasecard } from '@/ui/connections/ConnectionPage';
import { stopConnection } from '../actions';
import { ContactDetails } from '../parts/ContactDetails';
import { HeaderData } from '../parts/HeaderData';
import { Requirements } from '../parts/Requirements';
import { useAgentsList } from '../parts/agentsList';
import { details as texts, list } from '../screenTexts';

/**
 * Kept apart from the screen so that it can rely on a connection that exists.
 */
const Agent = ({ connection }: { connection: ActiveConnection }) => {
  const { change } = useAgentsList();
  return (
    <ConnectionDetails
      header={
        <HeaderData
          documentTitle={texts.title}
          companyName={connection.companyName}
          branchName={connection.branch?.name}
          error={connection.companyStatus === 'INACTIVE' ? list.inactive : undefined}
          companyNameTestID="connection-details-agent-name"
          branchNameTestID="connection-details-agent-branch"
        />
      }
      stopText={texts.stop}
      stopTestID="connection-detail-stop-connecting-button"
      disconnection={{
        ...texts.confirmation,
        // Hands back the result of `change`, so that the caller can wait for it.
        onConfirm: () => change(connection.id, stopConnection),
        titleTestID: 'connection-detail-connecting-popup-title',
        confirmTestID: 'connection-detail-stop-connecting-popup-disconnect-button',
        cancelTestID: 'connection-detail-stop-connecting-popup-cancel-button',
      }}
    >
      <Requirements connection={connection} />
      <GoToLeasecard testID="go-to-leasecard-button" />
      <ContactDetails {...connection} />
    </ConnectionDetails>
  );
};

/** One connected agent. An agent who isn't connected, or no longer is, leads to the list. */
export default function AgentConnectionDetails() {
  const dispatch = useAppDispatch();
  // The path segment is decoded first, because the lookup below compares it strictly with the
  // stored IDs.
  const id = decode(useMatch().params.connectionId);
  const { load } = useAgentsList();
  // Searches active connections alone: the ID of a new request or a deleted connection gives
  // undefined and leads to the list. `key={id}` remounts `Agent` for another ID, so no local state
  // passes from one agent to the next.
  const connection = useAppSelector((state) => state.connections.data.activeConnections.find((one) => one.id === id));
  return (
    <ConnectionPage {...load} onClose={() => dispatch(backTo('/connections/list'))}>
      {connection ? <Agent key={id} connection={connection} /> : <Return to="/connections/list" />}
    </ConnectionPage>
  );
}
