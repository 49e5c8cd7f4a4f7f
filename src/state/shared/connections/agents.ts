import { reportUnexpected } from '@/core/api/failures';
import { DATE_FORMAT, formatDate, parseAndGetTime } from '@/core/dates';
import { load } from '@/core/api/requests';
import { readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { setStatuses } from '@/state/types/agentConnections';
import type { AgentConnectionsResponse, ConnectionRequest, DeletedConnection } from '@/state/types/agentConnections';
import { agentConnections, deletedConnections } from '@/state/connections';
import * as api from './api';

type Lists = { agents: Partial<AgentConnectionsResponse>; deleted: AgentConnectionsResponse['active'] };

const askForLists = async (): Promise<Lists> => {
  const [agents, { deleted = [] }] = await Promise.all([api.getConnections(), api.getDeletedConnections()]);
  return { agents, deleted };
};

const withDay = ({ acceptanceDate, ...connection }: Lists['deleted'][number]): DeletedConnection => ({
  ...connection,
  acceptanceDate: acceptanceDate ? formatDate(acceptanceDate, DATE_FORMAT) : '',
});

const arrived =
  ({ agents: { active = [], new: requests = [], leasecardStatus }, deleted }: Lists): Thunk =>
  (dispatch, getState) => {
    const { auth, statuses } = getState();
    const response = { active, new: requests, leasecardStatus: leasecardStatus ?? statuses.passport };
    dispatch(agentConnections.success(setStatuses(response, auth.user.selfCertified === true)));
    dispatch(deletedConnections.success(deleted.map(withDay)));
  };

const lists = { ...agentConnections, success: arrived, isQuiet: true };

/** Loads the renter's agents: who asks, who may see the Leasecard, and who could. */
export const getUserConnections = () => load(lists, askForLists);

/** When the renter last answered an agent's request dialog, and the ids answered so far. */
type Answered = { expires?: string; ids?: string[] };

/** Minutes to wait after an answer before showing another request. */
const PAUSE_MINUTES = 60;

const invited = ({ invitedAt = '' }: ConnectionRequest) => parseAndGetTime(invitedAt) || 0;

/** The oldest unanswered request, unless the renter has only just answered one. */
export const nextRequest = (requests: readonly ConnectionRequest[], answered?: Answered, now = Date.now()) => {
  const minutes = (now - Date.parse(answered?.expires ?? '')) / 60_000;
  if (minutes <= PAUSE_MINUTES) return undefined;
  return requests
    .filter(({ id }) => !answered?.ids?.includes(id))
    .sort((one, other) => invited(one) - invited(other))
    .at(0);
};

const answeredBy = (renterId: string) => readRecord<Answered>(`${renterId}-connections`);

/** Loads the agents' requests and returns the one to show now, if any. */
export const getConnectionsForDialog = (): AsyncAction<ConnectionRequest | undefined> => async (dispatch, getState) => {
  // On failure, fall back to the requests in the store.
  await dispatch(getUserConnections()).catch(reportUnexpected);
  // Read last, since the renter may be answering right now. If storage is unreadable, show nothing: the answer couldn't
  // be saved either.
  const answered = await answeredBy(getState().auth.user.id).catch(() => ({ expires: new Date().toISOString() }));
  return nextRequest(getState().connections.data.newConnections, answered);
};

/** Records on the device that a request was answered, so that it isn't shown again. */
export const rememberAnswer = async (renterId: string, requestId: string) => {
  const { ids = [] } = (await answeredBy(renterId)) ?? {};
  await writeRecord(`${renterId}-connections`, { expires: new Date().toISOString(), ids: [...ids, requestId] });
};
