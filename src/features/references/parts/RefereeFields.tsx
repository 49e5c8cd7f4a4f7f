import { StyleSheet } from 'react-native';
import { Field, normaliseTypography, trim } from '@/core/forms/Form';
import { selectFieldError, selectIsTouched } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { placeholders } from '@/core/texts/placeholders';
import { isRequired } from '@/core/validation/fieldValidators';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { PhoneField } from '@/ui/forms/PhoneField';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { PrimaryText } from '@/ui/Text';
import { EMPTY_ERROR_MESSAGE } from '../forms';
import type { Values } from '../forms';
import { referee as texts } from '../texts';

type Name = keyof NonNullable<Values['referee']>;

const testIDs = {
  employerWizard: {
    firstName: 'employee-reference-first-name',
    lastName: 'employee-reference-last-name',
    jobTitle: 'employee-reference-job-title',
    email: 'employee-reference-work-email',
    emailConfirm: 'employee-confirm-reference-work-email',
    phoneNumber: 'employee-reference-phone-number',
  },
  employerEdit: {
    firstName: 'employer-reference-first-name',
    lastName: 'employer-reference-last-name',
    jobTitle: 'employer-reference-job-title',
    email: 'employer-reference-work-email',
    emailConfirm: 'employer-reference-confirm-work-email',
    phoneNumber: 'employer-reference-phone-number',
  },
  landlord: {
    firstName: 'landlord-reference-first-name',
    lastName: 'landlord-reference-last-name-field',
    jobTitle: undefined,
    email: 'landlord-reference-email-field',
    emailConfirm: 'landlord-reference-confirm-email-field',
    phoneNumber: 'landlord-reference-phone-number-field',
  },
};

type Variant = keyof typeof testIDs;

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 16 } });
const required = [isRequired];

type TextProps = Pick<InputProps, 'isRequired' | 'placeholder' | 'getError'> & { name: Name; variant: Variant };

const RefereeField = ({ name, variant, ...props }: TextProps) => {
  const field = { ...props, name: `referee.${name}`, label: texts[name], testID: testIDs[variant][name] };
  if (name === 'phoneNumber') return <PhoneField {...field} />;
  const keyboard = name.startsWith('email') ? ({ keyboardType: 'email-address', autoCapitalize: 'none' } as const) : {};
  return (
    <Field
      {...field}
      {...keyboard}
      control={Input}
      checks={required}
      normalise={normaliseTypography}
      formatOnBlur={trim}
    />
  );
};

const GroupTitle = ({ children }: { children: string }) => (
  <Heading level={2} as={PrimaryText} bold dark style={styles.heading}>
    {children}
  </Heading>
);

/** The employer wizard's short version, which asks for the e-mail address once. */
export const PlainRefereeFields = () =>
  (['firstName', 'lastName', 'email', 'phoneNumber', 'jobTitle'] as const).map((name) => (
    <RefereeField key={name} name={name} variant="employerWizard" />
  ));

type Props = {
  form: FormName<Values>;
  variant: Variant;
  /** Shows a mismatch of the two e-mail addresses before the second has been touched. */
  editMode?: boolean;
};

export const RefereeFields = ({ form, variant, editMode }: Props) => {
  const isMismatch = useAppSelector(
    (state) => selectFieldError(state, form, 'referee.emailConfirm') === EMPTY_ERROR_MESSAGE,
  );
  const isTouched = useAppSelector((state) => selectIsTouched(state, form, 'referee.emailConfirm'));
  const isShown = isMismatch && (isTouched || Boolean(editMode));
  const getError = isMismatch ? () => isShown && EMPTY_ERROR_MESSAGE : undefined;
  const placeholder = variant === 'employerWizard' ? placeholders.input.typeHere : undefined;
  const field = { variant, placeholder, isRequired: true };
  return (
    <>
      <GroupTitle>{texts.refereeDetails}</GroupTitle>
      <RefereeField {...field} name="firstName" />
      <RefereeField {...field} name="lastName" />
      {variant !== 'landlord' && (
        <>
          <RefereeField {...field} name="jobTitle" />
          <Message
            type="info"
            bold={false}
            mt={0}
            title={texts.contactInfoMessageTitle}
            text={texts.contactInfoMessage}
          />
        </>
      )}
      {isShown && <Message type="error" text={texts.contactErrorMessage} />}
      <GroupTitle>{texts.refereeContactDetails}</GroupTitle>
      <RefereeField {...field} name="email" getError={getError} />
      <RefereeField {...field} name="emailConfirm" getError={getError} />
      {/* Required there too, without the asterisk. */}
      <RefereeField {...field} name="phoneNumber" isRequired={variant !== 'employerEdit'} />
    </>
  );
};
