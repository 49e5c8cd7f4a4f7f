/*
 * Tells the renter that the payment was declined and lets them try another card. In an ordinary
 * browser checkIsDeclined runs first, behind a Loadable; on phones and inside the app's web view
 * the message is shown straight away. Both ways end in Declined, whose button dispatches
 * retryPayment for the same agreement.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isInAppWebView } from '@/platform/appWebView';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Loadable } from '@/ui/loading/Loadable';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { InfoHeader } from '../parts/layout';
import { PaymentPage } from '../parts/PaymentPage';
import { useAgreementId } from '../parts/useAgreementId';
import { checkIsDeclined, retryPayment } from '../payment';
import { PRODUCT, payment as texts } from '../texts';

/**
 * The radius is half of the 84 by 84 box, which makes it a circle; change all three together.
 */
const useStyles = createStyles((theme) => ({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 84,
    borderRadius: 42,
    backgroundColor: theme.error,
  },
  title: { color: theme.errorText },
}));

const Declined = ({ id }: { id: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  return (
    <PaymentPage>
      <View style={styles.disc}>
        <FontIcon name="bigclose" size={35} color={theme.white} />
      </View>
      <Heading level={1} bold align="center" style={styles.title}>
        {texts.declined}
      </Heading>
      <P align="center">{texts.declinedText(firstName)}</P>
      <Button text={texts.tryAnotherCard} onPress={() => dispatch(retryPayment(id))} />
    </PaymentPage>
  );
};

/**
 * A component of its own because useLoad is a hook and can't be called conditionally. The check
 * therefore runs just where this branch is mounted.
 */
const DeclinedInBrowser = ({ id }: { id: string }) => (
  <Loadable {...useLoad(checkIsDeclined, id)}>
    <Declined id={id} />
  </Loadable>
);

export default function TraditionalDepositPaymentDeclined() {
  const id = useAgreementId();
  // isWeb is also true for the web app inside the phone app's web view, so that case has to be
  // excluded separately.
  return (
    <>
      <InfoHeader title={PRODUCT} />
      {isWeb && !isInAppWebView() ? <DeclinedInBrowser id={id} /> : <Declined id={id} />}
    </>
  );
}
