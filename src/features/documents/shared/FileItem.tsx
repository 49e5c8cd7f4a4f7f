/*
 * Shows one entry of the upload list, and lets the state of the upload decide what the row says
 * and what its last button does. While the file is being transferred, that button aborts the
 * upload; once it is done, it hands the removal to the parent through `onRemove`. Card rows put a
 * confirmation dialog in between and can offer a preview, while plain rows act at once and end in
 * a divider. The row keeps only the dialog's visibility itself, as progress and removal state come
 * in as props.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { fileUploader } from '@/core/texts/fileUploader';
import type { ListedFile, UploadedFile } from '@/state/fileUpload';
import { VALID_DOCUMENT_STATUSES } from '@/state/shared/files/fileTypes';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Divider } from '@/ui/Divider';
import { FileSummary, isUploaded, uploadedOn, useRowStyles } from './FileSummary';
import { IconBtn } from './IconBtn';

export type FileItemOptions = {
  testID?: string;
  /** Each upload is registered as evidence of an item, which can't be interrupted. */
  isNewFlow?: boolean;
  /** Rows are cards with a preview button, and deleting asks first. */
  isUpdatedCategorization?: boolean;
  /**
   * Matters only together with `isUpdatedCategorization`, since plain rows have no preview button
   * to hide.
   */
  hidePreview?: boolean;
  handlePreviewPress?: (file: ListedFile) => unknown;
  /** Rendered under each row. `disabledDescField` holds until the file has its item's id. */
  contentAfterItem?: (file: { id: string; disabledDescField: boolean }) => ReactNode;
};

type DialogProps = { isVisible: boolean; onConfirm: () => void; onClose: () => void };

/**
 * The backdrop, a close request and the secondary button all lead to `onClose`, so a file is
 * deleted only by pressing the primary button.
 */
const DeleteDialog = ({ isVisible, onConfirm, onClose }: DialogProps) => {
  const { title, text, primaryButton, secondaryButton } = fileUploader.deleteConfirmationDialog;
  return (
    <ConfirmationDialog
      {...{ isVisible, title, text }}
      withDivider
      coverScreen={false}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      buttons={[
        { text: primaryButton, testID: 'confirm-delete-document', onPress: onConfirm },
        { text: secondaryButton, testID: 'cancel-delete-document', type: 'tertiary', onPress: onClose },
      ]}
    />
  );
};

type Props = FileItemOptions & { upload: UploadedFile; isRemoving: boolean; onRemove: () => void };

/** A file of the upload list, with a button that aborts or removes it. */
export const FileItem = ({ upload, isRemoving, onRemove, ...options }: Props) => {
  const { testID, isNewFlow = false, isUpdatedCategorization: isCard, hidePreview } = options;
  const styles = useRowStyles();
  const [isConfirming, setConfirming] = useState(false);
  const { file } = upload;
  const isDone = isUploaded(upload);
  // An unfinished upload is in one of two phases. With `isNewFlow` and the file in temporary
  // storage it is registering: the button shows the trash icon and is disabled. Without
  // `isNewFlow` the same upload still counts as transferring, so it keeps the close icon and can
  // be aborted.
  const isRegistering = isNewFlow && !isDone && upload.uploadedToTempStorage;
  const isTransferring = !isDone && !isRegistering;
  const isRejected = file.status === VALID_DOCUMENT_STATUSES.REJECTED;
  // Worked out for unfinished uploads too, but the row shows it only once `isDone` is true. A
  // rejection replaces the upload date.
  const outcome = isRejected ? fileUploader.messages.documentRejected : uploadedOn(upload.date);

  // Plain rows call this straight from the button, cards from the dialog's confirmation. It goes
  // by `isDone` at the latest render, so an upload that finishes while the dialog is open is
  // removed instead of aborted.
  const remove = () => {
    setConfirming(false);
    if (isDone) onRemove();
    else upload.abortFunc();
  };
  return (
    <View testID={testID}>
      <View style={[styles.row, isCard && styles.card]}>
        <FileSummary
          name={file.name}
          details={isDone ? outcome : fileUploader.uploading}
          isWrong={isRejected}
          progress={isDone ? undefined : upload.progress}
        />
        {isCard && !hidePreview && (
          <IconBtn
            icon="visibility"
            size={24}
            label={`${fileUploader.preview} ${file.name}`}
            testID="preview-document-button"
            // Until then the file has no reference to download it by.
            disabled={!isDone || isRemoving}
            onPress={() => options.handlePreviewPress?.(file)}
          />
        )}
        <IconBtn
          icon={isTransferring ? 'bigclose' : 'trash'}
          size={isTransferring ? 14 : 20}
          label={`${isTransferring ? fileUploader.cancelUpload : CTA.delete} ${file.name}`}
          testID="delete-document-button"
          disabled={isRegistering}
          isLoading={isRemoving}
          onPress={isCard ? () => setConfirming(true) : remove}
        />
      </View>
      {options.contentAfterItem?.({ id: file.id ?? '', disabledDescField: isNewFlow && !isDone })}
      {isCard ? (
        <DeleteDialog isVisible={isConfirming} onConfirm={remove} onClose={() => setConfirming(false)} />
      ) : (
        <Divider mt={18} mb={18} />
      )}
    </View>
  );
};
