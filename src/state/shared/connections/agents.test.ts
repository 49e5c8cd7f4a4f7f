/*
 * Checks which agent request is shown next, given the last answer and a fixed current time.
 */
import type { ConnectionRequest } from '@/state/types/agentConnections';
import { nextRequest } from './agents';

const now = Date.parse('2026-05-13T12:00:00Z');
const requests = [
  { id: 'late', invitedAt: '2026-05-12T10:00:00' },
  { id: 'early', invitedAt: '2026-05-12T09:00:00Z' },
] as ConnectionRequest[];

// The offset makes 11:59+01:00 equal 10:59Z, 61 minutes before now. Exactly 60 minutes still
// waits, while an unreadable time gives NaN, which never counts as a pause.
test.each<[string, Parameters<typeof nextRequest>[1], string | undefined]>([
  ['nobody has answered yet', undefined, 'early'],
  ['one was answered 61 minutes ago', { expires: '2026-05-13T11:59:00+01:00', ids: ['early'] }, 'late'],
  ['one was answered an hour ago', { expires: '2026-05-13T11:00:00Z', ids: ['early'] }, undefined],
  ['all were answered', { expires: '2026-05-12T11:00:00Z', ids: ['early', 'late'] }, undefined],
  ['the time of the answer is unreadable', { expires: '', ids: ['early'] }, 'late'],
])('when %s', (_, answered, id) => {
  expect(nextRequest(requests, answered, now)?.id).toBe(id);
});
