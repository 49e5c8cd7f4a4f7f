import type { WebPageProps } from './WebPage';

const fill = { flex: 1, width: '100%', border: 0 };

/** A page of the web, in a frame that reaches nothing of the app. Its links open outside. */
export const WebPage = ({ address, title }: WebPageProps) => (
  <iframe
    src={address}
    title={title}
    sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
    style={fill}
  />
);
