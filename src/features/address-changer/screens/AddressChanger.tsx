import { View } from 'react-native';
import header from '@/assets/pictures/address-changer/header.png';
import { useAsync } from '@/core/api/useAsync';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { addressChangerTermsAndCondition } from '@/core/links';
import { backTo, push } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { constants } from '@/core/theme';
import { ToastController } from '@/core/toasts';
import { paymentNotFound } from '@/features/checkout/shared/paymentNotFound';
import { checkIsDeviceConnected } from '@/platform/network';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { LinkText, P, PrimaryText, Subtitle } from '@/ui/Text';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { LoadFailure } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { resumePaidOrder, startRequest } from '../order';
import { PriceBand } from '../parts/PriceBand';
import { ServiceGrid } from '../parts/ServiceGrid';
import { ServicePicture } from '../parts/ServicePicture';
import { EXIT_PATH, stepPaths } from '../paths';
import { loadPrice } from '../price';
import { texts as all } from '../texts';

const texts = all.landing;

const useStyles = createStyles((theme) => ({
  content: {
    gap: 20,
    marginTop: -16,
    padding: constants.safeArea,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.white,
  },
  group: { gap: 8 },
  tile: { alignItems: 'center', gap: 4, paddingVertical: 8 },
  terms: { flexGrow: 1, alignItems: 'flex-start', gap: 8, padding: constants.safeArea, backgroundColor: theme.cream },
}));

const begin = (): AsyncAction => async (dispatch) => {
  if (!(await checkIsDeviceConnected())) ToastController.showError({ title: texts.offline });
  else if (await dispatch(startRequest())) dispatch(push(stepPaths.services('create')));
};

/** The landing page. "Get setup" starts a new request. */
export default function AddressChanger() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const price = useAsync(loadPrice);
  const { isPaymentMissing } = useNavigationState<{ isPaymentMissing: boolean }>();
  const page = joinLoads(useLoad(resumePaidOrder), { ...price, error: price.error ?? '', onRetry: price.execute });
  return (
    <>
      <Page scrollable whiteBackground withPH={false}>
        <HeaderWithImage source={header} height={230} onLeftBtnPress={() => dispatch(backTo(EXIT_PATH))} />
        <View style={styles.content}>
          <View style={styles.group}>
            <Heading level={1} bold>
              {texts.title}
            </Heading>
            <P>{texts.subtitle}</P>
          </View>
          {isPaymentMissing && <Message type="warn" bold={false} mt={0} text={paymentNotFound.text} />}
          {page.error ? <LoadFailure error={page.error} onRetry={page.onRetry} /> : <PriceBand price={price.value} />}
          <View style={styles.group}>
            <PrimaryText black>{texts.lead}</PrimaryText>
            <P>{texts.body}</P>
          </View>
          <Heading level={2} as={Subtitle} bold>
            {texts.whoWeCanTell}
          </Heading>
          <ServiceGrid>
            {(service) => (
              <View style={styles.tile}>
                <ServicePicture service={service} size={56} />
                <P small align="center" black>
                  {service}
                </P>
              </View>
            )}
          </ServiceGrid>
        </View>
        <View style={styles.terms}>
          <Heading level={2} as={PrimaryText} bold black>
            {texts.terms}
          </Heading>
          <LinkText href={addressChangerTermsAndCondition}>{texts.seeTerms}</LinkText>
        </View>
      </Page>
      <PageFooter>
        <Button
          text={texts.getSetup}
          disabled={page.isLoading || Boolean(page.error)}
          onPress={() => dispatch(begin())}
        />
      </PageFooter>
    </>
  );
}
