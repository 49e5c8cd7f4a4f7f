import { useState } from 'react';
import { View } from 'react-native';
import { useForm } from '@/core/forms/Form';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { legalDocuments, RedirectToTermsAndPrivacy } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import type { LegalDocument } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import { Message } from '@/ui/Message';
import { LinkText, P } from '@/ui/Text';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { BottomBar } from '@/ui/page/BottomBar';
import { createStyles } from '@/ui/theme';
import { signUp as texts } from '../texts';
import { PolicyDialog } from './PolicyDialog';

const useStyles = createStyles((theme) => ({
  footer: {
    paddingTop: 8,
    paddingHorizontal: constants.safeArea,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
    backgroundColor: theme.white,
  },
  signIn: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: 8 },
}));

/** Submits the form, first showing the policy if it wasn't accepted in this visit. */
export const useAgreement = () => {
  const { isValid, submit } = useForm();
  const [isAsking, setAsking] = useState(false);
  const [hasAccepted, setAccepted] = useState(false);
  return {
    isAsking,
    accept: () => {
      setAsking(false);
      setAccepted(true);
      void submit();
    },
    decline: () => setAsking(false),
    /** Submitting an invalid form shows its errors. */
    submitAfterPolicy: () => (isValid && !hasAccepted ? setAsking(true) : submit()),
  };
};

type Props = { agreement: ReturnType<typeof useAgreement>; isReadyToSubmit: boolean; signInPath: string };

/** The submit button and the link to sign in. */
export const SignUpFooter = ({ agreement, isReadyToSubmit, signInPath }: Props) => {
  const styles = useStyles();
  const { error } = useForm();
  const [docType, setDocType] = useState<LegalDocument>();
  return (
    <BottomBar padding={20} style={styles.footer}>
      {error ? <Message type="error" text={error} mt={0} mb={8} /> : null}
      <SubmitButton
        testID="sign_up_button"
        text={CTA.createAccount}
        loading={!isReadyToSubmit}
        onPress={agreement.submitAfterPolicy}
      />
      <View style={styles.signIn}>
        <P>{texts.haveAccount}</P>
        <LinkText testID="sign_in_button" href={signInPath}>
          {CTA.signIn}
        </LinkText>
      </View>

      <PolicyDialog
        isVisible={agreement.isAsking}
        setDocType={setDocType}
        onAccept={agreement.accept}
        onDecline={agreement.decline}
      />
      <FullpageDialog
        isVisible={docType !== undefined}
        label={docType ? legalDocuments[docType].title : ''}
        onClose={() => setDocType(undefined)}
        withCustomHeader={null}
        scrollEnabled={false}
        withoutPaddingTop
        withoutBottomPadding
        withoutHorizontalPadding
        content={docType && <RedirectToTermsAndPrivacy type={docType} handleClose={() => setDocType(undefined)} />}
      />
    </BottomBar>
  );
};
