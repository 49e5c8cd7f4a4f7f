import { useEffect, useEffectEvent } from 'react';
import { openURL } from '@/core/navigation/openUrl';
import { DocumentLink } from './DocumentLink';

export type PDFViewerProps = {
  address: string;
  title: string;
  /** The document can be read. */
  onShown: () => void;
};

/** Phones read documents better than an app does: theirs opens at once, and again by the button. */
export const PDFViewer = ({ address, title, onShown }: PDFViewerProps) => {
  const notifyShown = useEffectEvent(onShown);
  useEffect(() => {
    openURL(address);
    notifyShown();
  }, [address]);
  return <DocumentLink address={address} title={title} />;
};
