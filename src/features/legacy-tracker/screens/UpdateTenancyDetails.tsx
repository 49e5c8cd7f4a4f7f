import { useEffect } from 'react';
import { View } from 'react-native';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { leavePage } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import { leaveFileUpload, openFileUpload, uploadFile } from '@/state/shared/files/actions';
import { areAllFilesLoaded, getUploadedData } from '@/state/shared/files/selectors';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { RowWithData } from '@/ui/lists/details';
import { FormPage } from '@/ui/page/FormPage';
import { createStyles } from '@/ui/theme';
import { updateTenancyDetails } from '../actions';
import { TrackerFrame } from '../parts/TrackerFrame';
import { OVERVIEW } from '../paths';
import { haveDocumentsChanged } from '../rules';
import type { TenancyState } from '../rules';
import { tenancy as texts } from '../texts';

const form = formName('updateTenancyForm');

const useStyles = createStyles(() => ({ block: { gap: 8, paddingVertical: 20 } }));

const Note = ({ title, text }: { title: string; text: string }) => (
  <View style={useStyles().block}>
    <Heading level={2} as={PrimaryText} dark>
      {title}
    </Heading>
    <P small>{text}</P>
  </View>
);

const TenancyDetails = ({ id, startDate, documents }: TenancyState & { id: string }) => {
  const dispatch = useAppDispatch();
  const { uploadedResponses: references } = useAppSelector((state) => getUploadedData(state.fileUpload));
  const isIdle = useAppSelector((state) => areAllFilesLoaded(state.fileUpload));
  useEffect(() => {
    dispatch(openFileUpload(`tracking/${id}`, documents));
    return () => dispatch(leaveFileUpload());
  }, [dispatch, id, documents]);

  const leave = () => dispatch(leavePage(OVERVIEW));
  const canSave = isIdle && haveDocumentsChanged(documents, references);
  return (
    <Form name={form} onSubmit={() => dispatch(updateTenancyDetails({ documents: references }))} onSuccess={leave}>
      <TrackerFrame onBack={leave}>
        <FormPage
          title={texts.title}
          titleTestID="tenancy-details-title"
          text={texts.text}
          pageFooter={<SubmitButton text={CTA.done} testID="rent-tracking-next-button" disabled={!canSave} />}
        >
          <RowWithData items={[{ label: texts.startDate, value: startDate, testID: 'rent-tracking-start-date' }]} />
          <Note title={texts.proofTitle} text={texts.proofText} />
          <UploadWrapper
            buttonTestID="tenancy-proof"
            withDivider={false}
            onDrop={(file) => dispatch(uploadFile(file))}
          />
          <Note title={texts.skipTitle} text={texts.skipText} />
        </FormPage>
      </TrackerFrame>
    </Form>
  );
};

export default function UpdateTenancyDetails() {
  const { startDate = '', documents } = useNavigationState<TenancyState>();
  // The navigation state survives a reload; the tracking that the save goes to doesn't.
  const id = useAppSelector((state) => state.trackingDetails.data.id);
  return documents && id ? (
    <TenancyDetails id={id} startDate={startDate} documents={documents} />
  ) : (
    <Redirect to={OVERVIEW} />
  );
}
