import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Page } from '@/ui/page/Page';
import { SuccessContent } from '@/ui/page/SuccessContent';
import { successRedirect } from '../linkActions';
import { connecting as texts } from '../linkTexts';
import { CompanyHeader } from '../parts/CompanyHeader';
import { LinkProgress } from '../parts/LinkProgress';
import { useBankLinkFlow } from '../parts/useBankLinkFlow';

/** Every link and reauthorisation passes through here once the widget has closed. */
export default function BankConnectingScreen() {
  const dispatch = useAppDispatch();
  const { logo, bankName } = useAppSelector((state) => state.plaid);
  const { origin, isComplete } = useBankLinkFlow();
  const finish = () => dispatch(successRedirect());
  return (
    <>
      <ModalHeader title={texts.title} />
      <Page scrollable>
        <CompanyHeader image={logo} name={bankName} titleTestID="styled-bank-name" />
        {!isComplete && <LinkProgress origin={origin} />}
      </Page>
      <FullpageDialog
        isVisible={isComplete && Boolean(origin?.flow)}
        coverScreen={false}
        pageTitle={texts.title}
        onClose={finish}
        content={<SuccessContent title={texts.doneTitle} text={texts.doneText} />}
        actions={<Button text={CTA.done} testID="bank-connecting-done-button" onPress={finish} />}
      />
    </>
  );
}
