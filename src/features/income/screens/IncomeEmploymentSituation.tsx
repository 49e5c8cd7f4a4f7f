/*
 * Asks a few quick questions about employment before the income list, and moves on to the list
 * once they are answered. The stored answer is loaded first: if there is one, the page redirects,
 * otherwise the form is shown. Each question appears only after the one before it makes it
 * relevant, and submitting sends the answers to the back end and then opens the list.
 */
import picture from '@/assets/pictures/income/income-quick-questions.png';
import { useLoad } from '@/core/api/useLoad';
import { fieldOf, Form } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { EmploymentSituation } from '@/state/incomeInfo';
import { Income } from '@/state/shared/income/api';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { SlideDown } from '@/ui/forms/SlideDown';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FootPicture } from '@/ui/page/FootPicture';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { Redirect } from '@/ui/Routes';
import { getIncomeEmploymentSituation } from '../actions';
import { employmentSituation as texts } from '../texts';

/**
 * The name and the Field component share one type, so the field names used below are checked
 * against EmploymentSituation.
 */
const form = formName<EmploymentSituation>('IncomeEmploymentSituation');
const Field = fieldOf<EmploymentSituation>();

const yesOrNo = [
  { value: true, label: CTA.yes, testID: 'yes' },
  { value: false, label: CTA.no, testID: 'no' },
];
/**
 * The values are numbers counted from 1, so "3+" is stored as 3 and gets the test ID "jobs-3".
 */
const jobs = ['1', '2', '3+'].map((label, index) => ({ label, value: index + 1, testID: `jobs-${index + 1}` }));

// "No" is an answer too.
const isRequiredRadio = (value: unknown) => value === undefined;
/**
 * The check returns true when the answer is missing. As only undefined counts as missing, false
 * passes as a "No".
 */
const question = { control: RadioButtonsGroup, checks: [isRequiredRadio], isRequired: true, btnHeight: 50, mb: 24 };

const Questions = () => {
  // Undefined before an answer and false after a "No": either hides the two questions that follow.
  const isEmployed = useAppSelector((state) => selectFieldValue(state, form, 'employed'));
  // The last question needs both answers, so a job count left from an earlier "Yes" does not keep
  // it visible after a change to "No".
  const hasJobs = useAppSelector((state) => selectFieldValue(state, form, 'jobsAmount') !== undefined);
  return (
    <>
      <Field {...question} name="employed" options={yesOrNo} mt={30} />
      {isEmployed && (
        <SlideDown>
          <Field {...question} name="jobsAmount" title={texts.jobsLabel} options={jobs} />
        </SlideDown>
      )}
      {isEmployed && hasJobs && (
        <SlideDown>
          <Field {...question} name="ukBankAccount" title={texts.wagesPaidBankLabel} options={yesOrNo} />
        </SlideDown>
      )}
    </>
  );
};

/**
 * On submit, a "No" is reduced to { employed: false }, so a job count or bank answer given before
 * the change of mind is not sent.
 */
export default function IncomeEmploymentSituation() {
  const dispatch = useAppDispatch();
  const load = useLoad(getIncomeEmploymentSituation);
  // Null means that no answer is known. An answer of { employed: false } is an object and
  // therefore counts as answered.
  const isAnswered = useAppSelector((state) => state.incomeInfo.employmentSituation !== null);
  if (isAnswered) return <Redirect to="/income" />;
  const header = { onLeftBtnPress: () => dispatch(backTo(LEASECARD_TAB)), withHelp: false };
  return (
    // After a failed load, which a toast reports, the questions are simply asked.
    <LoadablePage header={header} {...load} error="">
      <Form
        name={form}
        onSubmit={(values) => Income.setEmploymentSituation(values.employed ? values : { employed: false })}
        onSuccess={() => dispatch(push('/income'))}
      >
        <StepPage
          header={header}
          pageContent={{ title: texts.title }}
          message={{ text: texts.explainText }}
          withPaddingBottom={false}
          pageFooter={<SubmitButton text={CTA.letsGo} testID="submit" />}
        >
          <Questions />
          <FootPicture source={picture} height={185} />
        </StepPage>
      </Form>
    </LoadablePage>
  );
}
