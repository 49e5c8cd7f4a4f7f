import { useEffect } from 'react';
import { Image, View } from 'react-native';
import scene from '@/assets/pictures/rent-tracking/looking-for-payment.png';
import { reportUnexpected } from '@/core/api/failures';
import { decode } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { EncryptionNote } from '@/ui/EncryptionNote';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { PageFooter } from '@/ui/page/PageFooter';
import { WaitingPage } from '@/ui/page/WaitingPage';
import { createStyles, useTheme } from '@/ui/theme';
import { waitForPayment } from '../actions';
import { listPath } from '../rules';
import { waiting as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  screen: { flex: 1, paddingTop: constants.statusbarHeight, backgroundColor: theme.white },
  scene: { width: 240, height: 180 },
  band: { justifyContent: 'center', gap: 8, paddingTop: 16, backgroundColor: theme.cream },
}));

/** Waits while the back end looks for a missed rent again, after its bank was reconnected. */
export default function LoadingScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { paymentId, month, option } = useMatch().params;
  const list = listPath(decode(option) !== 'One payment', 'dovrel-grow', decode(paymentId), decode(month));
  useEffect(() => {
    const controller = new AbortController();
    dispatch(waitForPayment(list, controller.signal)).catch(reportUnexpected);
    return () => controller.abort();
  }, [dispatch, list]);
  return (
    <View style={styles.screen}>
      <WaitingPage loaderSize={59}>
        <Heading level={1} bold align="center">
          {texts.wontBeA}
        </Heading>
        <P align="center">{texts.thanksForReconnecting}</P>
        <P small align="center">
          {texts.waitTime}
        </P>
        <Image alt="" source={scene} style={styles.scene} />
      </WaitingPage>
      <PageFooter style={styles.band}>
        <EncryptionNote isSmall iconSize={16} iconColor={theme.textColor} />
      </PageFooter>
    </View>
  );
}
