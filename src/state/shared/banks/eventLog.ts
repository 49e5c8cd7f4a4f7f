import { Platform } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { logEvent } from './api';

type Event = { eventName: string; metadata: Record<string, unknown>; oauthStateId?: string };

const VIEW_EVENTS = new Set(['OPEN', 'TRANSITION_VIEW']);

/** Reports a link's progress to the back end. Never rejects: a broken log must not stop a renter from linking. */
export const logOpenBankingEvent = async ({ eventName, metadata, oauthStateId }: Event) => {
  // The widget may repeat the public token in its metadata, and that token gives access to the account.
  const { public_token: _publicToken, ...loggable } = metadata;
  const view = VIEW_EVENTS.has(eventName) && typeof metadata.view_name === 'string' ? metadata.view_name : '';
  await logEvent({
    event: view ? `${eventName}:${view}` : eventName,
    platform: Platform.OS,
    raw: { oauthStateId: oauthStateId ?? null, ...loggable },
  }).catch(reportUnexpected);
};
