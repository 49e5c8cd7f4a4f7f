import type { GestureResponderEvent } from 'react-native';
import { history } from '@/core/navigation/history';
import { openGenericURL, openURL } from '@/core/navigation/openUrl';
import { isWeb } from '@/platform/os';
import { runHandler } from './runHandler';

export type LinkOptions = {
  /** An in-app path or an outside URL, which a press opens. */
  href?: string;
  /** The navigation state for an in-app path. */
  state?: object;
  /** Runs before `href` opens, for example to log the tap. Without an `href` it is all that a press does. */
  onPress?: () => unknown;
  /** Ignores presses, but stays an `<a>`: another element would lose the focus. */
  isInert?: boolean;
};

const IN_APP_PATH = /^\/(?![/\\])/;
// An href may come from remote content, so no other scheme may reach the DOM.
const OUTSIDE_URL = /^(https?|mailto|tel):/i;

const open = (href: string, state?: object) => {
  const navigate = (path: string) => {
    if (history.location.pathname !== path) history.push(path, state);
  };
  if (IN_APP_PATH.test(href)) navigate(href);
  else if (/^(mailto|tel):/i.test(href)) openURL(href);
  else void openGenericURL(href, navigate);
};

const asksForNewTab = (event?: GestureResponderEvent) => {
  const click = event as Partial<MouseEvent> | undefined;
  return Boolean(click?.ctrlKey || click?.metaKey || click?.shiftKey);
};

/**
 * Makes a `Pressable` or a text a link. In the browser it is a real `<a>`, which can be copied or opened in a new tab.
 * Don't put buttons inside it.
 */
export const linkProps = ({ href, state, onPress, isInert }: LinkOptions) => {
  const isAnchor = isWeb && href !== undefined && (IN_APP_PATH.test(href) || OUTSIDE_URL.test(href));
  const press = (event?: GestureResponderEvent) => {
    if (isInert) {
      event?.preventDefault();
      return;
    }
    const isLeftToBrowser = isAnchor && asksForNewTab(event);
    if (isAnchor && !isLeftToBrowser) event?.preventDefault();
    void runHandler(onPress);
    if (href && !isLeftToBrowser) open(href, state);
  };
  // A text without `onPress` lets the press through to the row around it.
  return {
    role: 'link' as const,
    ...(isAnchor && { href }),
    'aria-disabled': isInert || undefined,
    onPress: href || onPress ? press : undefined,
  };
};
