import { push } from '@/core/navigation/actions';
import { openURL } from '@/core/navigation/openUrl';
import type { Thunk } from '@/core/store';
import { isWeb } from '@/platform/os';

/**
 * Opens an article: in a new browser window, as many sites refuse to be framed; on phones at `route`, whose
 * `WebScreen` shows it. Dispatch it before any `await`, or the browser blocks the window.
 */
export const openArticle =
  (url: string, route: string): Thunk =>
  (dispatch) => {
    if (isWeb) openURL(url);
    else dispatch(push(route));
  };
