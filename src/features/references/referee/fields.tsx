import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field, normaliseTypography, trim } from '@/core/forms/Form';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch } from '@/core/store';
import { UploadWrapper } from '@/features/documents/shared/UploadWrapper';
import { uploadFile } from '@/state/shared/files/actions';
import { FormError } from '@/ui/forms/FormError';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import type { AnswerValues } from './answers';
import { shared } from './texts';

type Name = keyof AnswerValues;
type TextProps = Omit<InputProps, 'input' | 'meta'> & { name: Name };

const styles = StyleSheet.create({ choice: { marginVertical: 8 }, documents: { gap: 12, marginTop: 12 } });

export const TextField = (props: TextProps) => (
  <Field {...props} control={Input} normalise={normaliseTypography} formatOnBlur={trim} />
);

const removeSpaces = (text: string) => text.replace(/\s/g, '');

export const EmailField = (props: TextProps) => (
  <Field
    {...props}
    control={Input}
    keyboardType="email-address"
    autoCapitalize="none"
    autoComplete="email"
    normalise={removeSpaces}
  />
);

type ChoiceProps = {
  name: Name;
  label: string;
  /** Yes and No by default. */
  labels?: Record<string, string>;
  /** The test id of an option. */
  idOf: (value: string) => string;
  isRequired?: boolean;
  testID?: string;
  onEdit?: () => void;
};

export const ChoiceField = ({ labels = shared.yesNo, idOf, ...props }: ChoiceProps) => {
  const options = getRadioOptions(labels).map(({ label, value }) => ({ label, value, testID: idOf(value) }));
  return (
    <View style={styles.choice}>
      <Field {...props} control={RadioGroup} options={options} hasTopMargin={false} />
    </View>
  );
};

const ACCEPTED_TYPES = ['application/pdf', 'image/jpeg'];

/** The end of both forms: a note, supporting documents under `children`, and the last request's error. */
export const SupportingFields = ({ testID, children }: { testID: string; children: ReactNode }) => {
  const dispatch = useAppDispatch();
  return (
    <>
      <TextField name="additionalInfo" label={shared.additionalInfo} multiline numberOfLines={2} testID={testID} />
      <View style={styles.documents}>
        {children}
        <UploadWrapper
          accept={ACCEPTED_TYPES}
          buttonTestID="upload_documents"
          onDrop={(file) => dispatch(uploadFile(file))}
        />
      </View>
      <FormError hasIcon />
    </>
  );
};
