import { path } from '@/core/navigation/match';
import { makeQuery } from '@/core/navigation/query';

export const BANK_LIST_PATH = '/account/banks';

/** A connection's page. It closes to `successUrl` once the bank works, and to `from` otherwise. */
export const bankPagePath = (id: string, { successUrl, from }: { successUrl?: string; from?: string }) =>
  path('/account/banks/:id', { id }) + makeQuery({ successUrl: successUrl || undefined, from: from || undefined });
