import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field, Form, trim, useForm } from '@/core/forms/Form';
import type { FormName } from '@/core/forms/forms';
import { CTA } from '@/core/texts/CTA';
import { isIncludesDisallowedSymbols, isRequired } from '@/core/validation/fieldValidators';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { Input } from '@/ui/forms/Input';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { Heading } from '@/ui/Heading';
import { PrimaryLightText } from '@/ui/Text';
import { placeholder } from '../texts';

type Props<Values, Result> = {
  title: string;
  text?: string;
  isVisible: boolean;
  onClose: () => void;
  form: Omit<ComponentProps<typeof Form<Values, unknown, Result>>, 'children'>;
  saveTestID: string;
  /** The initial values are only a suggestion, so they can be saved as they are. */
  canSaveUnchanged?: boolean;
  children: ReactNode;
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 10 },
  title: { fontSize: 30 },
  fields: { marginTop: 14 },
});

/** A short form on a full page, with "Save". The form starts afresh at each opening. */
export const ItemDialog = <Values, Result>(props: Props<Values, Result>) => {
  const { title, text, isVisible, onClose, form, saveTestID, canSaveUnchanged, children } = props;
  const { isPristine } = useForm(form.name);
  return (
    <FullpageDialog
      label={title}
      isVisible={isVisible}
      onClose={onClose}
      noBorder
      withoutPaddingTop
      content={
        <View style={styles.page}>
          <Heading level={2} bold style={styles.title}>
            {title}
          </Heading>
          {text ? <PrimaryLightText>{text}</PrimaryLightText> : null}
          <View style={styles.fields}>
            <Form {...form}>{children}</Form>
          </View>
        </View>
      }
      pageFooter={
        <StepSubmitButton
          form={form.name as FormName}
          text={CTA.save}
          testID={saveTestID}
          disabled={isPristine && !canSaveUnchanged}
        />
      }
    />
  );
};

const nameChecks = [(text?: string) => isRequired(text?.trim()), isIncludesDisallowedSymbols];

/** The name of an item, or of whom it is paid to. */
export const NameField = (props: { name: string; label: string; testID: string }) => (
  <Field {...props} control={Input} placeholder={placeholder} isRequired checks={nameChecks} formatOnBlur={trim} />
);
