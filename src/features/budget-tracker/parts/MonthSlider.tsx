import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { constants } from '@/core/theme';
import type { DashboardDate } from '@/state/budgetTracker';
import { MAX_FONT_SCALE, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles } from '@/ui/theme';
import { MONTHS } from '../constants';
import { isSameMonth, monthAndYear } from '../months';
import { texts } from '../texts';

const ENTRY_WIDTH = 60;
const SCROLL_DELAY_MS = 500;

const useStyles = createStyles((theme) => ({
  slider: {
    flexGrow: 0,
    marginHorizontal: -constants.safeArea,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
  },
  entries: { paddingHorizontal: constants.safeArea, paddingVertical: 6 },
  entry: { minHeight: 44, justifyContent: 'center', borderRadius: 8 },
  chosen: { backgroundColor: theme.primaryText },
  chosenText: { color: theme.white },
  month: { textDecorationLine: 'underline' },
}));

type Props = { months: DashboardDate[]; chosen: DashboardDate; onChoose: (month: DashboardDate) => void };

/** The months in a row, with a label where a year begins. */
export const MonthSlider = ({ months, chosen, onChoose }: Props) => {
  const styles = useStyles();
  const slider = useRef<ScrollViewInstance>(null);
  const width = ENTRY_WIDTH * Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE.label);
  const entries = months.flatMap((date, index) =>
    date.month === 0 || (index > 0 && months[index - 1].year !== date.year) ? [date.year, date] : [date],
  );
  const x = width * entries.findIndex((entry) => typeof entry !== 'number' && isSameMonth(entry, chosen));

  useEffect(() => {
    const timer = setTimeout(() => slider.current?.scrollTo({ x, animated: true }), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [x]);

  const text = { small: true, align: 'center', maxFontSizeMultiplier: MAX_FONT_SCALE.label } as const;
  return (
    <ScrollView
      ref={slider}
      horizontal
      role="group"
      aria-label={texts.months}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => slider.current?.scrollTo({ x, animated: false })}
      style={styles.slider}
      contentContainerStyle={styles.entries}
    >
      {entries.map((entry) => {
        if (typeof entry === 'number')
          return (
            <View key={entry} style={[styles.entry, { width }]}>
              <P {...text} bold black>
                {entry}
              </P>
            </View>
          );
        const isChosen = isSameMonth(entry, chosen);
        return (
          <Touchable
            key={monthAndYear(entry)}
            label={monthAndYear(entry)}
            {...{ 'aria-current': isChosen }}
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChoose(entry)}
            style={[styles.entry, { width }, isChosen && styles.chosen]}
          >
            <P {...text} bold={isChosen} style={isChosen ? styles.chosenText : styles.month}>
              {MONTHS[entry.month]}
            </P>
          </Touchable>
        );
      })}
    </ScrollView>
  );
};
