import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { DOVREL_COMMON_EVENTS } from '@/core/events/subscriptions';
import { Form, useForm } from '@/core/forms/Form';
import { REGISTRATION_HELP_LINK } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { NO_PARTNER_CONST } from '@/core/domain/partners';
import { Analytics } from '@/core/services/analytics';
import { IS_MARKETING_OPT_IN_POPUP_ACTIVE } from '@/core/services/remoteKeys';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { requestMarketOptPopStatus } from '@/state/shared/smartPopup/actions';
import { Heading } from '@/ui/Heading';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { createStyles } from '@/ui/theme';
import { readInvitation, resendVerifyEmail, signUpUser } from '../actions';
import type { SignUpRecord } from '../api';
import { PartnerEmbedUI, PartnerUI } from '../parts/PartnerUI';
import { SignUpFields } from '../parts/SignUpFields';
import { SignUpFooter, useAgreement } from '../parts/SignUpFooter';
import { SignUpPartnerCodeDialog } from '../parts/SignUpPartnerCodeDialog';
import { VerifyEmailDialog } from '../parts/VerifyEmailDialog';
import { useInvitation } from '../parts/invitation';
import { signUpForm } from '../parts/signUpForm';
import { useEmailCheck } from '../parts/useEmailCheck';
import { useEmbeddedContents } from '../parts/useEmbeddedContents';
import { useOfferCode } from '../parts/useOfferCode';
import { useTimer } from '../parts/useTimer';
import { validateSignUp } from '../rules';
import { signUp as texts } from '../texts';

const useStyles = createStyles(() => ({
  back: { alignSelf: 'flex-start', marginTop: constants.statusbarHeight },
  // Not every partner has one.
  banner: { minHeight: constants.statusbarHeight },
  content: { paddingHorizontal: constants.safeArea, paddingBottom: 20, gap: 20 },
  belowBanner: { paddingTop: 24 },
}));

const validate = (values: Partial<SignUpRecord>) => validateSignUp(values, texts.validationErrors);

const events = { change: 'signupChangeEmailTap', help: 'signupHelpLinkTap', resend: 'renterSignupResendEmailTap' };

const resendPause = 30_000;

const useViewLog = () => {
  const { partner = NO_PARTNER_CONST } = useQuery();
  useEffect(() => {
    void Analytics.logEvent(DOVREL_COMMON_EVENTS.DOVREL_SIGNUP_REGISTRATION_VIEW, { name_referrer: partner });
  }, [partner]);
};

/** Prefills the invited e-mail, and returns whether that is loading. */
const useInvitedEmail = (inviteId?: string, inviteType?: string) => {
  const dispatch = useAppDispatch();
  const [isReading, setReading] = useState(Boolean(inviteId && inviteType));
  useEffect(() => {
    if (inviteId && inviteType)
      void dispatch(readInvitation({ inviteId, inviteType })).finally(() => setReading(false));
  }, [dispatch, inviteId, inviteType]);
  return isReading;
};

const SignUpPage = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { inviteId, inviteType, partner, fullQuery } = useInvitation();
  const { isReadyToSubmit, checkEmail } = useEmailCheck(signUpForm);
  const agreement = useAgreement();
  const { submitByEnter } = useForm();
  const isInvitedEmailLoading = useInvitedEmail(inviteId, inviteType);
  const embedded = useEmbeddedContents(partner);
  if (isInvitedEmailLoading || embedded.isLoading) return <Loader isAbsolute />;

  return (
    <StyledKeyboardAvoidingView>
      <Page scrollable whiteBackground withPH={false}>
        {partner ? (
          <View style={styles.banner}>
            <PartnerUI isPartner={partner} />
            <PartnerEmbedUI isPartner={partner} partnerData={embedded.value} />
          </View>
        ) : (
          <TouchableIcon
            label={CTA.goBack}
            icon="keyboard_arrow_left"
            ph={20}
            pv={20}
            onPress={() => dispatch(push(`/welcome${fullQuery}`))}
            style={styles.back}
          />
        )}
        <View style={[styles.content, partner !== undefined && styles.belowBanner]}>
          <Heading level={1} bold>
            {texts.title}
          </Heading>
          <SignUpFields checkEmail={checkEmail} onSubmit={submitByEnter} />
        </View>
      </Page>
      <SignUpFooter agreement={agreement} isReadyToSubmit={isReadyToSubmit} signInPath={`/auth/login${fullQuery}`} />
    </StyledKeyboardAvoidingView>
  );
};

/** The sign-up page. The flow continues from the activation e-mail. */
export default function SignUp() {
  const dispatch = useAppDispatch();
  const { inviteId } = useInvitation();
  const offer = useOfferCode();
  const [isSent, setSent] = useState(false);
  const [isResendLocked, lockResend] = useTimer(resendPause);
  const email = useAppSelector((state) => state.auth.signUpData.email);
  const error = useAppSelector((state) => state.auth.error);
  useViewLog();
  useOnMount(() => void dispatch(requestMarketOptPopStatus(IS_MARKETING_OPT_IN_POPUP_ACTIVE)).catch(reportUnexpected));

  const showSent = () => {
    setSent(true);
    lockResend();
  };
  return (
    <Form
      name={signUpForm}
      validate={validate}
      onSubmit={(values) =>
        dispatch(
          signUpUser({
            ...values,
            ...(inviteId && { inviteId }),
            ...offer.fields,
          }),
        )
      }
      onSuccess={showSent}
    >
      <SignUpPage />
      <VerifyEmailDialog
        isVisible={isSent}
        texts={texts.dialog}
        email={email ?? ''}
        error={error}
        helpLink={REGISTRATION_HELP_LINK}
        events={events}
        closeModal={() => setSent(false)}
        onResend={() => dispatch(resendVerifyEmail()).then(lockResend)}
        isResendLocked={isResendLocked}
      />
      <SignUpPartnerCodeDialog result={offer.result} onClose={offer.close} />
    </Form>
  );
}
