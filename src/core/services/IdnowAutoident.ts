import { identityClient } from '@/platform/identityClient';
import { identityVendorUrl } from '../config';
import { reported } from './reported';

/** The photo-ID check. The browser returns at "/redirect-from-idnow"; phones need an `IdentityVendorDialog` mounted. */
export const IdnowAutoident = {
  /** The vendor isn't told `isTestMode`: it knows a test session by its id. */
  startIdent: (identId: string, _options: { isTestMode?: boolean } = {}) =>
    reported('[Idnow Autoident]: Failed to start autoident', async () => {
      if (!identId) throw new Error('The session has no ident id');
      await identityClient.start(identityVendorUrl + encodeURIComponent(identId));
    }),
};
