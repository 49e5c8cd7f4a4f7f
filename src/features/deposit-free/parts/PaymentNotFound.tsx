/*
 * Tells the renter that a payment couldn't be found and offers the way back to the services. The
 * texts are shared with the checkout, while the destination is this feature's own.
 */
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { paymentNotFound as texts } from '@/features/checkout/shared/paymentNotFound';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { useTheme } from '@/ui/theme';
import { SERVICES_PATH } from '../paths';
import { PaymentPage } from './PaymentPage';

/**
 * Builds the navigation action without dispatching it. The header takes the function itself as
 * onClose, whereas the button calls it and dispatches the result, so both ways out end at the same
 * place.
 */
const toServices = () => backTo(SERVICES_PATH);

export const PaymentNotFound = () => {
  const dispatch = useAppDispatch();
  const theme = useTheme();
  return (
    <>
      <ConnectedDialogHeader title="" options={{ onClose: toServices }} />
      <PaymentPage>
        <FontIcon name="search" size={84} color={theme.primary} />
        <Heading level={1} bold align="center">
          {texts.title}
        </Heading>
        <P align="center">{texts.text}</P>
        <Button text={CTA.done} onPress={() => dispatch(toServices())} />
      </PaymentPage>
    </>
  );
};
