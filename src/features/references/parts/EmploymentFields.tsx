import type { ReactNode } from 'react';
import { YEARS_OFFERED } from '@/core/dateOptions';
import { currentYear } from '@/core/dates';
import { Field, normaliseTypography, trim } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppSelector } from '@/core/store';
import { contractLength } from '@/core/texts/options';
import { placeholders } from '@/core/texts/placeholders';
import { isInteger, isRequired } from '@/core/validation/fieldValidators';
import { AmountField } from '@/ui/forms/AmountField';
import { Input } from '@/ui/forms/Input';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { Select } from '@/ui/forms/Select';
import type { Values } from '../forms';
import { latestStart } from '../startDate';
import { employment as texts } from '../texts';

const required = [isRequired];
const wholeAmount = [isRequired, isInteger];
const frequencies = getRadioOptions(texts.frequencies);
const contractLengths = getRadioOptions(contractLength);

const Basis = ({ placeholder, testID }: { placeholder: string; testID?: string }) => (
  <Field
    name="employmentType"
    control={Select}
    label={texts.basis}
    items={texts.bases}
    placeholder={{ label: placeholder, value: null }}
    isRequired
    checks={required}
    testID={testID}
  />
);

export const BasisRadios = () => (
  <Field name="employmentType" control={RadioGroup} label={texts.basis} options={texts.bases} checks={required} />
);

/** The basis, and the length of a contract. */
export const BasisWithLength = ({ form }: { form: FormName<Values> }) => {
  const isContract = useAppSelector((state) => selectFieldValue(state, form, 'employmentType') === 'CONTRACT');
  return (
    <>
      <Basis placeholder={placeholders.select.employmentBasis} />
      {isContract && (
        <Field
          name="contractLength"
          control={Select}
          label={texts.contractLength}
          items={contractLengths}
          placeholder={{ label: placeholders.select.choseContractLength, value: null }}
          isRequired
          checks={required}
          testID="add_contract_length"
        />
      )}
    </>
  );
};

export const BasisSelect = () => <Basis placeholder={texts.basis} testID="employer-reference-employmentType" />;

type Props = {
  /** The control for the employment basis. */
  basis: ReactNode;
  /** Marks the fields as required, and leaves the job title and the salary to the form's `validate`. */
  isMarked?: boolean;
};

export const EmploymentFields = ({ basis, isMarked }: Props) => {
  const text = {
    control: Input,
    isRequired: isMarked,
    normalise: normaliseTypography,
    formatOnBlur: trim,
    placeholder: isMarked ? placeholders.input.typeHere : undefined,
  };
  return (
    <>
      <Field
        {...text}
        name="companyName"
        label={texts.companyName}
        checks={required}
        testID="employer-reference-company-name-field"
      />
      <Field
        {...text}
        name="jobTitle"
        label={texts.jobTitle}
        checks={isMarked ? undefined : required}
        testID="employer-reference-job-title-field"
      />
      {basis}
      <AmountField
        name="annualSalary"
        label={texts.annualSalary}
        prefix="£"
        isRequired={isMarked}
        checks={isMarked ? undefined : wholeAmount}
        testID="employer-reference-salary-field"
      />
      <Field
        name="paymentFrequency"
        control={Select}
        label={texts.paymentFrequency}
        items={frequencies}
        placeholder={{ label: placeholders.select.paymentFrequency, value: null }}
        isRequired={isMarked}
        checks={required}
        testID="employer-reference-payment-frequency-field"
      />
      <StartMonth />
    </>
  );
};

const StartMonth = () => {
  const yearsAhead = latestStart().getUTCFullYear() - currentYear();
  return (
    <MonthYearPicker
      title={texts.startWork}
      monthName="startDate.month"
      yearName="startDate.year"
      withFuture
      countFutureYears={yearsAhead}
      pastYearsAmount={YEARS_OFFERED - yearsAhead}
      monthPlaceholder={placeholders.select.month}
      yearPlaceholder={placeholders.select.year}
      monthTestID="employer-reference-month"
      yearTestID="employer-reference-year"
    />
  );
};
