/*
 * Renders one row for a document that is already stored: the shared badge, name and details,
 * followed by a download button. A press dispatches the download by the document's reference, and
 * the button shows as loading until that promise settles.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { downloadFile } from '@/state/shared/files/actions';
import { FileSummary, uploadedOn, useRowStyles } from './FileSummary';
import { IconBtn } from './IconBtn';

type Props = {
  document: { decodeFileName: string; documentRefId?: string; updatedAt?: string };
  withDownloadButton?: boolean;
};

/** A stored document with its upload date, and a button that opens it outside the app. */
export const DownloadFileItem = ({ document, withDownloadButton = true }: Props) => {
  const { decodeFileName: name, documentRefId, updatedAt } = document;
  const styles = useRowStyles();
  const dispatch = useAppDispatch();
  const [isOpening, setOpening] = useState(false);
  // Takes the id as an argument because `documentRefId` may be undefined here. The JSX below
  // checks it first, and leaves the button out when there is no reference.
  const open = (id: string) => {
    setOpening(true);
    // `finally` also runs when the download fails, so the button can't stay in its loading state.
    return dispatch(downloadFile(id)).finally(() => setOpening(false));
  };
  return (
    <View style={[styles.row, styles.card]}>
      <FileSummary
        name={name}
        details={uploadedOn(updatedAt && formatDate(updatedAt, DD_MMM_YYYY))}
        nameTestID="tracking-details-proof-name"
        detailsTestID="tracking-details-proof-date"
      />
      {withDownloadButton && documentRefId ? (
        <IconBtn
          icon="download-alt"
          label={`${CTA.download} ${name}`}
          testID="tracking-details-proof-download"
          isLoading={isOpening}
          onPress={() => open(documentRefId)}
        />
      ) : null}
    </View>
  );
};
