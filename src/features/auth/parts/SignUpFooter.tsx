import { useState } from 'react';
import { View } from 'react-native';
import { useForm } from '@/core/forms/Form';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { RedirectToTermsAndPrivacy } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import type { LegalDocument } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { LinkText, P } from '@/ui/Text';
import { FullpageDialog } from '@/ui/layers/FullpageDialog';
import { createStyles } from '@/ui/theme';
import { policy, signUp as texts } from '../texts';
import { PolicyDialog } from './PolicyDialog';

const useStyles = createStyles((theme) => ({
  footer: {
    paddingTop: 8,
    paddingHorizontal: constants.safeArea,
    paddingBottom: Math.max(20, constants.bottomInset),
    borderTopWidth: 1,
    borderTopColor: theme.divider,
    backgroundColor: theme.white,
  },
  signIn: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 8 },
}));

type Props = { isReadyToSubmit: boolean; signInPath: string };

/** The way on: whoever hasn't accepted the policy in this visit is asked first. */
export const SignUpFooter = ({ isReadyToSubmit, signInPath }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { isValid, isSubmitting, error, submit } = useForm();
  const [isAsking, setAsking] = useState(false);
  const [hasAccepted, setAccepted] = useState(false);
  const [docType, setDocType] = useState<LegalDocument>();

  const accept = () => {
    setAsking(false);
    setAccepted(true);
    void submit();
  };
  return (
    <View style={styles.footer}>
      {error ? <Message type="error" text={error} mt={0} mb={8} /> : null}
      <Button
        testID="sign_up_button"
        text={CTA.createAccount}
        loading={!isReadyToSubmit || isSubmitting}
        disabled={!isValid}
        onPress={() => (hasAccepted ? submit() : setAsking(true))}
      />
      <View style={styles.signIn}>
        <P>{texts.haveAccount}</P>
        <LinkText testID="sign_in_button" onPress={() => dispatch(push(signInPath))}>
          {CTA.signIn}
        </LinkText>
      </View>

      <PolicyDialog isVisible={isAsking} setDocType={setDocType} onAccept={accept} onDecline={() => setAsking(false)} />
      <FullpageDialog
        isVisible={docType !== undefined}
        label={policy.popupTitle}
        onClose={() => setDocType(undefined)}
        withCustomHeader={null}
        scrollEnabled={false}
        withoutPaddingTop
        withoutBottomPadding
        withoutHorizontalPadding
        content={docType && <RedirectToTermsAndPrivacy type={docType} handleClose={() => setDocType(undefined)} />}
      />
    </View>
  );
};
