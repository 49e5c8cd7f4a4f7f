/*
 * Asks for the name, email and phone number needed for a Sky order, starting from what is already
 * known. The form's values are checked by `validateDetails`, saved to the Sky state by `save`, and
 * followed by the address screen. Going back resets the Sky state instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldOf, Form, normaliseTypography, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { resetSky, updatePersonalDetail } from '@/state/sky';
import { Caption, P } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { PhoneField } from '@/ui/forms/PhoneField';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import { useFlowFrame } from '../parts/useFlowFrame';
import { validateDetails } from '../rules';
import type { DetailsForm } from '../rules';
import { skyPage as texts } from '../texts';

const detailsForm = formName<DetailsForm>('SkyPersonalDetail');
const Field = fieldOf<DetailsForm>();
/**
 * Shared by the name and email fields. Trimming waits until the field is left, so a space can
 * still be typed between two parts of a name.
 */
const textField = { control: Input, isRequired: true, normalise: normaliseTypography, formatOnBlur: trim };

const styles = StyleSheet.create({ footer: { flex: 1, gap: 4 } });

export default function SkyPersonalDetail() {
  const dispatch = useAppDispatch();
  const frame = useFlowFrame(texts.productPage);
  // Details already saved in this flow win over the signed-in user's. The choice is between whole
  // records: a gap in the saved one becomes an empty field and isn't filled from the user.
  const known = useAppSelector(({ sky, auth }) => sky.skyPersonalDetail ?? auth.user);
  // State without a setter keeps the first render's values. Saving changes `known`, and the form
  // would otherwise be handed new initial values while it is in use.
  const [initial] = useState({
    skyFirstName: known?.firstName ?? '',
    skyLastName: known?.lastName ?? '',
    skyEmail: known?.email ?? '',
    skyPhone: known?.phone ?? '',
  });

  // The form's field names carry a `sky` prefix; the store's don't, so each is renamed here.
  const save = ({ skyFirstName: firstName, skyLastName: lastName, skyEmail: email, skyPhone: phone }: DetailsForm) =>
    dispatch(updatePersonalDetail({ firstName, lastName, email, phone }));

  return (
    <Form
      name={detailsForm}
      initial={initial}
      validate={validateDetails}
      onSubmit={save}
      onSuccess={() => dispatch(push('/services/sky/sky-address'))}
    >
      <FlowPage
        {...frame}
        onBack={() => {
          // This handler comes after the spread of `frame` and so replaces its `onBack`, which
          // therefore has to be called here as well.
          dispatch(resetSky());
          frame.onBack();
        }}
        title={texts.yourPersonalDetails}
        message={{ text: texts.checkYourDetails }}
        footer={
          <View style={styles.footer}>
            <Caption align="center">{texts.permission}</Caption>
            <SubmitButton text={CTA.continue} />
          </View>
        }
      >
        <Field
          {...textField}
          {...texts.firstName}
          name="skyFirstName"
          testID="skyFirstName"
          autoComplete="given-name"
        />
        <Field {...textField} {...texts.lastName} name="skyLastName" testID="skyLastName" autoComplete="family-name" />
        <Field
          {...textField}
          {...texts.email}
          name="skyEmail"
          testID="skyEmail"
          autoComplete="email"
          autoCapitalize="none"
        />
        <PhoneField<DetailsForm> {...texts.phone} name="skyPhone" testID="skyPhone" autoComplete="tel" isRequired />
        <P small>{texts.whyPhone}</P>
      </FlowPage>
    </Form>
  );
}
