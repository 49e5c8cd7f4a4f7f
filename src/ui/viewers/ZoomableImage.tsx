import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { WebPageFrame } from '../web/WebPageFrame';

export type ZoomableImageProps = {
  src: string;
  /** The accessible name. */
  title: string;
};

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });

const escapeAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

// A page around the image: Android would download the URL itself, which storage serves as an attachment.
const pageFor = ({ src, title }: ZoomableImageProps) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=5">
<body style="margin:0">
<img src="${escapeAttribute(src)}" alt="${escapeAttribute(title)}"
  style="display:block;width:100vw;height:100vh;object-fit:contain"
  onload="ReactNativeWebView.postMessage('loaded')" onerror="ReactNativeWebView.postMessage('failed')">`;

/** An image that fills its parent. The web view provides pinching and panning. */
export const ZoomableImage = (props: ZoomableImageProps) => (
  <WebPageFrame key={props.src} url={props.src}>
    {({ onLoaded, onFailed }) => (
      <WebView<object>
        source={{ html: pageFor(props) }}
        originWhitelist={['about:*']}
        nestedScrollEnabled
        style={styles.view}
        onMessage={({ nativeEvent }) => (nativeEvent.data === 'loaded' ? onLoaded() : onFailed())}
        onError={onFailed}
      />
    )}
  </WebPageFrame>
);
