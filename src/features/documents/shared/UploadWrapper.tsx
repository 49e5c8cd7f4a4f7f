/*
 * Shows the upload list held in the store and lets the user add to it or remove from it. A press
 * on the button passes the guard and opens the source sheet; the chosen source goes to
 * `pickFiles`, and its result to `addFiles` together with the limits. The files come from the
 * store and not from props, so the component itself only remembers whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { fileUploader } from '@/core/texts/fileUploader';
import type { UploadedFile } from '@/state/fileUpload';
import { DEFAULT_ACCEPTED_TYPES, MAX_DOCUMENT_SIZE } from '@/state/shared/files/fileTypes';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { LiveRegion } from '@/ui/LiveRegion';
import { P } from '@/ui/Text';
import type { FileLimits } from './checkFiles';
import { FileItem } from './FileItem';
import type { FileItemOptions } from './FileItem';
import { isUploaded } from './FileSummary';
import { NewFileItem } from './NewFileItem';
import type { NewFileItemOptions } from './NewFileItem';
import { pickFiles } from './pickFiles';
import type { FileSource } from './pickFiles';
import { SourceSheet } from './SourceSheet';
import { useAddFiles, useRemoveFile, useReportedReferences } from './useUploadList';
import type { UploadListHandlers } from './useUploadList';

type ButtonOptions = Pick<ButtonProps, 'disabled' | 'icon' | 'iconSize' | 'type'> & {
  buttonTestID?: string;
  uploadBtnHeight?: ButtonProps['height'];
  uploadBtnStyle?: ButtonProps['style'];
  /** The large primary button, which ignores the other style props. */
  newUploadButton?: boolean;
};

export type UploadWrapperProps = UploadListHandlers &
  Partial<FileLimits> &
  ButtonOptions &
  FileItemOptions &
  NewFileItemOptions & {
    /** Whether the file chooser takes several files. */
    multiple?: boolean;
    /** A divider under the button, and the space below it. */
    withDivider?: boolean;
    mb?: number;
    /**
     * Switches all rows to `NewFileItem`, which is given no way to remove a file.
     */
    withNewFileItem?: boolean;
    /** Chooses the files to show. The button is then primary while there are none. */
    filterFilesPreview?: (files: UploadedFile[]) => UploadedFile[];
    /** Guards opening the picker and removing a file, such as with the warning on a verified item. */
    checkForWarning?: (action: () => unknown) => () => unknown;
  };

const styles = StyleSheet.create({ button: { marginVertical: 0 }, large: { minHeight: 62, borderRadius: 8 } });

const UploadButton = (props: ButtonOptions & { isBusy: boolean; onPress: () => unknown }) => {
  const { icon = 'upload-button', iconSize, type = 'secondary', uploadBtnHeight, uploadBtnStyle } = props;
  // The large look sets no `type`, so the primary or secondary choice made for
  // `filterFilesPreview` has no effect on it.
  const look: Partial<ButtonProps> = props.newUploadButton
    ? { icon: 'upload-button', iconSize: 14, fontWeight: 500, style: styles.large }
    : { icon, iconSize, type, height: uploadBtnHeight, style: [styles.button, uploadBtnStyle] };
  return (
    <Button
      {...look}
      text={fileUploader.buttonText}
      fontSize={14}
      testID={props.buttonTestID}
      disabled={props.disabled}
      loading={props.isBusy}
      onPress={props.onPress}
    />
  );
};

/** The shared upload list, and a button that adds to it from the camera, the photo library or the file chooser. */
export const UploadWrapper = (props: UploadWrapperProps) => {
  // `maxFileNumber` limits the whole list and not a single pick: with 8 files listed and the
  // default of 10, two more are accepted.
  const { accept = DEFAULT_ACCEPTED_TYPES, maxFileNumber = 10, maxSize = MAX_DOCUMENT_SIZE.bytes } = props;
  const { multiple = true, withDivider = true, mb = 30, filterFilesPreview, checkForWarning } = props;
  const files = useAppSelector((state) => state.fileUpload.data);
  const isIdle = useAppSelector((state) => areAllFilesLoaded(state.fileUpload));
  const [isSheetOpen, setSheetOpen] = useState(false);
  const addFiles = useAddFiles(props.onDrop, { accept, maxFileNumber, maxSize });
  const { remove, isRemoving } = useRemoveFile(props.onRemove);
  useReportedReferences(props);

  // `checkForWarning` doesn't run anything itself but returns a function, hence the second pair of
  // brackets. That function decides whether the action happens. Aborting a running upload doesn't
  // pass through here, as `FileItem` does that directly.
  const guarded = (action: () => unknown) => (checkForWarning ? checkForWarning(action)() : action());
  // Closes the sheet before the picker starts. `accept` and `maxFileNumber` go to the picker and
  // again to `addFiles`, because a picker may return files outside those limits.
  const pick = async (source: FileSource) => {
    setSheetOpen(false);
    addFiles(await pickFiles(source, { accept, multiple, maxFileNumber }));
  };
  // `??` falls back to the full list only when there is no filter, so a filter that returns an
  // empty array shows no rows. The limit below still counts `files`: with 10 listed and 2 shown,
  // the list is full.
  const shown = filterFilesPreview?.(files) ?? files;
  const filteredType = shown.length ? 'secondary' : 'primary';
  // The hidden live region also goes through all `files`, and names each finished one that has an
  // `uploadId`. The button outlasts a full list while uploads run: at 10 of 10 files it stays and
  // shows as loading, and it disappears once `isIdle` is true.
  return (
    <View>
      {shown.map((upload) => {
        // The reference survives a reload of the list, so a field under the row keeps its focus.
        const key = upload.responseData ?? upload.uploadId;
        return props.withNewFileItem ? (
          <NewFileItem key={key} {...props} upload={upload} />
        ) : (
          <FileItem
            key={key}
            {...props}
            upload={upload}
            isRemoving={isRemoving(upload.file)}
            onRemove={() => guarded(() => remove(upload.file))}
          />
        );
      })}
      <LiveRegion isHidden>
        {files.map((upload) =>
          upload.uploadId && isUploaded(upload) ? (
            <P key={upload.uploadId}>{fileUploader.uploadedFile(upload.file.name)}</P>
          ) : null,
        )}
      </LiveRegion>
      {(!isIdle || files.length < maxFileNumber) && (
        <View testID={props.testID}>
          <UploadButton
            {...props}
            isBusy={!isIdle}
            type={filterFilesPreview ? filteredType : props.type}
            onPress={() => guarded(() => setSheetOpen(true))}
          />
          {withDivider && <Divider mt={18} mb={mb} />}
        </View>
      )}
      <SourceSheet isVisible={isSheetOpen} onChoose={pick} onClose={() => setSheetOpen(false)} />
    </View>
  );
};
