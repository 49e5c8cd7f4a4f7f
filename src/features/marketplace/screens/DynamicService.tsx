import { goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { useMatch } from '@/ui/Routes';
import { takeUpOffer } from '../actions';
import { ProductPage } from '../parts/ProductPage';

export default function DynamicService() {
  const dispatch = useAppDispatch();
  const offerIdentifier = decode(useMatch().params.offerIdentifier);
  const { isLinkedWithDIZ } = useNavigationState<{ isLinkedWithDIZ: boolean | null }>();
  const isGuarantor = useIsGuarantor();
  // Only for renters who are known not to belong to the DIZ agencies.
  const isReported = isLinkedWithDIZ === false && !isGuarantor;

  return (
    <ProductPage
      key={offerIdentifier}
      offerIdentifier={offerIdentifier}
      onBack={() => dispatch(goBack(1, '/home/services'))}
      button={({ cta, link, customer_io }, logVisit) => ({
        text: cta || CTA.continue,
        disabled: !link,
        onPress: () => {
          logVisit();
          return dispatch(takeUpOffer(link ?? '', isReported ? customer_io : undefined));
        },
      })}
    />
  );
}
