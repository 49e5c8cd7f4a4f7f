/*
 * Tells the renter that a deposit payment is still being handled and offers a button to look
 * again. The button replaces this screen with the processing screen of the same agreement, whose
 * id comes from useAgreementId, so repeated checks don't pile up in the history. Closing the
 * header leaves the flow for the services path instead.
 */
import { backTo, replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { useTheme } from '@/ui/theme';
import { PaymentPage } from '../parts/PaymentPage';
import { useAgreementId } from '../parts/useAgreementId';
import { processingPath, SERVICES_PATH } from '../paths';
import { payment as texts } from '../texts';

export default function TraditionalDepositPaymentStillProcessing() {
  const dispatch = useAppDispatch();
  const theme = useTheme();
  const id = useAgreementId();
  return (
    <>
      <ConnectedDialogHeader title="" options={{ onClose: () => backTo(SERVICES_PATH) }} />
      <PaymentPage>
        <FontIcon name="clock" size={84} color={theme.primary} />
        <Heading level={1} bold align="center">
          {texts.stillProcessing}
        </Heading>
        <P align="center">{texts.stillProcessingText}</P>
        <Button text={texts.checkPayment} onPress={() => dispatch(replace(processingPath(id)))} />
      </PaymentPage>
    </>
  );
}
