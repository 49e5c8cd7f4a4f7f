import { useEffect } from 'react';
import { Field } from '@/core/forms/Form';
import { changeField } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { isRequired } from '@/core/validation/fieldValidators';
import { Checkbox } from '@/ui/forms/Checkbox';
import { FormError } from '@/ui/forms/FormError';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { StepPage } from '@/ui/page/StepPage';
import type { Values } from '../forms';
import { employment, referee } from '../texts';
import { BasisWithLength, EmploymentFields } from './EmploymentFields';
import { RefereeFields } from './RefereeFields';

type Props = { form: FormName<Values>; editMode?: boolean };

/** The first step of a request that is built on an income, or sent again. */
export const EmploymentFormData = ({ form, editMode }: Props) => (
  <StepPage
    pageContent={{ title: editMode ? employment.titleEdit : employment.title }}
    pageFooter={<SubmitButton text={CTA.next} testID="Next" />}
  >
    <EmploymentFields isMarked basis={<BasisWithLength form={form} />} />
    <FormError hasIcon />
  </StepPage>
);

/** The second step. The consent is a field, so that Enter cannot submit without it; it is never sent. */
export const RefereeFormData = ({ form, editMode }: Props) => {
  const dispatch = useAppDispatch();
  const name = useAppSelector(({ auth: { user } }) => `${user.firstName} ${user.lastName}`);
  // The consent is given anew each time the step is shown, also when the other values come back from a draft.
  useEffect(() => void dispatch(changeField(form, 'hasConsented', undefined)), [dispatch, form]);
  return (
    <StepPage
      pageContent={{ title: editMode ? referee.editTitle : referee.addTitle }}
      message={{ text: referee.message }}
      pageFooter={<SubmitButton text={CTA.submit} testID="Next" />}
    >
      <RefereeFields form={form} variant="employerWizard" editMode={editMode} />
      <Field
        name="hasConsented"
        control={Checkbox}
        label={referee.consent(name)}
        labelBefore={false}
        checkBoxOnTop
        noBorder
        checks={[isRequired]}
        testID="email-notifications"
      />
      <FormError hasIcon />
    </StepPage>
  );
};
