/*
 * Shows the file picker in two styles, rows for stored documents, and an image that can be zoomed.
 * The picker sends dropped files to the app store, and the upload wrapper reports its documents
 * back through a callback into local state, from which the download rows are drawn. The rows for
 * stored documents skip the store and are built from fixed data.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '@/core/config';
import { useAppDispatch } from '@/core/store';
import { DownloadFileItem } from '@/features/documents/shared/DownloadFileItem';
import { NewFileItem } from '@/features/documents/shared/NewFileItem';
import type { DocumentStatusConfig } from '@/features/documents/shared/NewFileItem';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import type { UploadListHandlers } from '@/features/documents/shared/useUploadList';
import { prepareInitialData } from '@/state/fileUpload';
import type { AttachedDocument } from '@/state/fileUpload';
import { clearFileUpload, uploadFile } from '@/state/shared/files/actions';
import { ZoomableImage } from '@/ui/viewers/ZoomableImage';
import { page } from '../section';
import type { Section } from '../section';

const styles = StyleSheet.create({ box: { padding: 20, gap: 12 } });

/**
 * Takes the type of the reported list from the handler itself, so it follows any change there.
 * NonNullable strips undefined from the optional handler, since Parameters accepts only function
 * types.
 */
type Reported = Parameters<NonNullable<UploadListHandlers['getValuesWithNames']>>[0];

/** Both pickers show the one shared list. Downloading needs a signed-in renter. */
const Picker = ({ asCards = false }) => {
  const dispatch = useAppDispatch();
  // Filled by getValuesWithNames below and empty until the wrapper first reports.
  const [documents, setDocuments] = useState<Reported>([]);
  // The effect does nothing on mount and just returns a cleanup, hence the doubled arrow. It
  // empties the shared list on unmount, so uploads from one picker do not turn up in the other
  // later.
  useEffect(() => () => dispatch(clearFileUpload()), [dispatch]);
  // Without asCards, download rows follow the picker. Entries that have no documentRefId yet get
  // no row, as it serves as both key and download reference.
  return (
    <View style={styles.box}>
      <UploadWrapper
        onDrop={(file) => dispatch(uploadFile(file))}
        getValuesWithNames={setDocuments}
        isUpdatedCategorization={asCards}
        newUploadButton={asCards}
        withDivider={!asCards}
        iconSize={14}
      />
      {!asCards &&
        documents.map(
          ({ documentName: decodeFileName, documentRefId }) =>
            documentRefId && <DownloadFileItem key={documentRefId} document={{ decodeFileName, documentRefId }} />,
        )}
    </View>
  );
};

/**
 * Looked up by document status, so the keys have to match the status values in the reviewed list
 * below.
 */
const statuses: DocumentStatusConfig = {
  ACCEPTED: { type: 'default', iconName: 'tick-circle', iconType: 'success' },
  REJECTED: { type: 'error', iconName: 'error', iconType: 'error', textKey: 'documentRejected' },
};

/**
 * Covers an accepted file with an amount, a rejected one with a long name, and one with no status
 * that still needs a category.
 */
const reviewed: AttachedDocument[] = [
  { decodeFileName: 'Payslip March.pdf', documentRefId: 'a', status: 'ACCEPTED', categorization: { amount: 1250 } },
  { decodeFileName: 'Payslip April, a blurred photo.jpg', documentRefId: 'b', status: 'REJECTED' },
  { decodeFileName: 'Scan 0042.pdf', documentRefId: 'c', needsCategory: true },
];

/**
 * The stored documents go through prepareInitialData first because NewFileItem takes an upload,
 * not a stored document. The last row has no documentRefId and therefore turns its download button
 * off.
 */
const Rows = () => (
  <View style={styles.box}>
    {prepareInitialData(reviewed).map((upload) => (
      <NewFileItem key={upload.responseData} upload={upload} documentStatusConfig={statuses} />
    ))}
    <DownloadFileItem
      document={{ decodeFileName: 'Tenancy agreement.pdf', updatedAt: '2024-03-05T12:00:00Z' }}
      withDownloadButton={false}
    />
  </View>
);

export const section: Section = {
  title: 'Files',
  samples: {
    'File picker': () => <Picker />,
    'File picker with cards': () => <Picker asCards />,
    'Stored documents': Rows,
    'Zoomable image': page(() => <ZoomableImage src={`${contentUrl}/picture-attic-storage.svg`} title="Photo" />),
  },
};
