import { noQualifiedEmploymentStatuses } from '@/core/domain/statuses';
import { Field } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import { backTo, replace } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { isRequired } from '@/core/validation/fieldValidators';
import { useLastKnownStatuses } from '@/state/shared/statuses/useLastKnownStatuses';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { MultiStepForm } from '@/ui/forms/wizard/MultiStepForm';
import { ContentContainer } from '@/ui/page/containers';
import { FormPage } from '@/ui/page/FormPage';
import { P } from '@/ui/Text';
import { createReference, setEmployerExclusiveType } from '../actions';
import type { ExclusiveType } from '../api';
import { forms, toEmployerRequest, validateReferee } from '../forms';
import { validateEmployment } from '../forms';
import { ChangedButton } from '../parts/ChangedButton';
import { BasisRadios, EmploymentFields } from '../parts/EmploymentFields';
import { PlainRefereeFields } from '../parts/RefereeFields';
import { useOwnEmail } from '../parts/useReference';
import { successPath } from '../paths';
import { chooseOne, employerForms, employment, employmentStatus, referee } from '../texts';

const form = forms.createEmployer;

const hasNoEmployer = (status = ''): status is ExclusiveType['type'] =>
  Object.hasOwn(noQualifiedEmploymentStatuses, status);

const Next = () => <ChangedButton text={CTA.next} testID="employee-reference-next-button" />;

const EmploymentStatus = () => (
  <FormPage title={employmentStatus.title} pageFooter={<Next />}>
    <Field
      name="employmentStatus"
      control={RadioGroup}
      label={chooseOne}
      options={employmentStatus.options}
      checks={[isRequired]}
    />
  </FormPage>
);

const EmployerDetails = () => (
  <FormPage title={employment.title} hasBorderBottom={false} pageFooter={<Next />}>
    <EmploymentFields basis={<BasisRadios />} />
  </FormPage>
);

const EmploymentData = () => (
  <FormPage
    title={referee.title}
    titleTestID="employment-situation-label"
    text={referee.text}
    hasBorderBottom={false}
    pageFooter={<SubmitButton text={referee.submit} testID="employee-reference-reference-invite" />}
  >
    <PlainRefereeFields />
    <ContentContainer smallPadding>
      <P small>{referee.description}</P>
    </ContentContainer>
  </FormPage>
);

export default function CreateEmployerReferences() {
  const dispatch = useAppDispatch();
  const { id } = useQuery();
  const ownEmail = useOwnEmail();
  const declared = useLastKnownStatuses()?.employerReferenceState?.status;
  const chosen = useAppSelector((state) => selectFieldValue(state, form, 'employmentStatus'));
  const declaration = hasNoEmployer(chosen) && {
    onSubmit: () => dispatch(setEmployerExclusiveType(chosen)),
    onSuccess: () => dispatch(replace(successPath('employer', 'NOT_SUPPLY'))),
  };
  return (
    <MultiStepForm
      form={form}
      pageTitle={id ? employerForms.edit : employerForms.create}
      initial={hasNoEmployer(declared) ? { employmentStatus: declared } : undefined}
      onClosePress={() => dispatch(backTo(LEASECARD_TAB))}
      steps={[
        { progress: 25, content: <EmploymentStatus />, ...declaration },
        { progress: 47, content: <EmployerDetails />, validate: validateEmployment },
        {
          progress: 90,
          content: <EmploymentData />,
          validate: (values) => validateReferee(values, ownEmail),
          onSubmit: (values) => dispatch(createReference('employer', toEmployerRequest(values, id))),
          onSuccess: () => dispatch(replace(successPath('employer', 'DONE'))),
        },
      ]}
    />
  );
}
