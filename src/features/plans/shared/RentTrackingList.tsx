import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import brand from '@/assets/pictures/partner/dovrel-grow-black.png';
import trophy from '@/assets/pictures/small/trophy.png';
import { FLASH_SALE_JAN_2023_CONST } from '@/core/domain/partners';
import { backTo, push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isWeb } from '@/platform/os';
import type { FlowStart, FlowType, PlanOnSale } from '@/state/shared/plans/constants';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LinkText, P } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { BannerImage } from '@/ui/offers/BannerImage';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { openArticle } from '@/ui/web/openArticle';
import { logPlanList, logPlanSelected } from '../events';
import { ChooseButton } from '../parts/ChooseButton';
import { Notice } from '../parts/Notice';
import { PendingOrder } from '../parts/PendingOrder';
import { PlanCard } from '../parts/PlanCard';
import { PlanOptions } from '../parts/PlanOptions';
import { useOffers } from '../parts/useOffers';
import { chooser as texts, plan } from '../texts';

const useStyles = createStyles(() => ({
  brand: { width: 130, height: 30 },
  content: { gap: 16, paddingBottom: 24 },
  title: { gap: 4 },
  inTab: { paddingTop: 12 },
  flashOffer: { overflow: 'hidden', borderRadius: 8 },
  link: { alignSelf: 'center' },
}));

const FlashOffer = () => {
  const styles = useStyles();
  const offer = useAppSelector((state) => state.dovrelGrow.firebaseSubTextData?.flashOffer);
  const isInSale = useAppSelector((state) => state.dovrelGrow.userData?.partner === FLASH_SALE_JAN_2023_CONST);
  const uri = isWeb ? offer?.urlWeb : offer?.urlMobile;
  const [width, setWidth] = useState(335);
  if (!offer?.show || !isInSale || !uri) return null;
  return (
    <View
      testID="flash-offer"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.flashOffer}
    >
      <BannerImage uri={uri} height={width / 3.5} />
    </View>
  );
};

type Props = {
  /** Inside the Grow tab, which has its own header. */
  hwPage?: boolean;
  startNav?: FlowStart;
  flowType?: FlowType;
  /** The plan that is selected at first. */
  catSelect?: string;
};

/** The plan chooser. It loads its own data and fills its parent. */
export const RentTrackingList = ({ hwPage, startNav = 'HOME', flowType = 'NORMAL', catSelect = 'PREM' }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { page, offers, config, contentFor } = useOffers();
  const [picked, setPicked] = useState<PlanOnSale>();
  useEffect(logPlanList, [flowType]);

  const product = offers.find(({ code }) => code === (picked ?? catSelect)) ?? offers.at(0);
  const link = config?.link;
  const select = (code: PlanOnSale) => {
    logPlanSelected(code);
    setPicked(code);
  };
  const close = () => dispatch(backTo(startNav === 'SETTINGS' ? '/account/subscription' : GROW_TAB));
  const level = hwPage ? 2 : 1;

  return (
    <>
      {!hwPage && (
        <StepHeader
          withHelp={false}
          onCloseBtnPress={close}
          image={<Image source={brand} aria-label={plan.brand} style={styles.brand} />}
        />
      )}
      <Page scrollable>
        <Loadable {...page}>
          {product ? (
            <View style={[styles.content, hwPage && styles.inTab]}>
              <View style={styles.title}>
                <Heading level={level} bold>
                  {texts.title}
                </Heading>
                {config?.subTitle ? <P>{config.subTitle}</P> : null}
              </View>
              <PendingOrder onSettled={page.onRetry} />
              <FlashOffer />
              {offers.length > 1 && <PlanOptions offers={offers} selected={product.code} onSelect={select} />}
              <PlanCard product={product} points={contentFor(product).points} />
              {link ? (
                <LinkText onPress={() => dispatch(openArticle(link, '/rent-track/learn-more'))} style={styles.link}>
                  {config.linkText || plan.learnMore}
                </LinkText>
              ) : null}
            </View>
          ) : (
            <Notice level={level} picture={trophy} title={texts.highestTitle} text={texts.highestText}>
              <Button text={texts.manage} onPress={() => dispatch(push('/account/subscription'))} />
            </Notice>
          )}
        </Loadable>
      </Page>
      {product && (
        <PageFooter>
          <ChooseButton
            product={product}
            text={contentFor(product).button}
            startNav={startNav}
            flowType={flowType}
            onReviewPaid={() => setPicked(offers.at(-1)?.code)}
          />
        </PageFooter>
      )}
    </>
  );
};
