import { use } from 'react';
import type { ChangingList } from '@/core/api/useChangingList';
import { createSharedContext } from '@/core/context';

export const AgentsList = createSharedContext<ChangingList | undefined>(undefined);

/** The load of `ConnectionsNavigator`, which its screens share. */
export const useAgentsList = () => use(AgentsList)!;
