import { useEffect, useState } from 'react';
import { errors } from '@/core/texts/errors';
import { hasTouch } from '@/platform/os';
import { useDocumentTitle } from '@/ui/documentTitle';
import { Loadable } from '@/ui/loading/Loadable';
import { DocumentLink } from './DocumentLink';
import type { PDFViewerProps } from './PDFViewer';

const fill = { flex: 1, width: '100%', border: 0 };

type Document = { of: string; blobUrl?: string; hasFailed?: boolean };

/** Fetches the document as a blob URL. An iframe alone couldn't tell it from an error page. */
const useDocument = (url: string) => {
  const [document, setDocument] = useState<Document>({ of: '' });
  const [tries, setTries] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    let blobUrl: string | undefined;
    const load = async () => {
      setDocument({ of: url });
      const response = await fetch(url);
      if (!response.ok) throw new Error(`The document can't be read: ${response.status}`);
      const content = new Blob([await response.arrayBuffer()], { type: 'application/pdf' });
      if (!isCurrent) return;
      blobUrl = URL.createObjectURL(content);
      setDocument({ of: url, blobUrl });
    };
    load().catch(() => isCurrent && setDocument({ of: url, hasFailed: true }));
    return () => {
      isCurrent = false;
      if (blobUrl) URL.revokeObjectURL(blobUrl);
    };
  }, [url, tries]);
  return { ...(document.of === url && document), retry: () => setTries(tries + 1) };
};

const Frame = ({ url, title, onShown }: PDFViewerProps) => {
  const { blobUrl, hasFailed, retry } = useDocument(url);
  useDocumentTitle();
  return (
    <Loadable isLoading={!blobUrl} error={hasFailed ? errors.unknownError : ''} onRetry={retry}>
      {/* PDF viewers don't run in a sandboxed iframe; forcing the PDF type prevents scripts instead. */}
      {/* oxlint-disable-next-line react/iframe-missing-sandbox */}
      <iframe src={blobUrl} title={title} onLoad={onShown} style={fill} />
      {/* Safari on iOS may render only the first page. */}
      {hasTouch && <DocumentLink isBar url={url} title={title} />}
    </Loadable>
  );
};

/** The browser's PDF viewer in an iframe. Mobile browsers have none. */
export const PDFViewer = (props: PDFViewerProps) =>
  navigator.pdfViewerEnabled ? <Frame {...props} /> : <DocumentLink url={props.url} title={props.title} />;
