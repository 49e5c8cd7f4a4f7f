import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { webAppUrl } from '@/core/config';
import { openURL } from '@/core/navigation/openUrl';
import { APP_WEB_VIEW } from '@/platform/appWebView';
import { WebPageFrame, originOf } from './WebPageFrame';
import type { LoadHandlers } from './WebPageFrame';

export type WebPageProps = {
  /** An http or https URL; anything else shows the failure view. A new one loads afresh. */
  url: string;
  /** The accessible name. */
  title: string;
  /** Phones only. Called with each URL other than `url` that the page goes to; return false to refuse it. */
  onNavigate?: (url: string) => boolean | void;
  /**
   * Called with the text that the page posts: by `ReactNativeWebView.postMessage` on phones, where only pages of
   * `url`'s origin count, and by `parent.postMessage` in the browser. Validate it like any outside input.
   */
  onMessage?: (message: string) => void;
  /** A black page for a video, which plays inline once tapped. */
  isVideo?: boolean;
  /** Phones only. Media start without a tap, such as the camera's picture in an identity check. */
  allowsAutoplay?: boolean;
};

// The library would hand any other scheme to the system unchecked; `openURL` checks it.
const ALL_ORIGINS = ['*'];

const VIDEO_PROPS = { allowsFullscreenVideo: true, androidLayerType: 'hardware' } as const;

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });

const NativePage = (props: WebPageProps & LoadHandlers) => {
  const { url, title, onNavigate, onMessage, isVideo, allowsAutoplay, onLoaded, onFailed } = props;
  const view = useRef<WebView<object>>(null);
  const lastUrl = useRef(url);

  const isAllowed = (next: string) => {
    lastUrl.current = next;
    if (next === url || next.startsWith('about:')) return true;
    const isAccepted = onNavigate?.(next) !== false;
    if (isAccepted && originOf(next)) return true;
    if (isAccepted) openURL(next);
    // A refused redirect of the first page never finishes loading.
    onLoaded();
    return false;
  };

  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      style={styles.view}
      originWhitelist={ALL_ORIGINS}
      // Android sends no `isTopFrame`.
      onShouldStartLoadWithRequest={(request) => request.isTopFrame === false || isAllowed(request.url)}
      // Form posts and `pushState` are only reported here, once they are under way.
      onNavigationStateChange={({ url: next }) => {
        if (next !== lastUrl.current && !isAllowed(next)) view.current?.stopLoading();
      }}
      onOpenWindow={({ nativeEvent }) => {
        if (onNavigate?.(nativeEvent.targetUrl) !== false) openURL(nativeEvent.targetUrl);
      }}
      // Never in a view of a third party's page, which could link to our hand-off and sign somebody else in.
      applicationNameForUserAgent={originOf(url) === originOf(webAppUrl) ? APP_WEB_VIEW : undefined}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === originOf(url)) onMessage?.(nativeEvent.data);
      }}
      onLoad={onLoaded}
      onError={onFailed}
      onHttpError={onFailed}
      onRenderProcessGone={onFailed}
      onContentProcessDidTerminate={onFailed}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!allowsAutoplay}
      {...(isVideo && VIDEO_PROPS)}
    />
  );
};

/** A web page inside the app, with a loader until it first loads and a failure view with a retry. */
export const WebPage = (props: WebPageProps) => (
  <WebPageFrame key={props.url} url={props.url} isDark={props.isVideo}>
    {(handlers) => <NativePage {...props} {...handlers} />}
  </WebPageFrame>
);
