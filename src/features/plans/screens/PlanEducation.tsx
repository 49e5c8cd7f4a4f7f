import { goBack, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { planListPath } from '@/state/shared/plans/paths';
import { Redirect } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { ChooseButton } from '../parts/ChooseButton';
import { PlanCard } from '../parts/PlanCard';
import { useOffers } from '../parts/useOffers';
import { useParams } from '../parts/useParams';
import { chooser as texts } from '../texts';

/** One plan, with the chooser's card and button. */
export default function PlanEducation() {
  const dispatch = useAppDispatch();
  const { planCode } = useParams();
  const { page, offers, contentFor } = useOffers();
  const flowType = useAppSelector((state) =>
    state.rentTrackV3.rtSubscriptionDetail?.subscription ? 'UPGRADE' : 'NORMAL',
  );
  const product = offers.find(({ code }) => code === planCode);
  const chooser = planListPath('HOME', flowType, 'PREM');
  return (
    <FlowPage
      title={texts.planTitle}
      onBack={() => dispatch(goBack(1, GROW_TAB))}
      footer={
        product && (
          <ChooseButton
            product={product}
            text={contentFor(product).button}
            startNav="HOME"
            flowType={flowType}
            onReviewPaid={() => dispatch(replace(chooser))}
          />
        )
      }
    >
      <Loadable {...page}>
        {product ? <PlanCard product={product} points={contentFor(product).points} /> : <Redirect to={chooser} />}
      </Loadable>
    </FlowPage>
  );
}
