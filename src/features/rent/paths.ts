import { path } from '@/core/navigation/match';
import { makeQuery } from '@/core/navigation/query';

/** `callbackUrl` is where the details page returns to, for a flow that opened it from outside the section. */
export const detailsPath = (id: string, callbackUrl?: string) =>
  path('/rent/:id', { id }) + makeQuery({ callbackUrl: callbackUrl || undefined });

export const bankPath = (id: string, callbackUrl?: string) =>
  path('/rent/:id/bank', { id }) + makeQuery({ callbackUrl });

/** Without a connection, the path holds the placeholder for the bank that is about to be linked. */
export const transactionsPath = (
  { id, frequency }: { id: string; frequency?: string },
  callbackUrl?: string,
  connection?: string,
) => `${bankPath(id)}/${connection ? encodeURIComponent(connection) : '[ID]'}${makeQuery({ frequency, callbackUrl })}`;
