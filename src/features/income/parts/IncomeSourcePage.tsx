/*
 * Puts the income source form on a page, for adding a source as well as for editing one. The
 * form's values are checked, turned into an employment and sent by an action, whose result says
 * where to go next. When editing, the caller also passes the starting values, the employment's ID
 * and the load to wait for.
 */
import type { useLoad } from '@/core/api/useLoad';
import { Form, useForm } from '@/core/forms/Form';
import { backTo, goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useIncomeRedirect } from '@/state/shared/income/useIncomeRedirect';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { nothingToLoad } from '@/ui/loading/Loadable';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { manageIncomeEmployment } from '../actions';
import { SourceField, sourceForm, toEmployment, validateSource } from '../sourceForm';
import type { SourceValues } from '../sourceForm';
import { required } from './fields';
import { FormMessage } from './FormMessage';
import { IncomeSourceFields } from './IncomeSourceFields';
import { IncomeSourcePicker, SourceHelp } from './IncomeSourcePicker';

type Props = {
  title: string;
  initial?: SourceValues;
  isSourceFixed?: boolean;
  employmentId?: string;
  redirectPath?: string;
  /** The load of the income that is edited. */
  load?: ReturnType<typeof useLoad>;
};

/**
 * A component of its own because useForm reads the enclosing form, which the page component itself
 * only creates. Saving is disabled until something has been changed, also when editing.
 */
const SaveButton = () => (
  <SubmitButton text={CTA.saveContinue} testID="add_income_save_button" disabled={useForm().isPristine} />
);

/** The page that adds or edits an income source. */
export const IncomeSourcePage = ({ title, initial, isSourceFixed, employmentId, redirectPath, load }: Props) => {
  const dispatch = useAppDispatch();
  // A redirect takes priority over going back. The hook stands to the left of the operator, so it
  // runs on every render, as React requires.
  const close = useIncomeRedirect() ?? (() => dispatch(goBack(1, '/income')));
  const header = { onCloseBtnPress: close, withHelp: false, whiteHeader: true };
  return (
    <LoadablePage header={header} {...(load ?? nothingToLoad)}>
      <Form
        name={sourceForm}
        initial={initial}
        validate={validateSource}
        onSubmit={(values) => dispatch(manageIncomeEmployment(toEmployment(values), { employmentId, redirectPath }))}
        onSuccess={(destination) => dispatch(backTo(...destination))}
      >
        <StepPage header={header} whiteBackground pageContent={{ title }} pageFooter={<SaveButton />}>
          <SourceHelp />
          <SourceField name="source" control={IncomeSourcePicker} checks={required} isFixed={isSourceFixed} />
          <IncomeSourceFields />
          <FormMessage />
        </StepPage>
      </Form>
    </LoadablePage>
  );
};
