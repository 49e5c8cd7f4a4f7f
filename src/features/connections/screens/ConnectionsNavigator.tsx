import type { ReactNode } from 'react';
import { useChangingList } from '@/core/api/useChangingList';
import { getUserConnections } from '@/state/shared/connections/agents';
import { AgentsList } from '../parts/agentsList';

/** Loads the agents once for all of their screens. */
export default function ConnectionsNavigator({ children }: { children?: ReactNode }) {
  return <AgentsList value={useChangingList(getUserConnections)}>{children}</AgentsList>;
}
