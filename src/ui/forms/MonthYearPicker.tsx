import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getMonths, getYears } from '@/core/dateOptions';
import { currentYear } from '@/core/dates';
import { isRequired as isFilled } from '@/core/validation/fieldValidators';
import { Field } from '@/core/forms/Form';
import { monthYearPicker as texts, months } from '@/core/texts/months';
import { Caption, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Select } from './Select';

type Props = {
  /** The form's fields: "startDate.month" and "startDate.year". */
  monthName: string;
  yearName: string;
  title?: string;
  /** Follows the title. */
  customTitle?: ReactNode;
  isRequired?: boolean;
  /** How many years are offered up to this one. */
  pastYearsAmount?: number;
  /** Offers years after this one too. */
  withFuture?: boolean;
  countFutureYears?: number;
  /** Replace "Choose Month" and "Choose Year". */
  monthPlaceholder?: string;
  yearPlaceholder?: string;
  monthTestID?: string;
  yearTestID?: string;
  /** An error about the combination of the two. */
  error?: string;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles((theme) => ({
  title: { marginBottom: 8, color: theme.black, opacity: 0.75 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  // Wide enough for the placeholders; they stack where both don't fit.
  month: { flexGrow: 1, flexBasis: 138 },
  year: { flexGrow: 1, flexBasis: 124 },
  error: { color: theme.errorText },
}));

const monthItems = getMonths(months.long);
const required = [isFilled];

/** Month and year selects, as two fields of the enclosing form. */
export const MonthYearPicker = (props: Props) => {
  const { monthName, yearName, title, customTitle, isRequired = true, pastYearsAmount = 11, withFuture } = props;
  const { countFutureYears = 2, monthTestID, yearTestID, error, mt = 10, mb = 20 } = props;
  const { monthPlaceholder = texts.monthPlaceholder, yearPlaceholder = texts.yearPlaceholder } = props;
  const styles = useStyles();
  const future = withFuture ? countFutureYears : 0;
  const shared = { control: Select, isRequired, checks: isRequired ? required : undefined };
  return (
    <View role="group" aria-label={title} style={{ marginTop: mt, marginBottom: mb }}>
      {title ? <PrimaryText style={styles.title}>{title}</PrimaryText> : null}
      {customTitle}
      <View style={styles.pair}>
        <View style={styles.month}>
          <Field
            {...shared}
            name={monthName}
            label={texts.monthLabel}
            items={monthItems}
            placeholder={{ label: monthPlaceholder, value: null }}
            testID={monthTestID}
          />
        </View>
        <View style={styles.year}>
          <Field
            {...shared}
            name={yearName}
            label={texts.yearLabel}
            items={getYears(pastYearsAmount + future, currentYear() + future)}
            placeholder={{ label: yearPlaceholder, value: null }}
            testID={yearTestID}
          />
        </View>
      </View>
      {error ? (
        <Caption role="alert" style={styles.error}>
          {error}
        </Caption>
      ) : null}
    </View>
  );
};
