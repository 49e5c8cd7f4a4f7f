// Jest's replacement for `react-native-webview`. Tests play the mounted view's events through `webView`.
import { useEffect, useImperativeHandle } from 'react';
import type { Ref } from 'react';
import { act } from '@testing-library/react-native';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

let mounted: WebViewProps | undefined;
const stopLoading = jest.fn();

export const WebView = ({ ref, ...props }: WebViewProps & { ref?: Ref<object> }) => {
  useImperativeHandle(ref, () => ({ stopLoading }));
  useEffect(() => {
    mounted = props;
    return () => {
      mounted = undefined;
    };
  });
  return <View testID="web-view" accessibilityLabel={props.accessibilityLabel} />;
};

const props = () => {
  if (!mounted) throw new Error('No web view is mounted');
  return mounted;
};

const url = () => (props().source as { uri: string }).uri;

// Events carry only the members that the app reads.
const event = (nativeEvent: object) => ({ nativeEvent }) as never;

const play = (emit: (view: WebViewProps) => unknown) => act(async () => void emit(props()));

export const webView = {
  props,
  /** The URL that the view was opened with. */
  url,
  stopLoading,
  /** The page finishes loading. */
  load: () => play((view) => view.onLoad?.(event({ url: url() }))),
  /** The page fails: with an HTTP status, or without one for a network error. */
  fail: (statusCode?: number) =>
    play((view) => {
      if (!statusCode) return view.onError?.(event({}));
      view.onHttpError?.(event({ statusCode }));
      return view.onLoad?.(event({ url: url() }));
    }),
  /** A link or a redirect. Resolves to whether the app allowed it. */
  navigate: async (to: string) => {
    let isAllowed = true;
    await play((view) => {
      isAllowed = view.onShouldStartLoadWithRequest?.({ url: to } as never) ?? true;
      if (isAllowed) view.onNavigationStateChange?.({ url: to } as never);
    });
    return isAllowed;
  },
  /** A URL change that the view reports without asking first, such as `pushState`. */
  changeUrl: (to: string) => play((view) => view.onNavigationStateChange?.({ url: to } as never)),
  /** A link with `target="_blank"`. */
  openWindow: (targetUrl: string) => play((view) => view.onOpenWindow?.(event({ targetUrl }))),
  /** The page at `from` posts a message. */
  postMessage: (data: string, from = url()) => play((view) => view.onMessage?.(event({ data, url: from }))),
};
