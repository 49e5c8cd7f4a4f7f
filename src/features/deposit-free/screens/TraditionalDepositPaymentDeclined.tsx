import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { InfoHeader } from '../parts/layout';
import { PaymentPage } from '../parts/PaymentPage';
import { useAgreementId } from '../parts/useAgreementId';
import { startPayment } from '../payment';
import { PRODUCT, payment as texts } from '../texts';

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

export default function TraditionalDepositPaymentDeclined() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const id = useAgreementId();
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  return (
    <>
      <InfoHeader title={PRODUCT} />
      <PaymentPage>
        <View style={styles.disc}>
          <FontIcon name="bigclose" size={35} color={theme.white} />
        </View>
        <Heading level={1} bold align="center" style={styles.title}>
          {texts.declined}
        </Heading>
        <P align="center">{texts.declinedText(firstName)}</P>
        <Button text={texts.tryAnotherCard} onPress={() => dispatch(startPayment(id))} />
      </PaymentPage>
    </>
  );
}
