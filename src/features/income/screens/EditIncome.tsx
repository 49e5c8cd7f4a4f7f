/*
 * Loads the income named in the URL and opens the shared source page filled with its values.
 * useLoad reports progress and failure, while the record itself comes from the store.
 */
import { useLoad } from '@/core/api/useLoad';
import { decode } from '@/core/navigation/match';
import { useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { getIncomeForEmployment } from '@/state/shared/income/actions';
import { useMatch } from '@/ui/Routes';
import { IncomeSourcePage } from '../parts/IncomeSourcePage';
import { detailsPath } from '../paths';
import { toSourceValues } from '../sourceForm';
import { addIncome as texts } from '../texts';

export default function EditIncome() {
  const id = decode(useMatch().params.id);
  const load = useLoad(getIncomeForEmployment, id);
  const employment = useAppSelector((state) => state.incomeDetails.data.employment);
  // Without the record's id, saving would add a second income.
  const error = load.error || (load.isLoading || employment?.id ? '' : errors.errorBackend);
  // The key remounts the page when the id in the URL changes, so values typed for one income do
  // not carry over to another.
  return (
    <IncomeSourcePage
      key={id}
      title={texts.titleEdit}
      load={{ ...load, error }}
      initial={employment && toSourceValues(employment)}
      employmentId={employment?.id}
      redirectPath={detailsPath(id)}
    />
  );
}
