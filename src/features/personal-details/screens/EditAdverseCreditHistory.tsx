import { failureMessage, isSilent, reportUnexpected } from '@/core/api/failures';
import { Form, fieldOf, trim, useForm } from '@/core/forms/Form';
import { SubmissionError, formName, selectFieldValue } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { useAdverseCredit } from '@/state/shared/credit/useAdverseCredit';
import { sendAdverseCreditHistory } from '@/state/shared/session/api';
import type { AdverseCredit } from '@/state/shared/session/api';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { Input } from '@/ui/forms/Input';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { EditPage, useLeave } from '../parts/EditPage';
import { editAdverseCreditHistory as texts } from '../texts';

const form = formName<AdverseCredit>('EditAdverseCreditHistory');
const Field = fieldOf<AdverseCredit>();

const options = [
  { value: true, label: CTA.yes, testID: 'positive-adverse-answer' },
  { value: false, label: CTA.no, testID: 'positive-negative-answer' },
];

const validate = ({ isAdverseCreditDetails: answer, adverseCreditDetailsDescription: text }: AdverseCredit) => ({
  isAdverseCreditDetails: typeof answer !== 'boolean' && errors.required,
  adverseCreditDetailsDescription: answer && !text?.trim() && errors.required,
});

const save = ({ isAdverseCreditDetails, adverseCreditDetailsDescription }: AdverseCredit) =>
  sendAdverseCreditHistory({ isAdverseCreditDetails, adverseCreditDetailsDescription }).catch((failure: unknown) => {
    reportUnexpected(failure);
    throw isSilent(failure) ? failure : new SubmissionError({ _error: failureMessage(failure) });
  });

const Fields = () => {
  const { error } = useForm();
  const isAdverse = useAppSelector((state) => selectFieldValue(state, form, 'isAdverseCreditDetails'));
  return (
    <>
      <Field name="isAdverseCreditDetails" control={RadioGroup} options={options} label={texts.title} withoutTitle />
      {isAdverse ? (
        <Field
          name="adverseCreditDetailsDescription"
          control={Input}
          label={texts.description}
          multiline
          numberOfLines={3}
          formatOnBlur={trim}
          testID="description"
        />
      ) : null}
      {error ? <ExplanationBlock error text={error} /> : null}
    </>
  );
};

export default function EditAdverseCreditHistory() {
  const { answer, page } = useAdverseCredit();
  const leave = useLeave();
  return (
    <Form name={form} initial={answer ?? undefined} validate={validate} onSubmit={save} onSuccess={leave}>
      <EditPage
        title={texts.title}
        notice={texts.message}
        page={page}
        fields={<Fields />}
        button={<SubmitButton text={texts.btnText} fontSize={14} height="medium" />}
      />
    </Form>
  );
}
