/*
 * Provides the pieces that the income source forms are built from: checks, base props for text
 * inputs, a name field, a month field and a notice about a future start. textField is spread first
 * into SourceField, so the props after it win. MonthField ties a date to two form values, month
 * and year, and FutureStartNotice reads the startDate pair back from sourceForm.
 */
import { checkIsFutureDateByYearAndMonth } from '@/core/dates';
import { normaliseTypography, trim } from '@/core/forms/Form';
import { selectFieldValue } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { placeholders } from '@/core/texts/placeholders';
import { isRequired, isValidIncomeName } from '@/core/validation/fieldValidators';
import { isWeb } from '@/platform/os';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { Input } from '@/ui/forms/Input';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { SourceField, sourceForm } from '../sourceForm';
import { addIncome } from '../texts';

/* The fields that several sources share. */

export const required = [isRequired];

export const textField = {
  control: Input,
  isRequired: true,
  placeholder: placeholders.input.typeHere,
  formatOnBlur: trim,
};

/**
 * Kept outside the component, so each render passes the same array.
 */
const nameChecks = [isRequired, isValidIncomeName];

type NameProps = { label: string; testID?: string; isOrganization?: boolean };

export const NameField = ({ isOrganization, ...props }: NameProps) => (
  <SourceField
    {...textField}
    {...props}
    name="name"
    checks={nameChecks}
    normalise={normaliseTypography}
    autoComplete={isOrganization && isWeb ? 'organization' : 'off'}
  />
);

type MonthProps = {
  name: 'startDate' | 'loanStartDate' | 'courseStart' | 'courseEnd';
  title: string;
  /** "-month" and "-year" are appended. */
  testID: string;
  /** How many years are offered before and after this one. */
  yearsBack?: number;
  yearsAhead?: number;
  isRequired?: boolean;
};

/**
 * The current year is added to yearsBack: 10 becomes 11, and the default of 71 becomes 72. A name
 * such as 'startDate' turns into the form names "startDate.month" and "startDate.year".
 */
export const MonthField = ({ name, testID, yearsBack = 71, yearsAhead = 0, ...props }: MonthProps) => (
  <MonthYearPicker
    {...props}
    monthName={`${name}.month`}
    yearName={`${name}.year`}
    monthTestID={`${testID}-month`}
    yearTestID={`${testID}-year`}
    pastYearsAmount={yearsBack + 1}
    withFuture
    countFutureYears={yearsAhead}
    mt={12}
    mb={0}
  />
);

export const FutureStartNotice = () => {
  // Before either part is chosen startDate may be unset, so the check is given an empty object.
  const isFuture = useAppSelector((state) =>
    checkIsFutureDateByYearAndMonth(selectFieldValue(state, sourceForm, 'startDate') ?? {}),
  );
  return isFuture ? <ExplanationBlock text={addIncome.startDateFuture} mt={0} mb={12} /> : null;
};
