import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { StepForm } from '@/ui/forms/wizard/StepForm';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { createReference } from '../actions';
import {
  employmentValuesOf,
  forms,
  refereeValuesOf,
  requireNewEmail,
  toEmployerRequest,
  validateChangedEmployment,
  validateChangedReferee,
} from '../forms';
import type { Values } from '../forms';
import { EmploymentFormData, RefereeFormData } from '../parts/RequestSteps';
import { useOwnEmail, useReference, useReplaced } from '../parts/useReference';
import { successPath } from '../paths';
import { employerForms as texts } from '../texts';

const form = forms.requestEmployerAgain;

/** Sends a declined request again, with a changed employment and another referee. */
export default function EditEmployerReference() {
  const dispatch = useAppDispatch();
  const { id, page, reference, showDetail } = useReference();
  const { replaced, keepReplaced } = useReplaced(form, reference);
  const ownEmail = useOwnEmail();
  const initial = { ...employmentValuesOf(replaced), ...refereeValuesOf(replaced) };
  const submit = (values: Values) => {
    requireNewEmail('employer', values, replaced);
    keepReplaced();
    return dispatch(createReference('employer', toEmployerRequest(values, id)));
  };
  return (
    <LoadablePage {...page} header={{ onCloseBtnPress: showDetail, withHelp: false }}>
      <StepForm
        form={form}
        initial={initial}
        onClose={showDetail}
        onCloseBtnPress={showDetail}
        steps={[
          {
            content: <EmploymentFormData form={form} editMode />,
            withHelp: false,
            validate: (values) => validateChangedEmployment(values, initial),
          },
          {
            content: <RefereeFormData form={form} editMode />,
            backText: texts.editEmployment,
            withHelp: false,
            validate: (values) => validateChangedReferee(values, initial, ownEmail),
            onSubmit: submit,
            onSuccess: () => dispatch(replace(successPath('employer', 'DONE'))),
          },
        ]}
      />
    </LoadablePage>
  );
}
