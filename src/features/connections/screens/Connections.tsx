/*
 * Lists requests, connected agents and disconnected agents in that order, or the empty page if
 * there are none. The load state comes from the shared list and goes to `Loadable`; the agents
 * themselves are read from the store.
 */
import { View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppSelector } from '@/core/store';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { Connected, Disconnected, Requests } from '../parts/AgentSections';
import { NoConnections } from '../parts/NoConnections';
import { useAgentsList } from '../parts/agentsList';
import { list as texts } from '../screenTexts';

/**
 * A component of its own, so its selectors run only where `Loadable` renders its children.
 */
const Agents = () => {
  const { newConnections, activeConnections } = useAppSelector((state) => state.connections.data);
  const deleted = useAppSelector((state) => state.connections.deletedConnections);
  // Deleted connections count too: with 0 new, 0 active and 1 deleted the page shows just the
  // disconnected section, not the invitation to connect.
  if (newConnections.length + activeConnections.length + deleted.length === 0) return <NoConnections />;
  return (
    <Page scrollable>
      <View style={{ paddingTop: 30 }}>
        {newConnections.length > 0 && <Requests agents={newConnections} />}
        {activeConnections.length > 0 && <Connected agents={activeConnections} />}
        {deleted.length > 0 && <Disconnected agents={deleted} />}
      </View>
    </Page>
  );
};

/** The agents who ask to see the Leasecard, those who may, and those who no longer may. */
export default function Connections() {
  const { load } = useAgentsList();
  return (
    <>
      <ConnectedDialogHeader title={texts.title} options={{ goBack: () => backTo(LEASECARD_TAB) }} />
      <Loadable {...load}>
        <Agents />
      </Loadable>
    </>
  );
}
