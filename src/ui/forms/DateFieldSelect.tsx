import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getYears, YEARS_OFFERED } from '@/core/dateOptions';
import { getDate } from '@/core/dates';
import { Field } from '@/core/forms/Form';
import type { ControlInput } from '@/core/forms/Form';
import { clearFormError, selectFieldError, selectFieldValue } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { firstErrorMessage, getIn } from '@/core/forms/values';
import type { FormValues } from '@/core/forms/values';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { dateSelects as texts } from '@/core/texts/months';
import { DateSelects } from './DateSelects';
import { useFocusTarget } from './useFocusTarget';

/** The field's value. Months count from 1. */
export type DateFieldValue = { day?: string | null; month?: string | null; year?: string | null };

type Props = {
  formName: FormName;
  title: string;
  fieldName?: string;
  isRequired?: boolean;
  /** The latest year offered; this year by default. */
  maxYear?: number;
  /** The key of a submission error about the whole date. It shows until the date is edited. */
  errorKey?: string;
  dayTestId?: string;
  monthTestId?: string;
  yearTestId?: string;
};

const checkLastDay = ({ day, month, year }: DateFieldValue = {}) => {
  // Day 0 of the next month is the last day of this one.
  const lastDay = month && year ? getDate(0, month, year).getUTCDate() : 31;
  return Number(day) > lastDay && `${errors.errorMaxDay} ${lastDay}`;
};

/** Lets a failed submit scroll to the date if none of its parts is wrong by itself. */
const WholeDate = ({ input, children }: { input: ControlInput<unknown>; children: ReactNode }) => (
  <View ref={useFocusTarget(input.fieldId)}>{children}</View>
);

/** One `{ day, month, year }` field of a form, which refuses a day that the month doesn't have. */
export const DateFieldSelect = (props: Props) => {
  const { formName, title, fieldName = 'startDate', isRequired, maxYear, errorKey } = props;
  const form = formName as FormName<Record<string, string | undefined>>;
  const dispatch = useAppDispatch();
  const date = useAppSelector((state) => selectFieldValue(state, form, fieldName));
  const isInError = useAppSelector((state) => Boolean(firstErrorMessage(selectFieldError(state, form, fieldName))));
  const error = useAppSelector((state) => errorKey && selectFieldError(state, form, errorKey));

  useEffect(() => {
    if (errorKey) dispatch(clearFormError(form, errorKey));
  }, [dispatch, form, errorKey, date]);

  const selects = (
    <DateSelects
      names={{ day: `${fieldName}.day`, month: `${fieldName}.month`, year: `${fieldName}.year` }}
      testIDs={{ day: props.dayTestId, month: props.monthTestId, year: props.yearTestId }}
      placeholders={texts.prompts}
      years={getYears(YEARS_OFFERED, maxYear)}
      title={title}
      isTitleInError={isInError}
      isRequired={isRequired}
      requiredMessage={errors.required}
      checkDay={(_: unknown, values: FormValues) => checkLastDay(getIn(values, fieldName) as DateFieldValue)}
      error={typeof error === 'string' ? error : undefined}
    />
  );
  if (!errorKey) return selects;
  return (
    <Field name={errorKey} control={WholeDate}>
      {selects}
    </Field>
  );
};
