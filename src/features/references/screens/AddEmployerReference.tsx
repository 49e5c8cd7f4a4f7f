import { useLoad } from '@/core/api/useLoad';
import { backTo, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getIncomeForEmployment, prepareInitialValues } from '@/state/shared/income/actions';
import { StepForm } from '@/ui/forms/wizard/StepForm';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { useMatch } from '@/ui/Routes';
import { createReference } from '../actions';
import { forms, toEmployerRequest, validateEmployment, validateReferee } from '../forms';
import type { Values } from '../forms';
import { EmploymentFormData, RefereeFormData } from '../parts/RequestSteps';
import { useOwnEmail } from '../parts/useReference';
import { listPath, successPath } from '../paths';
import { checkStartDate } from '../startDate';
import { employerForms as texts } from '../texts';

const form = forms.addEmployer;

const validateFirstStep = (values: Values) => ({
  ...validateEmployment(values),
  _error: checkStartDate(values.startDate),
});

export default function AddEmployerReference() {
  const dispatch = useAppDispatch();
  const incomeId = decode(useMatch().params.incomeId);
  const page = useLoad(getIncomeForEmployment, incomeId);
  const income = useAppSelector((state) => state.incomeDetails.data);
  const ownEmail = useOwnEmail();
  const leave = () => dispatch(backTo(listPath.employer));
  return (
    <LoadablePage {...page} header={{ onCloseBtnPress: leave, withHelp: false }}>
      <StepForm
        form={form}
        initial={prepareInitialValues(income) as Values}
        onClose={leave}
        onCloseBtnPress={leave}
        steps={[
          {
            content: <EmploymentFormData form={form} />,
            backText: texts.addReference,
            withHelp: false,
            validate: validateFirstStep,
          },
          {
            content: <RefereeFormData form={form} />,
            backText: texts.addEmployment,
            withHelp: false,
            validate: (values) => validateReferee(values, ownEmail),
            onSubmit: (values) => dispatch(createReference('employer', toEmployerRequest(values))),
            onSuccess: () => dispatch(replace(successPath('employer', 'DONE'))),
          },
        ]}
      />
    </LoadablePage>
  );
}
