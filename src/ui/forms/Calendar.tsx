import { useEffect, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import type { HostInstance } from 'react-native';
import { addMonths, formatDate, getDate, getDateByFormat, today, DATE_FORMAT_DASHED, MMMM_YYYY } from '@/core/dates';
import { isWeb } from '@/platform/os';
import { StyledText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';

/** A calendar day as "YYYY-MM-DD", which sorts correctly as a string. */
type Day = string;

type Props = {
  value?: Day;
  onChange: (day: Day) => void;
  /** The first and the last day that can be chosen. */
  minDate?: Day;
  maxDate?: Day;
};

const WEEK = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

const ROW = 46;

const useStyles = createStyles((theme) => ({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  arrow: { width: 44, height: 44 },
  month: { ...faces.bold, fontSize: 18, lineHeight: 24, color: theme.black },
  week: { flexDirection: 'row' },
  // Tall enough for the longest month, to avoid layout shifts.
  weeks: { minHeight: 6 * ROW },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', height: ROW },
  weekDay: { fontSize: 12, lineHeight: 16, color: theme.textColor },
  day: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 11 },
  chosen: { backgroundColor: theme.primary },
  pressed: { backgroundColor: theme.primaryVeryLight },
  number: { fontSize: 14, lineHeight: 18, color: theme.black },
  today: { ...faces.bold, color: theme.primaryText },
  out: { color: theme.ashLight },
  onFill: { ...faces.bold, color: theme.white },
}));

const toDay = (date: Date): Day => formatDate(date, DATE_FORMAT_DASHED);
const toDate = (day: Day) => getDateByFormat(day, DATE_FORMAT_DASHED) ?? today();

const addDays = (day: Day, count: number) => {
  const date = toDate(day);
  return toDay(getDate(date.getUTCDate() + count, date.getUTCMonth(), date.getUTCFullYear()));
};
const addMonth = (day: Day, count: number) => toDay(addMonths(toDate(day), count));
const monthOf = (day: Day) => day.slice(0, 7);

/** The weeks of a day's month, starting on Monday; cells outside the month are empty. */
const weeksOf = (day: Day) => {
  const first = `${monthOf(day)}-01`;
  const before = (toDate(first).getUTCDay() + 6) % 7;
  const weeks: (Day | undefined)[][] = [];
  for (let monday = addDays(first, -before); monthOf(monday) <= monthOf(day); monday = addDays(monday, 7)) {
    const days = WEEK.map((_, index) => addDays(monday, index));
    weeks.push(days.map((each) => (monthOf(each) === monthOf(day) ? each : undefined)));
  }
  return weeks;
};

/** The day to which a key moves the focus. */
const keys: { [key: string]: ((day: Day) => Day) | undefined } = {
  ArrowLeft: (day) => addDays(day, -1),
  ArrowRight: (day) => addDays(day, 1),
  ArrowUp: (day) => addDays(day, -7),
  ArrowDown: (day) => addDays(day, 7),
  PageUp: (day) => addMonth(day, -1),
  PageDown: (day) => addMonth(day, 1),
  Home: (day) => addDays(day, -((toDate(day).getUTCDay() + 6) % 7)),
  End: (day) => addDays(day, (7 - toDate(day).getUTCDay()) % 7),
};

type KeyEvent = { nativeEvent: { key: string }; preventDefault: () => void };

type DayProps = { day: Day; isChosen: boolean; isActive: boolean; isOut: boolean; onPress: () => void };

const DayButton = ({ day, isChosen, isActive, isOut, onPress, ref }: DayProps & { ref?: Ref<HostInstance> }) => {
  const styles = useStyles();
  const isToday = day === toDay(today());
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={formatDate(day, 'ddd D MMMM YYYY')}
      aria-pressed={isWeb ? isChosen : undefined}
      aria-selected={isWeb ? undefined : isChosen}
      aria-current={isWeb && isToday ? 'date' : undefined}
      // Roving tab index: one tab stop, and the arrow keys move within the month.
      tabIndex={isActive ? 0 : -1}
      disabled={isOut}
      onPress={onPress}
      style={({ pressed }) => [styles.day, pressed && styles.pressed, isChosen && styles.chosen]}
    >
      <StyledText style={[styles.number, isToday && styles.today, isOut && styles.out, isChosen && styles.onFill]}>
        {Number(day.slice(8))}
      </StyledText>
    </Pressable>
  );
};

/** A month view for picking a day, by touch or keyboard. */
export const Calendar = ({ value, onChange, minDate = '', maxDate = '9999-12-31' }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const within = (day: Day) => (day < minDate ? minDate : day > maxDate ? maxDate : day);
  /** The focused day; its month is the one shown. */
  const [active, setActive] = useState(() => within(value || toDay(today())));
  const activeButton = useRef<HostInstance>(null);
  const isMovedByKey = useRef(false);

  useEffect(() => {
    if (isMovedByKey.current) activeButton.current?.focus();
    isMovedByKey.current = false;
  }, [active]);

  const onKeyDown = (event: KeyEvent) => {
    const move = keys[event.nativeEvent.key];
    if (!move) return;
    event.preventDefault();
    isMovedByKey.current = true;
    setActive(within(move(active)));
  };
  const arrow = (label: string, icon: 'keyboard_arrow_left' | 'keyboard_arrow_right', step: 1 | -1) => (
    <TouchableIcon
      label={label}
      icon={icon}
      iconSize={32}
      iconColor={theme.primary}
      hitSlop={0}
      disabled={monthOf(within(addMonth(active, step))) === monthOf(active)}
      onPress={() => setActive(within(addMonth(active, step)))}
      style={styles.arrow}
    />
  );
  const month = formatDate(active, MMMM_YYYY);
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        {arrow('Previous month', 'keyboard_arrow_left', -1)}
        <StyledText aria-live="polite" style={styles.month}>
          {month}
        </StyledText>
        {arrow('Next month', 'keyboard_arrow_right', 1)}
      </View>
      <View aria-hidden style={styles.week}>
        {WEEK.map((name) => (
          <View key={name} style={styles.cell}>
            <StyledText style={styles.weekDay}>{name}</StyledText>
          </View>
        ))}
      </View>
      <View role="group" aria-label={month} onKeyDown={onKeyDown} style={styles.weeks}>
        {weeksOf(active).map((days, week) => (
          <View key={week} style={styles.week}>
            {days.map((day, index) => (
              <View key={index} style={styles.cell}>
                {day && (
                  <DayButton
                    ref={day === active ? activeButton : undefined}
                    day={day}
                    isChosen={day === value}
                    isActive={day === active}
                    isOut={day !== within(day)}
                    onPress={() => {
                      setActive(day);
                      onChange(day);
                    }}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};
