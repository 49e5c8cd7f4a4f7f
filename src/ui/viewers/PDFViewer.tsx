import { useEffect, useEffectEvent } from 'react';
import { openURL } from '@/core/navigation/openUrl';
import { DocumentLink } from './DocumentLink';

export type PDFViewerProps = {
  url: string;
  title: string;
  /** Called once the document is shown. */
  onShown?: () => void;
};

/** Opens the document in the phone's own viewer, on mount and again by the button. */
export const PDFViewer = ({ url, title, onShown }: PDFViewerProps) => {
  const notifyShown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    openURL(url);
    notifyShown();
  }, [url]);
  return <DocumentLink url={url} title={title} />;
};
