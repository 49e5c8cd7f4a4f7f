import { View } from 'react-native';
import { PRIVACY_POLICY, TERMS_AND_CONDITIONS } from '@/core/links';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { PageFooter } from '@/ui/page/PageFooter';
import { WebPage } from '@/ui/web/WebPage';

export type LegalDocument = 'privacy' | 'terms';

type Props = { type: LegalDocument; handleClose: () => void };

const documents = {
  privacy: { title: 'Privacy policy', url: PRIVACY_POLICY },
  terms: { title: 'Terms and conditions', url: TERMS_AND_CONDITIONS },
};

/** The view never leaves its document. */
const openOutside = (url: string) => {
  openURL(url);
  return false;
};

/** The privacy policy or the terms, as our website has them. The caller decides where closing leads. */
export const RedirectToTermsAndPrivacy = ({ type, handleClose }: Props) => (
  <View testID="terms-and-privacy" style={{ flex: 1 }}>
    <WebPage {...documents[type]} onNavigate={openOutside} />
    <PageFooter>
      <Button testID="terms_close_button" text={CTA.close} onPress={handleClose} />
    </PageFooter>
  </View>
);
