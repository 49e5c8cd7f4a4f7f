import { useEffect, useRef } from 'react';
import { useDocumentTitle } from '../documentTitle';
import type { WebPageProps } from './WebPage';
import { WebPageFrame } from './WebPageFrame';

const fill = { flex: 1, width: '100%', border: 0 };

const isAppOrigin = (url: string) => {
  try {
    return new URL(url).origin === window.location.origin;
  } catch {
    return true;
  }
};

/** Vendors' widgets need the storage and cookies of their host. A page of the app's own origin would get ours. */
const permissionsFor = (url: string) =>
  `allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox${isAppOrigin(url) ? '' : ' allow-same-origin'}`;

/** An iframe that can't reach the app or its storage. Browsers report neither its URLs nor its failures. */
export const WebPage = ({ url, title, onMessage, isVideo }: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useDocumentTitle();

  useEffect(() => {
    const handleMessage = ({ source, data }: MessageEvent<unknown>) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [onMessage]);

  return (
    <WebPageFrame key={url} url={url} isDark={isVideo}>
      {({ onLoaded }) => (
        <iframe
          ref={frame}
          src={url}
          title={title}
          sandbox={permissionsFor(url)}
          allowFullScreen={isVideo}
          onLoad={onLoaded}
          style={fill}
        />
      )}
    </WebPageFrame>
  );
};
