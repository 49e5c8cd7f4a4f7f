/*
 * Uploads files for the document type that the path names as category. Upload chooses between two
 * wrappers: EvidenceUpload ties files to an item on the server, and TemporaryUpload leaves them in
 * the upload list. Each builds a picker, the handlers and options for UploadWrapper, and passes it
 * to UploadPage, which draws the requirements, the files of this type and the submit button.
 */
import { StyleSheet } from 'react-native';
import { push } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { groupKeyOf, UNKNOWN, unknownType } from '@/features/evidence/shared/groupDocuments';
import { fileUploadSectionIDs } from '@/features/evidence/shared/rules';
import { useEvidence } from '@/features/evidence/shared/useEvidence';
import { useWarnModal, WarnDialog } from '@/features/evidence/shared/useWarnModal';
import type { UploadedFile } from '@/state/fileUpload';
import type { EvidenceKind } from '@/state/itemVerification';
import { uploadFile } from '@/state/shared/files/actions';
import { StepFormButton } from '@/ui/Button';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { useMatch } from '@/ui/Routes';
import { Requirements } from '../parts/Requirements';
import { useDocumentsArea } from '../parts/useDocumentsArea';
import type { Area } from '../parts/useDocumentsArea';
import { previewPath } from '../shared/paths';
import { UploadWrapper } from '../shared/UploadWrapper';
import type { UploadWrapperProps } from '../shared/UploadWrapper';
import { upload as texts } from '../texts';

type Props = Area & { category: string };

/**
 * TemporaryUpload leaves itemLoad out, as it has no item to wait for.
 */
type PageProps = Props & { picker: UploadWrapperProps; itemLoad?: Area['typesLoad'] };

const styles = StyleSheet.create({ button: { minHeight: 62, marginBottom: 20, borderRadius: 8 } });

const UploadPage = ({ category, types, typesLoad, itemLoad, back, picker }: PageProps) => {
  // A backPath in the query changes the label here; the press runs back in both cases.
  const { backPath } = useQuery();
  const leftBtnText = backPath === undefined ? texts.backButtonText : texts.genericBackButtonText;
  const header = { onLeftBtnPress: back, leftBtnText, withHelp: false };
  // A category that types doesn't hold as its own key falls back to unknownType, so the page has a
  // title and requirements to read even for an unfamiliar path.
  const type = Object.hasOwn(types, category) ? types[category] : unknownType;
  // UNKNOWN collects the files that groupKeyOf can't place under a type. For a category such as
  // "PAYSLIP", files with that documentType are listed, and so are files that are still loading:
  // they may have no categorization yet and would otherwise be missing from the list during their
  // upload.
  const isListed = ({ file, isLoading }: UploadedFile) =>
    category === UNKNOWN
      ? groupKeyOf(file, types) === UNKNOWN
      : isLoading || file.categorization?.documentType === category;
  // The item's load takes precedence while it runs or has failed, and after that the load of the
  // types decides, so one page covers both waits. Submit just goes back, because each file is
  // already sent when it is picked.
  return (
    <LoadablePage header={header} {...(itemLoad?.isLoading || itemLoad?.error ? itemLoad : typesLoad)}>
      <StepPage
        header={header}
        pageContent={{ title: type.document_name }}
        pageFooter={<StepFormButton text={CTA.submit} onPress={back} />}
      >
        <Requirements type={type} />
        <UploadWrapper
          {...picker}
          buttonTestID={fileUploadSectionIDs.uploadBtn}
          filterFilesPreview={(files) => files.filter(isListed)}
          iconSize={14}
          isNewFlow
          isUpdatedCategorization
          withDivider={false}
          withNewFileItem={false}
          uploadBtnStyle={styles.button}
        />
      </StepPage>
    </LoadablePage>
  );
};

/** Each file becomes evidence of the item at once. */
const EvidenceUpload = (props: Props & { kind: EvidenceKind }) => {
  const { kind, area, category } = props;
  const dispatch = useAppDispatch();
  const evidence = useEvidence(kind, area.sectionItemId);
  // The status is undefined until the item has loaded. The picker and WarnDialog must share this
  // one object, since the check made in the picker is what the dialog answers to.
  const warning = useWarnModal(evidence.item?.status);
  const picker: UploadWrapperProps = {
    onDrop: (file) => evidence.upload(file, category),
    onRemove: evidence.removeDocument,
    checkForWarning: warning.checkForWarning,
    // Pushed, not replaced, so that closing the preview returns to this list.
    handlePreviewPress: ({ documentRefId = '' }) => dispatch(push(previewPath(area, documentRefId))),
  };
  return (
    <>
      <UploadPage {...props} picker={picker} itemLoad={evidence.page} />
      <WarnDialog kind={kind} warning={warning} />
    </>
  );
};

/** The files stay in the upload list, which the right-to-rent screen submits later. */
const TemporaryUpload = (props: Props) => {
  const dispatch = useAppDispatch();
  const picker: UploadWrapperProps = {
    // The file is uploaded with its category but without an item. Picking is enabled for the
    // right-to-rent section alone, and previews are hidden because the preview screen redirects
    // any area without a kind.
    onDrop: (file) => dispatch(uploadFile(file, { category: props.category })),
    disabled: props.area.section !== 'right-to-rent',
    hidePreview: true,
  };
  return <UploadPage {...props} picker={picker} />;
};

export default function Upload() {
  const props = { ...useDocumentsArea(), category: decode(useMatch().params.category) };
  const { kind, area } = props;
  // The key changes with the kind or the item, so the evidence and warning state of one item never
  // carries over to another. Passing kind again after the spread gives EvidenceUpload the narrowed
  // type, without undefined.
  return kind ? (
    <EvidenceUpload key={kind + area.sectionItemId} {...props} kind={kind} />
  ) : (
    <TemporaryUpload {...props} />
  );
}
