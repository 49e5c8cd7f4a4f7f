/*
 * Opens the shared source page for a new income; in the 'employer' flow the source starts as
 * EMPLOYED and stays fixed, and redirectPath is passed on from the navigation state.
 */
import { useNavigationState } from '@/core/navigation/query';
import { IncomeSourcePage } from '../parts/IncomeSourcePage';
import { addIncome as texts } from '../texts';

export default function AddIncome() {
  const { flow, redirectPath } = useNavigationState<{ flow: string; redirectPath: string }>();
  // An employer reference needs a job.
  const isForReference = flow === 'employer';
  return (
    <IncomeSourcePage
      title={texts.titleAdd}
      initial={isForReference ? { source: 'EMPLOYED' } : undefined}
      isSourceFixed={isForReference}
      redirectPath={redirectPath}
    />
  );
}
