import { useEffect, useState } from 'react';
import { failureWith } from '@/core/api/failures';
import { useAsync } from '@/core/api/useAsync';
import { joinLoads } from '@/core/api/useLoad';
import { useLocation } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { getDynamicProductPage } from '@/state/shared/marketplace/api';
import { P } from '@/ui/Text';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { useInstanceId } from '@/ui/offers/impressions';
import { LoadablePage } from '@/ui/page/LoadablePage';
import type { OfferPage } from '../api';
import { PartnerList, PartnerPage, useHeaderPicture } from '../shared/PartnerPage';
import { ReviewBadge } from '../shared/ReviewBadge';
import { productPage as texts } from '../texts';

type Props = {
  /** Key the component by it too. */
  offerIdentifier: string;
  onBack: () => unknown;
  /** The Grow tier's version: the logo before the price, and dots before the bullets. */
  isGrow?: boolean;
  /** Whatever else the button depends on. */
  load?: ReturnType<typeof joinLoads>;
  /** `logVisit` reports the hand-over to the partner. */
  button: (offer: OfferPage, logVisit: () => void) => { text: string; onPress: () => unknown; disabled?: boolean };
};

const readPage = (offerIdentifier: string) => async () => {
  const offer = await getDynamicProductPage<OfferPage>({ offerIdentifier });
  if (Object.keys(offer).length === 0) throw failureWith(texts.unavailable);
  return offer;
};

/** Logs the page view once the offer has loaded; returns the function that logs the hand-over. */
const useEvents = (offer?: OfferPage) => {
  const instance_id = useInstanceId();
  const { pathname } = useLocation();
  useEffect(() => {
    if (!offer) return;
    const product_id = offer.product?.name;
    void Analytics.logEvent('entityLoad', {
      content_id: `product_${product_id ?? ''}`,
      instance_id,
      product_id,
      promo_id: offer.promo_id,
      type: 'product_smart_page',
    });
  }, [offer, instance_id]);
  return () =>
    void Analytics.logEvent('outboundAffiliateVisit', {
      location: pathname,
      parent_instance_id: instance_id,
      product_id: offer?.product?.name,
      promo_id: offer?.promo_id,
    });
};

/** A partner's page whose content comes from the content system. */
export const ProductPage = ({ offerIdentifier, onBack, isGrow, load, button }: Props) => {
  const [read] = useState(() => readPage(offerIdentifier));
  const { value, isLoading, error = '', execute } = useAsync(read);
  const { width, imageHeight, isWebImage } = useHeaderPicture();
  const logVisit = useEvents(value);
  const offer = value ?? {};
  const picture = isWebImage ? offer.illustration_web : offer.illustration;

  return (
    <LoadablePage
      {...joinLoads({ isLoading, error, onRetry: execute }, ...(load ? [load] : []))}
      header={{ whiteHeader: true, onLeftBtnPress: onBack }}
    >
      <PartnerPage
        picture={<ContentPicture file={picture} width={width} height={imageHeight} />}
        onBack={onBack}
        title={offer.header}
        subtitle={offer.sub_header}
        price={{ label: offer.price_label, value: offer.price_value }}
        partner={{
          label: offer.logo_label,
          logo: <ContentPicture file={offer.logo} width={109} height={28} isAtStart={isGrow} />,
          isFirst: isGrow,
        }}
        lead={offer.emphasis}
        body={offer.body}
        terms={{ text: offer.tnc }}
        badge={
          offer.trust_pilot_image && (
            <ReviewBadge link={offer.trust_pilot_redirection}>
              <ContentPicture file={offer.trust_pilot_image} width={140} height={28} />
            </ReviewBadge>
          )
        }
        button={button(offer, logVisit)}
      >
        <PartnerList
          title={offer.bullets_title}
          items={offer.bullets}
          marker={offer.bullet_design && !isGrow ? 'ticks' : 'dots'}
        >
          {offer.bullets_footer ? <P>{offer.bullets_footer}</P> : null}
        </PartnerList>
      </PartnerPage>
    </LoadablePage>
  );
};
