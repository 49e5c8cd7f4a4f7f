import { View } from 'react-native';
import { PRIVACY_POLICY, TERMS_AND_CONDITIONS } from '@/core/links';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { PageFooter } from '@/ui/page/PageFooter';
import { WebPage } from '@/ui/WebPage';

export type LegalDocument = 'privacy' | 'terms';

type Props = { type: LegalDocument; handleClose: () => void };

const documents = {
  privacy: { title: 'Privacy policy', address: PRIVACY_POLICY },
  terms: { title: 'Terms and conditions', address: TERMS_AND_CONDITIONS },
};

/** The privacy policy or the terms, as our website has them. The caller decides where closing leads. */
export const RedirectToTermsAndPrivacy = ({ type, handleClose }: Props) => (
  <View testID="terms-and-privacy" style={{ flex: 1 }}>
    <WebPage {...documents[type]} />
    <PageFooter>
      <Button testID="terms_close_button" text={CTA.close} onPress={handleClose} />
    </PageFooter>
  </View>
);
