import { isSilent, reportUnexpected } from '@/core/api/failures';
import { getOrEmpty, post, requireData } from '@/core/api/http';
import { load, send } from '@/core/api/requests';
import { publicLeasecardStatus, publicLeasecardUpdate } from '@/state/publicLeasecard';
import type { PublicLink } from '@/state/publicLeasecard';
import { getPublicLeasecardEnabled } from '../session/api';
import { publicLeasecardFeature } from '@/state/systemSettings';

/** The link as the back end keeps it: switched on while it isn't deleted. */
type ShareCode = { deletedAt?: string | null; publicLeasecardUrl?: string };

const linkOf = ({ deletedAt, publicLeasecardUrl }: ShareCode): PublicLink => ({
  enabled: deletedAt === null,
  publicLeasecardUrl,
});

const askForLink = async () => linkOf(await getOrEmpty<ShareCode>('/public-leasecard/share-code'));
const changeLink = async (enabled: boolean) => {
  try {
    return linkOf(await post<ShareCode>('/public-leasecard/activation', { enabled }).then(requireData));
  } catch (failure) {
    // Only the answer may have been lost, and nobody must think their Leasecard hidden while others can see it.
    const link = isSilent(failure) ? undefined : await askForLink().catch(reportUnexpected);
    if (link?.enabled === enabled) return link;
    throw failure;
  }
};

// Whoever shows the link shows its failure too.
const quiet = { isQuiet: true };

/** Loads the link by which anybody can see the renter's Leasecard. */
export const getPublicLeasecardStatus = () => load({ ...publicLeasecardStatus, ...quiet }, askForLink);
export const updatePublicLeasecardStatus = (enabled: boolean) =>
  send({ ...publicLeasecardUpdate, ...quiet }, changeLink, enabled);

/** Asks whether renters can have such a link at all. */
export const requestLeasecardFeatureEnabled = () => load(publicLeasecardFeature, getPublicLeasecardEnabled);
