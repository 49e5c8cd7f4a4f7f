import { Field, Form, normaliseTypography, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { Input } from '@/ui/forms/Input';
import type { InputFieldProps } from '@/ui/forms/Input';
import { PhoneField } from '@/ui/forms/PhoneField';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import { toAboutYouValues, toPersonalData, validateAboutYou } from '../forms';
import type { AboutYouValues } from '../forms';
import { DateFields } from '../parts/DateFields';
import { useStep } from '../parts/useStep';
import { paymentCanceledUrl } from '../paths';
import { updateSlotMoveUserData } from '../steps';
import { texts as all } from '../texts';

const texts = all.aboutYou;
const form = formName<AboutYouValues>('AboutYou');

const TextField = (props: InputFieldProps<string>) => (
  <Field
    {...props}
    control={Input}
    placeholder={props.label}
    testID={props.name}
    isRequired
    normalise={normaliseTypography}
    formatOnBlur={trim}
  />
);

export default function AboutYou() {
  const { frame, buttonText, finish } = useStep();
  const stored = useAppSelector((state) => state.services.slotMoveUserData);
  const profile = useAppSelector((state) => state.auth.user);
  const save = (values: AboutYouValues) => finish(updateSlotMoveUserData(toPersonalData(values)), paymentCanceledUrl);
  return (
    <Form
      name={form}
      initial={toAboutYouValues(stored, profile)}
      isTouchedOnEdit
      validate={validateAboutYou}
      onSubmit={save}
    >
      <FlowPage
        {...frame}
        title={texts.title}
        message={{ text: texts.message }}
        footer={<SubmitButton text={buttonText} />}
      >
        <TextField name="tellUsFirstName" label={texts.firstName} autoComplete="given-name" />
        <TextField name="tellUsLastName" label={texts.lastName} autoComplete="family-name" />
        <DateFields testIDPrefix="dob" title={texts.dateOfBirth} />
        <TextField
          name="tellUsEmail"
          label={texts.email}
          autoComplete="email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <PhoneField
          name="tellUsMobile"
          label={texts.mobile}
          placeholder={texts.mobile}
          isRequired
          autoComplete="tel"
          testID="tellUsMobile"
        />
      </FlowPage>
    </Form>
  );
}
