import { View } from 'react-native';
import { getDays, getMonths, getYears } from '@/core/dateOptions';
import type { Option } from '@/core/dateOptions';
import { Field } from '@/core/forms/Form';
import type { ValidationResult } from '@/core/forms/state';
import type { FormValues } from '@/core/forms/values';
import { dateSelects as texts, months as monthNames } from '@/core/texts/months';
import { Error } from '@/ui/Error';
import { PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { Select } from './Select';

type Part = 'day' | 'month' | 'year';
type PerPart = Record<Part, string>;

export type DateSelectsProps = {
  /** The form's fields; "date", "month" and "year" by default. */
  names?: PerPart;
  testIDs?: Partial<PerPart>;
  /** "Date", "Month" and "Year" by default. */
  placeholders?: PerPart;
  /** The full names by default. */
  months?: readonly Option[];
  /** The last 120 by default. */
  years?: readonly Option[];
  title?: string;
  isTitleInError?: boolean;
  isRequired?: boolean;
  /** Shown under an empty select. */
  requiredMessage?: string;
  /** An extra check for the day. */
  checkDay?: (day: unknown, values: FormValues) => ValidationResult;
  disabled?: boolean;
  /** An error about the date as a whole. */
  error?: string;
  errorTestID?: string;
};

const parts = ['day', 'month', 'year'] as const;
const defaultNames = { day: 'date', month: 'month', year: 'year' };
const days = getDays();
const longMonths = getMonths(monthNames.long);

/** "September" needs the most room. Together they fit a 320-wide screen, and wrap at larger text sizes. */
const minWidths = { day: 76, month: 102, year: 76 };

const useStyles = createStyles((theme) => ({
  titleInError: { color: theme.errorText },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
}));

/** Day, month and year selects, as three fields of the enclosing form. */
export const DateSelects = (props: DateSelectsProps) => {
  const { names = defaultNames, testIDs, placeholders = texts.placeholders, months = longMonths, years } = props;
  const { title, isTitleInError, isRequired = true, requiredMessage = 'required', checkDay, disabled } = props;
  const { error, errorTestID } = props;
  const styles = useStyles();
  const column = useTextColumn();
  const items = { day: days, month: months, year: years ?? getYears() };
  const required = [(value: unknown) => isRequired && !value && requiredMessage];
  const dayChecks = checkDay ? [checkDay, ...required] : required;
  return (
    <View role="group" aria-label={title}>
      {title ? (
        <PrimaryText black style={isTitleInError && styles.titleInError}>
          {title}
        </PrimaryText>
      ) : null}
      <View style={styles.row}>
        {parts.map((part) => (
          <View key={part} style={column(minWidths[part])}>
            <Field
              name={names[part]}
              control={Select}
              label={texts.labels[part]}
              items={items[part]}
              placeholder={{ label: placeholders[part] }}
              checks={part === 'day' ? dayChecks : required}
              // A select reports no blur, so its error would otherwise wait for a submit.
              isTouchedOnEdit
              isRequired={isRequired}
              labelDisabled
              disabled={disabled}
              visualizeDisabled
              testID={testIDs?.[part]}
            />
          </View>
        ))}
      </View>
      {error ? <Error text={error} testID={errorTestID} mt={-16} mb={20} /> : null}
    </View>
  );
};
