import { getShareCode, setActivation } from './api';
import type { ShareCode } from './api';
import { isSilent, reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { publicLeasecardStatus, publicLeasecardUpdate } from '@/state/publicLeasecard';
import type { PublicLink } from '@/state/publicLeasecard';
import { getPublicLeasecardEnabled } from '../session/api';
import { publicLeasecardFeature } from '@/state/systemSettings';

const linkOf = ({ deletedAt, publicLeasecardUrl }: ShareCode): PublicLink => ({
  enabled: deletedAt === null,
  publicLeasecardUrl,
});

const askForLink = async () => linkOf(await getShareCode());
const changeLink = async (enabled: boolean) => {
  try {
    return linkOf(await setActivation({ enabled }));
  } catch (failure) {
    // The change may have succeeded with only the response lost. Never show a public Leasecard as hidden.
    const link = isSilent(failure) ? undefined : await askForLink().catch(reportUnexpected);
    if (link?.enabled === enabled) return link;
    throw failure;
  }
};

// The component that renders the link also renders its error.
const quiet = { isQuiet: true };

/** Loads the link by which anybody can see the renter's Leasecard. */
export const getPublicLeasecardStatus = () => load({ ...publicLeasecardStatus, ...quiet }, askForLink);
export const updatePublicLeasecardStatus = (enabled: boolean) =>
  send({ ...publicLeasecardUpdate, ...quiet }, changeLink, enabled);

/** Loads the feature flag for public links. */
export const requestLeasecardFeatureEnabled = () => load(publicLeasecardFeature, getPublicLeasecardEnabled);
