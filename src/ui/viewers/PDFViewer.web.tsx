import { useEffect, useState } from 'react';
import { errors } from '@/core/texts/errors';
import { hasTouchScreen } from '@/ui/css';
import { Loadable } from '@/ui/loading/Loadable';
import { DocumentLink } from './DocumentLink';
import type { PDFViewerProps } from './PDFViewer';

const fill = { flex: 1, width: '100%', border: 0 };

type Document = { of: string; url?: string; hasFailed?: boolean };

/** Fetches the document as a blob URL. An iframe alone couldn't tell it from an error page. */
const useDocument = (address: string) => {
  const [document, setDocument] = useState<Document>({ of: '' });
  const [tries, setTries] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    let url: string | undefined;
    const load = async () => {
      setDocument({ of: address });
      const response = await fetch(address);
      if (!response.ok) throw new Error(`The document can't be read: ${response.status}`);
      const content = new Blob([await response.arrayBuffer()], { type: 'application/pdf' });
      if (!isCurrent) return;
      url = URL.createObjectURL(content);
      setDocument({ of: address, url });
    };
    load().catch(() => isCurrent && setDocument({ of: address, hasFailed: true }));
    return () => {
      isCurrent = false;
      if (url) URL.revokeObjectURL(url);
    };
  }, [address, tries]);
  return { ...(document.of === address && document), retry: () => setTries(tries + 1) };
};

const Frame = ({ address, title, onShown }: PDFViewerProps) => {
  const { url, hasFailed, retry } = useDocument(address);
  return (
    <Loadable isLoading={!url} error={hasFailed ? errors.unknownError : ''} onRetry={retry}>
      {/* PDF viewers don't run in a sandboxed iframe; forcing the PDF type prevents scripts instead. */}
      {/* oxlint-disable-next-line react/iframe-missing-sandbox */}
      <iframe src={url} title={title} onLoad={onShown} style={fill} />
      {/* Safari on iOS may render only the first page. */}
      {hasTouchScreen() && <DocumentLink isBar address={address} title={title} />}
    </Loadable>
  );
};

/** The browser's PDF viewer in an iframe. Mobile browsers have none. */
export const PDFViewer = (props: PDFViewerProps) =>
  navigator.pdfViewerEnabled ? <Frame {...props} /> : <DocumentLink address={props.address} title={props.title} />;
