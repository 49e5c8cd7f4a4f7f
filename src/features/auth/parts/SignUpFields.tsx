import { View } from 'react-native';
import { log } from '@/core/events/logs';
import { fieldOf, normaliseTypography, trim } from '@/core/forms/Form';
import { TextDivider } from '@/ui/Text';
import { Checkbox } from '@/ui/forms/Checkbox';
import { Input } from '@/ui/forms/Input';
import { createStyles } from '@/ui/theme';
import type { SignUpRecord } from '../api';
import { signUp } from '../texts';
import { NewPassword } from './NewPassword';
import { signUpForm } from './signUpForm';

const Field = fieldOf<SignUpRecord>();
const texts = signUp.formFields;
const logPassword = (isShown: boolean) => log(isShown ? 'renterSignupShowPassword' : 'renterSignupHidePassword');

const useStyles = createStyles(() => ({ divider: { paddingTop: 20 } }));

type Props = {
  checkEmail: (email: string) => void;
  /** Called by the return key. */
  onSubmit: () => void;
};

/** The sign-up form's fields. */
export const SignUpFields = ({ checkEmail, onSubmit }: Props) => {
  const styles = useStyles();
  return (
    <View>
      <Field
        name="firstName"
        control={Input}
        isRequired
        onSubmitEditing={onSubmit}
        normalise={normaliseTypography}
        formatOnBlur={trim}
        testID="sign-up-first-name"
        autoComplete="given-name"
        textContentType="givenName"
        {...texts.firstName}
      />
      <Field
        name="lastName"
        control={Input}
        isRequired
        onSubmitEditing={onSubmit}
        normalise={normaliseTypography}
        formatOnBlur={trim}
        title={signUp.clarification}
        testID="sign-up-last-name"
        autoComplete="family-name"
        textContentType="familyName"
        {...texts.lastName}
      />
      <Field
        name="email"
        control={Input}
        isRequired
        onSubmitEditing={onSubmit}
        formatOnBlur={trim}
        onEdit={checkEmail}
        testID="sign-up-email"
        keyboardType="email-address"
        autoComplete="email"
        {...texts.email}
      />
      <NewPassword
        form={signUpForm}
        onSubmitEditing={onSubmit}
        testID="sign-up-password"
        onPasswordAccesotyClick={logPassword}
        {...texts.password}
      />
      <View style={styles.divider}>
        <TextDivider />
      </View>
      <Field
        name="marketing"
        control={Checkbox}
        noBorder
        labelBefore={false}
        checkBoxOnTop
        testID="sign-up-dovrel-emails"
        {...texts.marketing}
      />
    </View>
  );
};
