/*
 * Lets the renter enter a date by typing or from a calendar, one shown in place of the other. The
 * text belongs to the parent, and both ways report through onChange in the same slashed format, so
 * the parent need not know which was used. Typed input first passes through maskTypedDate, which
 * compares it with the current text to tell typing from deleting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT, DATE_FORMAT_DASHED, formatDate, formatDateSlashToDash, today } from '@/core/dates';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Calendar } from '@/ui/forms/Calendar';
import { Input } from '@/ui/forms/Input';
import { useTheme } from '@/ui/theme';
import { dialogText as texts } from '../texts';
import { FULL_LENGTH, maskTypedDate, validateTypedDate } from '../typedDate';

type Props = {
  /** "DD/MM/YYYY", as far as it is typed. */
  text: string;
  onChange: (text: string) => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
  icon: { width: 44, height: 44 },
});

/** A day from today on, typed or picked from a calendar. */
export const TypedDateField = ({ text, onChange }: Props) => {
  const theme = useTheme();
  const [hasCalendar, setCalendar] = useState(false);
  // An unfinished text such as "12/05/20" is an error with an empty message: the input shows no
  // error yet, and the calendar opens without a value.
  const { isError, errorMessage } = validateTypedDate(text, today());

  if (hasCalendar) {
    return (
      <Calendar
        value={isError ? undefined : formatDateSlashToDash(text)}
        minDate={formatDate(today(), DATE_FORMAT_DASHED)}
        onChange={(day) => {
          // The picked day goes back to the slashed format, which the mask and the validation
          // expect.
          onChange(formatDate(day, DATE_FORMAT));
          setCalendar(false);
        }}
      />
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <Input
          input={{ value: text, onChange }}
          formatText={(typed) => maskTypedDate(typed, text)}
          label={texts.moveInDate}
          placeholder={texts.ddMmYyyy}
          keyboardType="number-pad"
          maxLength={FULL_LENGTH}
          error={errorMessage || undefined}
        />
      </View>
      <TouchableIcon
        label={texts.openCalendar}
        icon="calendar_budget"
        iconSize={26}
        iconColor={theme.primary}
        hitSlop={0}
        onPress={() => setCalendar(true)}
        style={styles.icon}
      />
    </View>
  );
};
