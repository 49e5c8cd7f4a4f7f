import { View } from 'react-native';
import { log } from '@/core/events/logs';
import { Form, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { Error } from '@/ui/Error';
import { Heading } from '@/ui/Heading';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { Redirect } from '@/ui/Routes';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { createStyles } from '@/ui/theme';
import { requestChangePassword } from '../actions';
import { NewPassword } from '../parts/NewPassword';
import { ResetButtons } from '../parts/ResetButtons';
import { checkPassword } from '../rules';
import type { PasswordErrors } from '../rules';
import { resetPassword as texts } from '../texts';

type Values = { password: string };

const form = formName<Values, { passwordErrors: PasswordErrors }>('ResetPassword');

const validate = ({ password }: Partial<Values>) => checkPassword(password);

const useStyles = createStyles(() => ({
  content: { gap: 20, paddingTop: constants.statusbarHeight + 60, paddingBottom: 20 },
}));

const NewPasswordPage = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { error, submitByEnter } = useForm();
  return (
    <StyledKeyboardAvoidingView>
      <Page scrollable whiteBackground>
        <View style={styles.content}>
          <Heading level={1} bold>
            {texts.title}
          </Heading>
          <NewPassword
            form={form}
            testID="reset-password-new-password-field"
            onSubmitEditing={submitByEnter}
            {...texts.formFields.password}
          />
          {error ? <Error text={error} /> : null}
        </View>
      </Page>
      <PageFooter>
        <ResetButtons onCancel={() => dispatch(replace('/auth/login'))} />
      </PageFooter>
    </StyledKeyboardAvoidingView>
  );
};

/** Where the link in the reset e-mail leads: the renter chooses a new password. */
export default function ResetPassword() {
  const dispatch = useAppDispatch();
  const { token } = useQuery();
  if (!token) return <Redirect to="/auth/login" />;

  const change = ({ password }: Values) => {
    log('passwordResetFormSubmit');
    return dispatch(requestChangePassword(password, token));
  };
  return (
    <Form
      name={form}
      validate={validate}
      onSubmit={change}
      onSuccess={() => dispatch(replace('/reset-password-success'))}
    >
      <NewPasswordPage />
    </Form>
  );
}
