import { reportUnexpected } from '../api/failures';
import { linkClient } from '@/platform/linkClient';
import type { DynamicLink } from '@/platform/linkClient';

/** Links that open the app or arrive while it runs. */
export const dynamicLinks = {
  /** Calls the handler once for each source of a launch URL. Sources that fail are ignored. */
  getInitial: (handler: (url: string) => void) => {
    linkClient.getInitialLink().then((link) => link && handler(link.url), reportUnexpected);
    linkClient.getInitialUrl().then((url) => url && handler(url), reportUnexpected);
  },
  /** Returns an unsubscribe function. */
  onLink: (handler: (link: DynamicLink) => void) => linkClient.onLink(handler),
};
