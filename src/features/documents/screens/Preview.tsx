/*
 * Shows one uploaded document of an income or savings item, with arrows to its neighbours in the
 * upload list. Preview reads the path and sends any other section to the categorization screen.
 * DocumentPreview then loads the item's evidence and the file, finds the entry whose documentRefId
 * matches the path, and passes it to the bars and the viewer.
 */
import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useEvidenceData } from '@/features/evidence/shared/useEvidence';
import type { UploadedFile } from '@/state/fileUpload';
import { getFile } from '@/state/shared/files/actions';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { Redirect, useMatch } from '@/ui/Routes';
import { DocumentViewer, Notice, PreviewFailure } from '../parts/DocumentViewer';
import { PreviewFooter, PreviewHeader } from '../parts/PreviewBars';
import { useDocumentsArea } from '../parts/useDocumentsArea';
import type { Area } from '../parts/useDocumentsArea';
import { categorizationPath, previewPath } from '../shared/paths';
import { preview as texts } from '../texts';

/**
 * Makes kind required, where Area allows undefined, so that DocumentPreview can use it without a
 * check.
 */
type Props = Area & { kind: 'income' | 'savings'; docRefId: string };

const DocumentPreview = ({ kind, area, docRefId, types, typesLoad, back }: Props) => {
  const dispatch = useAppDispatch();
  const { page, item } = useEvidenceData(kind, area.sectionItemId);
  const fileLoad = useLoad(getFile, docRefId);
  const entries = useAppSelector((state) => state.fileUpload.data);
  const url = useAppSelector((state) => state.fileUpload.currentFile.url);

  // All three loads count, because the url sits in a shared place in the store: until this file's
  // load has ended, it may still belong to the document shown before.
  const isLoading = page.isLoading || fileLoad.isLoading || typesLoad.isLoading;
  // Gives -1 when the document isn't in the list. The lookup below then yields undefined, which
  // the cast admits to the type, and the page shows the notice for a missing document.
  const index = entries.findIndex(({ file }) => file.documentRefId === docRefId);
  const entry = entries[index] as UploadedFile | undefined;
  // The footer shows the type's document_name if types has documentType as its own key, and
  // otherwise the raw code. Names inherited from Object.prototype, such as "constructor", don't
  // pass for types.
  const { documentType = '', amount } = entry?.file.categorization ?? {};

  // Returns a handler, or undefined to disable the arrow. At the first entry index - 1 is -1, and
  // at the last index + 1 is past the end, so the neighbour is undefined.
  const stepTo = (neighbour?: UploadedFile) => {
    const id = neighbour?.file.documentRefId;
    // The entry check matters when index is -1: index + 1 is then 0, and Next would jump to the
    // first document. A neighbour without a documentRefId has no preview path to go to.
    if (!entry || !id || isLoading) return undefined;
    // The "source" property tells an income from a savings item. The new path takes source and
    // frequency from the stored income instead of the current path, while savings give "SAVINGS"
    // and "OTHER".
    const income = item && 'source' in item ? item : undefined;
    const stored = { source: income?.source ?? 'SAVINGS', frequency: income?.frequency ?? 'OTHER' };
    return () => dispatch(replace(previewPath({ ...area, ...stored }, id)));
  };

  return (
    <>
      <PreviewHeader entry={entry} onClose={back} />
      <Page withPH={false}>
        {page.error || fileLoad.error ? (
          <PreviewFailure onRefresh={() => Promise.all([page.onRetry(), fileLoad.onRetry()])} />
        ) : (
          <Loadable {...page} isLoading={isLoading}>
            {entry ? <DocumentViewer name={entry.file.name} url={url} /> : <Notice text={texts.missing} />}
          </Loadable>
        )}
      </Page>
      <PreviewFooter
        typeName={Object.hasOwn(types, documentType) ? types[documentType].document_name : documentType}
        amount={amount}
        onPrevious={stepTo(entries[index - 1])}
        onNext={stepTo(entries[index + 1])}
      />
    </>
  );
};

export default function Preview() {
  const props = { ...useDocumentsArea(), docRefId: decode(useMatch().params.docRefId) };
  const { kind, area, docRefId } = props;
  // Only the documents of an income or a savings item are stored where they can be previewed.
  if (!kind) return <Redirect to={categorizationPath(area)} />;
  // The key changes with the item or the document, so a step to a neighbour mounts a fresh
  // component with its own loads.
  return <DocumentPreview key={area.sectionItemId + docRefId} {...props} kind={kind} />;
}
