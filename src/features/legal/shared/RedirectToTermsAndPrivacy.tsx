import { View } from 'react-native';
import { PRIVACY_POLICY, TERMS_AND_CONDITIONS } from '@/core/links';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { DialogHeader } from '@/ui/headers/DialogHeader';
import { PageFooter } from '@/ui/page/PageFooter';
import { WebPage } from '@/ui/web/WebPage';

export type LegalDocument = 'privacy' | 'terms';

type Props = {
  type: LegalDocument;
  handleClose: () => void;
  /** Adds the links of a page to the header. */
  isPage?: boolean;
};

export const legalDocuments = {
  privacy: { title: 'Privacy policy', url: PRIVACY_POLICY },
  terms: { title: 'Terms and conditions', url: TERMS_AND_CONDITIONS },
};

/** The view never leaves its document. */
const openOutside = (url: string) => {
  openURL(url);
  return false;
};

/** The privacy policy or the terms, as our website has them. The caller decides where closing leads. */
export const RedirectToTermsAndPrivacy = ({ type, handleClose, isPage }: Props) => (
  <View testID="terms-and-privacy" style={{ flex: 1 }}>
    <DialogHeader
      title={legalDocuments[type].title}
      options={{ goBack: isPage, onClose: isPage, withoutBorder: true }}
      goBack={handleClose}
      onClose={handleClose}
    />
    <WebPage {...legalDocuments[type]} onNavigate={openOutside} />
    <PageFooter>
      <Button testID="terms_close_button" text={CTA.close} onPress={handleClose} />
    </PageFooter>
  </View>
);
