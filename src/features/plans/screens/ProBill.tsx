import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { planListPath } from '@/state/shared/plans/paths';
import { hasOpenSession } from '@/state/shared/tracking/selectors';
import { deleteSession } from '@/state/shared/tracking/session';
import { Redirect } from '@/ui/Routes';
import { confirm } from '@/ui/dialogs/confirm';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { loadBill } from '../actions';
import { Bill } from '../parts/Bill';
import { useParams } from '../parts/useParams';
import { payablePlan } from '../rules';
import { bill as texts } from '../texts';

/** The billing page. It loads its own prices, as a link may open it. */
export default function ProBill() {
  const dispatch = useAppDispatch();
  const { startNav, flowType, planCode, from } = useParams();
  const page = useLoad(loadBill);
  const products = useAppSelector((state) => state.rentTrackV3.rtSubscriptionList);
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const hasOpenSetup = useAppSelector(hasOpenSession);
  const product = payablePlan(products, detail, planCode);
  const chooser = planListPath(startNav, flowType, 'PREM');
  // The renter may have just bought this plan, and not have been told.
  const instead = detail?.subscription?.name === planCode ? '/account/subscription' : chooser;

  const back = () =>
    dispatch(from === 'GROW_SUB_SCREEN' ? replace('/dovrel-grow/credit-quiz-premium') : goBack(1, chooser));
  const close = async () => {
    const question = { title: texts.abandonTitle, text: texts.abandonText, yes: texts.abandonYes, no: texts.abandonNo };
    if (!hasOpenSetup) dispatch(backTo(GROW_TAB));
    else if (await confirm(question)) await dispatch(deleteSession());
  };

  return (
    <FlowPage title={texts.title} onBack={back} onClose={close}>
      <Loadable {...page}>
        {product ? (
          <Bill key={planCode} product={product} startNav={startNav} onOrderSettled={page.onRetry} />
        ) : (
          <Redirect to={instead} />
        )}
      </Loadable>
    </FlowPage>
  );
}
