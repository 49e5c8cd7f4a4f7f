import { isWeb } from '@/platform/os';
import { ExpectedError } from '../api/failures';
import { openURL } from './openUrl';

const requireHttp = (url: string) => {
  if (!/^https?:\/\//i.test(url)) throw new ExpectedError('The response is not a web URL');
  return url;
};

/**
 * Opens a URL that is still being fetched. Call it during the tap: browsers block a window opened after an `await`, so
 * it opens blank and closes again if the request fails.
 */
export const openURLLater = async (pending: Promise<string>) => {
  const tab = isWeb ? window.open('', '_blank') : null;
  if (tab) tab.opener = null;
  try {
    const url = requireHttp(await pending);
    if (!tab) openURL(url);
    else if (!tab.closed) tab.location.replace(url);
  } catch (failure) {
    tab?.close();
    throw failure;
  }
};
