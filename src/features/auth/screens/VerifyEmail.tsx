import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import picture from '@/assets/pictures/verify-email/already-verified.png';
import { replace } from '@/core/navigation/actions';
import { makeQuery, useQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { commonMessages } from '@/core/texts/messages';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { P, Subtitle } from '@/ui/Text';
import { StepPage } from '@/ui/page/StepPage';
import { WaitingPage } from '@/ui/page/WaitingPage';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { verifyUserEmail } from '../actions';
import type { Activation } from '../actions';
import { useGuarantorProperty } from '../parts/invitation';
import { alreadyVerified, emailVerifying } from '../texts';

const styles = StyleSheet.create({
  title: { marginTop: 34, marginBottom: 2 },
  subTitle: { fontSize: 18, lineHeight: 24 },
  heading: { marginTop: 20 },
});

const Waiting = () => (
  <WaitingPage loaderSize={100}>
    <Heading level={1} as={Subtitle} bold align="center" style={styles.title}>
      {emailVerifying.title}
    </Heading>
    <P align="center" style={styles.subTitle}>
      {emailVerifying.subTitle}
    </P>
  </WaitingPage>
);

const failureTexts = {
  expired: { title: alreadyVerified.expiredTokenText, text: alreadyVerified.description },
  unconfirmed: alreadyVerified.unconfirmed,
  failed: { title: errors.unknownError, text: errors.errorBackend },
  unreachable: { title: errors.unknownError, text: commonMessages.checkYouInternet },
};

type Props = { reason?: Exclude<Activation, 'verified'>; onRetry?: () => unknown };

/** Shown when activation fails. `onRetry` is set if retrying may help. */
const AlreadyVerified = ({ reason = 'expired', onRetry }: Props) => {
  const dispatch = useAppDispatch();
  const signIn = () => dispatch(replace('/auth/login'));
  return (
    <StepPage
      whiteBackground
      customHeader={<HeaderWithImage source={picture} height={180} onLeftBtnPress={signIn} />}
      pageContent={{ ...failureTexts[reason], style: styles.heading }}
      pageFooter={
        onRetry ? (
          <Button text={CTA.tryAgain} onPress={onRetry} />
        ) : (
          <Button text={alreadyVerified.buttonText} onPress={signIn} />
        )
      }
    />
  );
};

/** Where the link in the activation e-mail leads: it activates the account and signs its renter in. */
export default function VerifyEmail() {
  const dispatch = useAppDispatch();
  const { token, guarantor, partner = 'undefined' } = useQuery();
  const { isAuthChecked, isAuthenticated } = useAppSelector((state) => state.auth);
  const [outcome, setOutcome] = useState<{ token: string; is: Activation }>();
  const isGuarantor = guarantor === 'true';
  useGuarantorProperty(isGuarantor);

  const verify = async (asked: string) => {
    setOutcome(undefined);
    setOutcome({ token: asked, is: await dispatch(verifyUserEmail(asked)) });
  };
  const onToken = useEffectEvent(verify);
  // Wait for the stored session to be checked, or it would overwrite the new one.
  useEffect(() => {
    if (token && isAuthChecked) void onToken(token);
  }, [token, isAuthChecked]);

  if (!token) return isAuthenticated ? <Redirect to="/home" /> : <AlreadyVerified />;
  if (outcome?.token !== token) return <Waiting />;
  if (outcome.is === 'verified') {
    return <Redirect to={`/auth/sign-up-success${makeQuery({ guarantor: isGuarantor, partner })}`} />;
  }
  const mayRetry = outcome.is === 'failed' || outcome.is === 'unreachable';
  return <AlreadyVerified reason={outcome.is} onRetry={mayRetry ? () => verify(token) : undefined} />;
}
