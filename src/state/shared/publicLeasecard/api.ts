import { getOrEmpty, post, requireData } from '@/core/api/http';

/** The link as the back end keeps it: switched on while it isn't deleted. */
export type ShareCode = { deletedAt?: string | null; publicLeasecardUrl?: string };

export const getShareCode = () => getOrEmpty<ShareCode>('/public-leasecard/share-code');

export type Activation = { enabled: boolean };

export const setActivation = (body: Activation) =>
  post<ShareCode>('/public-leasecard/activation', body).then(requireData);
