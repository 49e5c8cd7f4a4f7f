import { useState } from 'react';
import { Form, fieldOf, useForm, trim } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { HELP_CENTRE_LINK } from '@/core/links';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Error } from '@/ui/Error';
import { StepPage } from '@/ui/page/StepPage';
import { Input } from '@/ui/forms/Input';
import { requestResetEmail, sendResetEmail } from '../actions';
import { ResetButtons } from '../parts/ResetButtons';
import { VerifyEmailDialog } from '../parts/VerifyEmailDialog';
import { useInvitation } from '../parts/invitation';
import { validateEmail } from '../rules';
import { forgottenPassword as texts } from '../texts';

type Values = { emailAddress: string };

const form = formName<Values>('ForgottenPassword');
const Field = fieldOf<Values>();

const validate = ({ emailAddress }: Partial<Values>) => ({
  emailAddress: validateEmail(emailAddress, texts.validationErrors),
});

const events = {
  change: 'forgotPasswordChangeEmailTap',
  help: 'forgotPasswordHelpLinkTap',
  resend: 'renterForgotPasswordResendEmailTap',
};

const ForgottenPassword = () => {
  const dispatch = useAppDispatch();
  const { query } = useInvitation();
  const { error, submitByEnter } = useForm();
  const goBack = () => dispatch(replace(`/auth/login${query}`));
  return (
    <StepPage
      whiteBackground
      header={{ onLeftBtnPress: goBack, withHelp: false, whiteHeader: true }}
      pageContent={{ title: texts.title }}
      message={{ type: 'info', text: texts.text, bold: false, mt: 20, mb: 20 }}
      pageFooter={<ResetButtons onCancel={goBack} />}
    >
      <Field
        name="emailAddress"
        control={Input}
        isRequired
        formatOnBlur={trim}
        onSubmitEditing={submitByEnter}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        testID="forgot-password-email-field"
        {...texts.formFields.emailAddress}
      />
      {error ? <Error hasIcon text={error} /> : null}
    </StepPage>
  );
};

/** Requests a password reset e-mail. */
export default function ForgottenPasswordForm() {
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => selectFieldValue(state, form, 'emailAddress')) ?? '';
  const [isSent, setSent] = useState(false);
  return (
    <Form
      name={form}
      validate={validate}
      onSubmit={({ emailAddress }) => dispatch(requestResetEmail(emailAddress))}
      onSuccess={() => setSent(true)}
    >
      <ForgottenPassword />
      <VerifyEmailDialog
        isVisible={isSent}
        texts={texts.dialog}
        email={email}
        helpLink={HELP_CENTRE_LINK}
        events={events}
        closeModal={() => setSent(false)}
        onResend={() => dispatch(sendResetEmail(email))}
      />
    </Form>
  );
}
