import { StyleSheet } from 'react-native';
import { Field } from '@/core/forms/Form';
import { clearFormError, selectFieldValue } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { contractLength } from '@/core/texts/options';
import { placeholders } from '@/core/texts/placeholders';
import { useOnMount } from '@/core/useOnMount';
import { isRequired } from '@/core/validation/fieldValidators';
import { AmountField } from '@/ui/forms/AmountField';
import { DateFieldSelect } from '@/ui/forms/DateFieldSelect';
import { PhoneField } from '@/ui/forms/PhoneField';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { FormPage } from '@/ui/page/FormPage';
import { P, PrimaryText } from '@/ui/Text';
import { latestStart } from '../startDate';
import { answerForms } from './answers';
import { ChoiceField, EmailField, SupportingFields, TextField } from './fields';
import { employerTexts, shared } from './texts';
import { useRequest } from './useRequest';

type Props = { texts: ReturnType<typeof employerTexts> };

const form = answerForms.employer;
const idOf = (suffix: string) => `verify-employment-${suffix}`;
const contractLengths = getRadioOptions(contractLength);
const styles = StyleSheet.create({ heading: { marginBottom: 16 } });

const EmploymentDetails = ({ texts }: Props) => {
  const dispatch = useAppDispatch();
  const isContract = useAppSelector((state) => selectFieldValue(state, form, 'employmentType') === 'CONTRACT');
  return (
    <>
      <Heading level={2} as={PrimaryText} bold dark style={styles.heading}>
        {texts.details}
      </Heading>
      <TextField name="jobTitle" label={texts.position} testID={idOf('employee-position')} />
      <AmountField name="annualSalary" label={texts.annual} prefix="£" testID={idOf('annual-salary')} />
      <ChoiceField name="employmentStatus" label={texts.status} labels={texts.statuses} idOf={idOf} />
      <ChoiceField
        name="employmentType"
        label={texts.type}
        labels={texts.types}
        idOf={idOf}
        // The message for a low salary suggests a zero-hours contract, so choosing one must lift it.
        onEdit={() => dispatch(clearFormError(form, 'annualSalary'))}
      />
      {isContract && (
        <Field
          name="contractLength"
          control={Select}
          label={texts.contractLength}
          items={contractLengths}
          placeholder={{ label: placeholders.select.choseContractLength, value: null }}
          isRequired
          checks={[isRequired]}
          testID="add_contract_length"
        />
      )}
      <DateFieldSelect
        formName={form}
        title={texts.startDate}
        isRequired={false}
        maxYear={latestStart().getUTCFullYear()}
        errorKey="commonStartDateError"
        dayTestId="employment-start-day"
        monthTestId="employment-start-month"
        yearTestId="employment-start-year"
      />
    </>
  );
};

export const EmployerConfirm = () => {
  const { name, fullName, company } = useRequest();
  const texts = employerTexts(name, company);
  const isApproved = useAppSelector((state) => selectFieldValue(state, form, 'isApproved') === 'YES');
  useOnMount(() => void Analytics.logEvent('refereeFormEmployeeStart'));
  return (
    <FormPage
      title={shared.title(fullName)}
      text={texts.text}
      hasBorderBottom={false}
      pageFooter={<SubmitButton text={CTA.submitReference} testID={idOf('submit')} />}
    >
      <TextField name="companyName" label={texts.companyName} testID={idOf('company-name')} />
      <TextField name="approverFullName" label={shared.yourName} autoComplete="name" testID={idOf('name')} />
      <TextField name="approverJobTitle" label={texts.yourPosition} testID={idOf('position')} />
      <Message type="info" bold={false} text={texts.message} mt={0} mb={20} />
      <EmailField name="approverEmail" label={texts.yourEmail} testID={idOf('work-email')} />
      <PhoneField name="approverPhoneNumber" label={shared.yourPhone} autoComplete="tel" testID={idOf('phone')} />
      <ChoiceField name="isApproved" label={texts.currentlyWork} idOf={(value) => idOf(`work-in-company-${value}`)} />
      {isApproved && <EmploymentDetails texts={texts} />}
      <SupportingFields testID={idOf('additional')}>
        <Heading level={2} as={PrimaryText} dark>
          {texts.upload}
          <P>{texts.optional}</P>
        </Heading>
        <P small>{texts.helpText}</P>
      </SupportingFields>
    </FormPage>
  );
};
