/*
 * Loads the budget status and then picks one of two pages from the store, under a header that
 * stays the same for both. Closing goes back to wherever the user came from.
 */
import { useLoad } from '@/core/api/useLoad';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { requestBudgetStatus } from '../actions';
import { BudgetTrackerIntro } from '../parts/BudgetTrackerIntro';
import { ConnectBank } from '../parts/ConnectBank';
import { texts } from '../texts';

/** The entry: the introduction, or for a renter without a bank the page that links one. */
export default function BudgetTracker() {
  const dispatch = useAppDispatch();
  const load = useLoad(requestBudgetStatus);
  // Either flag is enough. A completed transaction process counts as having a bank even while
  // isConnected is false.
  const hasBank = useAppSelector(
    ({ budgetTracker }) => budgetTracker.isConnected || budgetTracker.budgetingTransactionProcessCompleted,
  );
  const header = <ModalHeader title={texts.budgetTracker} noBorder onClosePress={() => dispatch(goBack())} />;
  return (
    <LoadablePage {...load} customHeader={header} whiteBackground>
      {hasBank ? <BudgetTrackerIntro /> : <ConnectBank />}
    </LoadablePage>
  );
}
