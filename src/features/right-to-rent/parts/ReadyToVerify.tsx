import { View } from 'react-native';
import { fieldOf, trim } from '@/core/forms/Form';
import { changeField } from '@/core/forms/forms';
import { RTR_VALID_DOCUMENTS_LINK } from '@/core/links';
import { useAppDispatch } from '@/core/store';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import { uploadFile } from '@/state/shared/files/actions';
import { Divider } from '@/ui/Divider';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { Input } from '@/ui/forms/Input';
import { Section } from '@/ui/forms/rows/Section';
import { Heading } from '@/ui/Heading';
import { LinkText, P, PrimaryText } from '@/ui/Text';
import { cardFrame, createStyles } from '@/ui/theme';
import { referencesOf } from '@/state/shared/rightToRent/api';
import { documentTextsOf, furtherEvidenceForm } from '../rules';
import type { FurtherEvidenceValues } from '../rules';
import { details as texts } from '../texts';
import { AccessRow, EvidenceRows, SentDocuments } from './rows';
import type { CheckProps } from './rows';

const Field = fieldOf<FurtherEvidenceValues>();

const useStyles = createStyles((theme) => ({
  box: { margin: 20, marginTop: 8, padding: 16, gap: 8, ...cardFrame(theme) },
  link: { fontSize: 14 },
}));

export const BlockTitle = ({ children }: { children: string }) => (
  <Heading level={2} as={PrimaryText} black>
    {children}
  </Heading>
);

const Documents = ({ check }: CheckProps) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { title, lead, tail } = documentTextsOf(check);
  const explanation = (
    <P small black>
      {lead}
      <LinkText href={RTR_VALID_DOCUMENTS_LINK} style={styles.link}>
        {texts.supportingDocument}
      </LinkText>
      {tail}
    </P>
  );
  return (
    <>
      <BlockTitle>{title}</BlockTitle>
      <ExplanationBlock text={explanation} mt={4} />
      <SentDocuments check={check} />
      <UploadWrapper
        newUploadButton
        withDivider={false}
        onDrop={(file) => dispatch(uploadFile(file))}
        getValues={(added) =>
          dispatch(changeField(furtherEvidenceForm, 'docRefIds', [...referencesOf(check), ...added]))
        }
      />
    </>
  );
};

/** The fields for further evidence, when the photo ID alone is no proof. */
export const ReadyToVerify = ({ check }: CheckProps) => (
  <Section withBorder={false} hasBottomMargin={false}>
    <EvidenceRows check={check} />
    <View style={useStyles().box}>
      <Documents check={check} />
      <Divider mt={8} mb={8} />
      <BlockTitle>{texts.shareCode}</BlockTitle>
      <P small>{texts.shareCodeText}</P>
      <Field name="rtrSharecode" control={Input} label={texts.shareCodeLabel} formatOnBlur={trim} />
      <BlockTitle>{texts.additionalInfo}</BlockTitle>
      <P small>{texts.additionalInfoText}</P>
      <Field
        name="additionalInfo"
        control={Input}
        label={texts.message}
        multiline
        numberOfLines={3}
        formatOnBlur={trim}
      />
    </View>
    <AccessRow />
  </Section>
);
