import { useEffect, useEffectEvent } from 'react';
import { openURL } from '@/core/navigation/openUrl';
import { DocumentLink } from './DocumentLink';

export type PDFViewerProps = {
  address: string;
  title: string;
  /** Called once the document is shown. */
  onShown?: () => void;
};

/** Opens the document in the phone's own viewer, on mount and again by the button. */
export const PDFViewer = ({ address, title, onShown }: PDFViewerProps) => {
  const notifyShown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    openURL(address);
    notifyShown();
  }, [address]);
  return <DocumentLink address={address} title={title} />;
};
