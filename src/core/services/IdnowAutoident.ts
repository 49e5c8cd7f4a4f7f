import { requestCameraPermission } from '@/platform/filePicker';
import { identityClient } from '@/platform/identityClient';
import { isAndroid } from '@/platform/os';
import { identityVendorUrl } from '../config';
import { attempt, reported } from './reported';

/** The photo-ID check. The browser returns at "/redirect-from-idnow"; phones need an `IdentityVendorDialog` mounted. */
export const IdnowAutoident = {
  /** The vendor isn't told `isTestMode`: it knows a test session by its id. */
  startIdent: (identId: string, _options: { isTestMode?: boolean } = {}) =>
    reported('[Idnow Autoident]: Failed to start autoident', async () => {
      if (!identId) throw new Error('The session has no ident id');
      // Until the app may use the camera, Android's web view offers none to the page, which also takes files.
      if (isAndroid) await attempt('[Idnow Autoident]: Failed to ask for the camera', requestCameraPermission);
      await identityClient.start(identityVendorUrl + encodeURIComponent(identId));
    }),
};
