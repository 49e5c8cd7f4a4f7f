import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import header from '@/assets/pictures/sign-in/header.png';
import { Form, fieldOf, useForm, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import type { ReturnState } from '@/core/navigation/returnPath';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isInvalidEmail } from '@/core/validation/validators';
import { clearLoggedOut } from '@/state/auth';
import { updatePartnerIDCodeData } from '@/state/referralProgram';
import { authenticate } from '@/state/shared/session/actions';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { BottomBar } from '@/ui/page/BottomBar';
import { Page } from '@/ui/page/Page';
import { Redirect } from '@/ui/Routes';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { LinkText, P } from '@/ui/Text';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { Input } from '@/ui/forms/Input';
import { createStyles } from '@/ui/theme';
import { useInvitation } from '../parts/invitation';
import { startReplay } from '../parts/startReplay';
import { signIn as texts } from '../texts';

type Credentials = { email: string; password: string };

const form = formName<Credentials>('SignIn');
const Field = fieldOf<Credentials>();

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.white },
  content: { paddingHorizontal: 20, paddingTop: 30, paddingBottom: 20, gap: 12 },
  title: { marginBottom: 8 },
  footer: { paddingHorizontal: 20, paddingTop: 8, backgroundColor: theme.white },
  signUp: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: 8 },
}));

const validate = ({ email, password }: Partial<Credentials>): FormErrors<Credentials> => ({
  // The validator returns true for an invalid e-mail.
  email: email ? isInvalidEmail(email) && texts.validationErrors.invalidEmail : texts.validationErrors.isRequired,
  password: !password && texts.validationErrors.isRequired,
});

const Refusal = () => {
  const { error } = useForm();
  return error ? <Message type="error" text={error} mb={8} /> : null;
};

const SignInButton = () => {
  const { isPristine } = useForm();
  return <SubmitButton testID="sign_in_button" text={texts.mainButtonText} disabled={isPristine} />;
};

const logPassword = (isShown: boolean) =>
  void Analytics.logEvent(isShown ? 'renterLoginShowPassword' : 'renterLoginHidePassword');

/** The return key signs in too. */
const Fields = () => {
  const { submitByEnter } = useForm();
  return (
    <View>
      <Field
        name="email"
        control={Input}
        label={texts.formFields.email.label}
        placeholder={texts.formFields.email.placeholder}
        isRequired
        formatOnBlur={trim}
        onSubmitEditing={submitByEnter}
        testID="sign_in_email"
        keyboardType="email-address"
        autoComplete="username"
        textContentType="username"
      />
      <Field
        name="password"
        control={Input}
        label={texts.formFields.password.label}
        placeholder={texts.formFields.password.placeholder}
        isRequired
        password
        onSubmitEditing={submitByEnter}
        onPasswordAccesotyClick={logPassword}
        testID="sign_in_password"
        autoComplete="current-password"
        textContentType="password"
      />
    </View>
  );
};

/** Redirects after sign-in: to the return path, or home. */
const RedirectAfterSignIn = () => {
  const dispatch = useAppDispatch();
  const { partner, code } = useInvitation();
  const { from, fromState, owner } = useNavigationState<ReturnState>();
  const isOffer = Boolean(partner && code);

  useLayoutEffect(() => {
    dispatch(startReplay());
    if (partner && code) dispatch(updatePartnerIDCodeData({ partner, code }));
  }, [dispatch, partner, code]);
  return from && !isOffer ? <Redirect to={from} state={fromState} owner={owner} /> : <Redirect to="/home" />;
};

/** The sign-in page. */
export default function SignIn() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector((state) => state.auth.isAuthenticated);
  const invitation = useInvitation();
  useLayoutEffect(() => void dispatch(clearLoggedOut()), [dispatch]);
  if (isAuthenticated) return <RedirectAfterSignIn />;

  return (
    <Form name={form} validate={validate} onSubmit={(values) => dispatch(authenticate(values))}>
      <StyledKeyboardAvoidingView style={styles.page}>
        <Page whiteBackground scrollable withPH={false}>
          <HeaderWithImage
            source={header}
            height={140}
            onLeftBtnPress={() => dispatch(replace(`/welcome${invitation.query}`))}
          />
          <View style={styles.content}>
            <Heading level={1} bold style={styles.title}>
              {texts.header}
            </Heading>
            <Refusal />
            <Fields />
            <LinkText testID="sign_in_forgotten_password" href={`/auth/forgot-password${invitation.query}`}>
              {texts.secondButtonText}
            </LinkText>
          </View>
        </Page>
        <BottomBar padding={20} style={styles.footer}>
          <SignInButton />
          <View style={styles.signUp}>
            <P>{texts.newUser}</P>
            <LinkText testID="sign_up_button" href={`/auth/sign-up${invitation.fullQuery}`}>
              {texts.createAccount}
            </LinkText>
          </View>
        </BottomBar>
      </StyledKeyboardAvoidingView>
    </Form>
  );
}
