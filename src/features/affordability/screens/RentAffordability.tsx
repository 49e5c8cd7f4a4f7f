import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { getDataFromLocalStorage } from '@/state/shared/statuses/actions';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { requestVerifyIncome } from '../actions';
import { NotEligibleForRA } from '../parts/NotEligibleForRA';
import { RentAffordabilityIntro } from '../parts/RentAffordabilityIntro';
import { gate as texts } from '../texts';

const headerLinks = { onClose: () => backTo(GROW_TAB) };

/** The calculator is for renters whose income the back end knows. */
export default function RentAffordability() {
  const dispatch = useAppDispatch();
  useOnMount(() => void dispatch(getDataFromLocalStorage()));
  const page = useLoad(requestVerifyIncome);
  const isEligible = useAppSelector(({ rentAffordability: facts }) =>
    Boolean(facts.grossMonthlyIncome && facts.monthlyRentAffordability),
  );

  if (isEligible) return <RentAffordabilityIntro />;
  return (
    <>
      <ConnectedDialogHeader title={texts.title} options={headerLinks} />
      <Loadable {...page}>
        <NotEligibleForRA />
      </Loadable>
    </>
  );
}
