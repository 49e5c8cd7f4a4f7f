import { useEffect } from 'react';
import { View } from 'react-native';
import picture from '@/assets/pictures/empty/documents.png';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import { leaveFileUpload, openFileUpload, uploadFile } from '@/state/shared/files/actions';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { rtTenancyUploadData } from '@/state/shared/tracking/session';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { PrimaryText } from '@/ui/Text';
import { FlowPage } from '@/ui/page/FlowPage';
import { cardFrame, createStyles } from '@/ui/theme';
import { upload as texts } from '../../guidedTexts';
import { useGuidedStep } from '../../parts/frames';
import { rentPayments } from '../../texts';

const useStyles = createStyles((theme) => ({
  box: { gap: 16, padding: 16, ...cardFrame(theme) },
}));

export const UploadDoc = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { frame, isEdit, buttonText } = useGuidedStep(rentPayments);
  const saved = useAppSelector((state) => state.rentTrackV3.documentRefs);
  const uploads = useAppSelector((state) => state.fileUpload);

  useEffect(() => {
    const documents = (saved ?? []).map((one) => ({ ...one, decodeFileName: one.documentName }));
    dispatch(openFileUpload('rent-setup', documents));
    return () => dispatch(leaveFileUpload());
  }, [saved, dispatch]);

  const documents = uploads.data.flatMap(({ file, responseData }) =>
    responseData ? [{ documentName: file.name, documentRefId: responseData }] : [],
  );
  return (
    <FlowPage
      {...frame}
      title={texts.title}
      message={{ text: texts.ourReferencingTeam }}
      picture={picture}
      footer={
        <Button
          text={buttonText}
          testID="continue-button"
          disabled={documents.length === 0 || !areAllFilesLoaded(uploads)}
          onPress={() => dispatch(rtTenancyUploadData(documents, isEdit))}
        />
      }
    >
      <View testID="tenancy-proof" style={styles.box}>
        <Heading level={2} as={PrimaryText} black>
          {texts.uploadDocuments}
        </Heading>
        <UploadWrapper onDrop={(file) => dispatch(uploadFile(file))} withDivider={false} buttonTestID="tenancy-proof" />
      </View>
    </FlowPage>
  );
};
