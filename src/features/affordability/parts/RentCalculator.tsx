/*
 * Lets the renter try out a rent and shows what it costs in a year and how that differs. A drag
 * changes a local value that takes precedence over the stored rent, so the figures follow at once.
 * Releasing the slider queues a save, and when that ends the local value is dropped and the stored
 * one shows again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAutosave } from '@/core/api/autosave';
import { reportUnexpected } from '@/core/api/failures';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { useAppSelector } from '@/core/store';
import { InfoIcon } from '@/ui/InfoIcon';
import { Caption, P, Subtitle, TextDivider } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { createStyles } from '@/ui/theme';
import { updateRAValue } from '../actions';
import { figuresOf, getFormattedValue } from '../rules';
import { calculator as texts } from '../texts';
import { AffordabilitySlider } from './AffordabilitySlider';

const useStyles = createStyles((theme) => ({
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  first: { flexShrink: 1 },
  second: { alignItems: 'flex-end' },
  amount: { color: theme.black, fontVariant: ['tabular-nums'] },
  below: { color: theme.successText },
  above: { color: theme.redLight },
}));

/** The rent slider and what it comes to in a year. Each release saves the rent. */
export const RentCalculator = () => {
  const styles = useStyles();
  const { trackerInfo, billInfo, isBillInitiated } = useAppSelector((state) => state.rentAffordability);
  // Only what isn't stored yet.
  const [moved, setMoved] = useState<number>();
  // The nullish operator matters: a rent dragged down to 0 is kept instead of falling back to the
  // stored one.
  const rent = moved ?? trackerInfo.trackerRentAmount;
  // One save at a time, or a slow one could be stored after a later one.
  const saves = useAutosave('rent', 0);
  const [isExplained, setExplained] = useState(false);

  const income = trackerInfo.incomeMonthly;
  // Undefined hides the real spend marker in the slider, whereas 0 shows it. A negative total is
  // raised to 0 so that it can't add to the room for rent.
  const bills = isBillInitiated ? Math.max(billInfo.total, 0) : undefined;
  const { annualCost, difference } = figuresOf(rent, income, bills ?? 0);

  // Must compare with the rent before it is replaced, to tell left from right; an equal value logs
  // neither.
  const slide = (value: number) => {
    if (value < rent) logs.affordabilityLeftSlide();
    if (value > rent) logs.affordabilityRightSlide();
    setMoved(value);
  };
  const save = (value: number) =>
    saves.later('rent', async (dispatch) => {
      // The rent is saved as trackerPc, worked out from the released value and the income, with 0
      // for the bills. A failure is reported and swallowed here, so the next line still runs and
      // the slider goes back to the stored rent.
      await dispatch(updateRAValue({ trackerPc: figuresOf(value, income, 0).trackerPc })).catch(reportUnexpected);
      // Cleared just if the renter hasn't moved on. When 900 is being saved and the thumb is
      // already at 950, the 950 stays until its own save ends. The updater is needed to see that
      // newest value, as the closure holds an older one.
      setMoved((newest) => (newest === value ? undefined : newest));
    });
  const hide = () => setExplained(false);

  // A difference gets a colour from half a pound up or down: -0.5 is shown as below and 0.5 as
  // above, while 0.4 stays black.
  return (
    <View>
      <AffordabilitySlider rent={rent} income={income} bills={bills} onChange={slide} onRelease={save} />
      <TextDivider mt={15} mb={15} />
      <View style={styles.figures}>
        <View style={styles.first}>
          <InfoIcon label={texts.calculation} onPress={() => setExplained(true)}>
            <P small>{texts.annualCost}</P>
          </InfoIcon>
          <Subtitle bold style={styles.amount}>
            {getFormattedValue(annualCost)}
          </Subtitle>
          <Caption>{texts.aYear}</Caption>
        </View>
        <View accessible style={styles.second}>
          <P small>{texts.difference}</P>
          <Subtitle bold style={[styles.amount, difference <= -0.5 && styles.below, difference >= 0.5 && styles.above]}>
            {getFormattedValue(difference)}
          </Subtitle>
          <Caption>{texts.aYear}</Caption>
        </View>
      </View>
      <ConfirmationDialog
        isVisible={isExplained}
        title={texts.calculation}
        text={texts.calculationText}
        onBackdropPress={hide}
        onRequestClose={hide}
      />
    </View>
  );
};
