import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { CurrentStep, useWizardForm } from './steps';
import type { Step, StepsProps } from './steps';

type Props<Values> = StepsProps<Values> & {
  pageTitle: string;
  /** Each with its progress in percent. */
  steps: readonly (Step<NoInfer<Values>> & { progress: number })[];
  /** The initial step, counted from 1. */
  initialStep?: number;
  /** Replaces going back in history, for the first step's back button and the close button. */
  onBackPress?: () => unknown;
  onClosePress?: () => unknown;
  withoutCloseButton?: boolean;
  withoutBackButtonOnFirstStep?: boolean;
  noProgressBar?: boolean;
  /** Called on unmount. */
  onFormLeave?: () => unknown;
};

const styles = StyleSheet.create({ page: { flex: 1 } });

/** A multi-step form with one title and a progress bar. */
export const MultiStepForm = <Values,>(props: Props<Values>) => {
  const { pageTitle, steps, initialStep, onBackPress, onClosePress, withoutCloseButton, ...others } = props;
  const { withoutBackButtonOnFirstStep, noProgressBar, onFormLeave, ...form } = others;
  const dispatch = useAppDispatch();
  const [number, setNumber] = useState(initialStep || 1);
  const { isSubmitting } = useWizardForm(form);
  const step = steps[number - 1];
  const notifyLeave = useEffectEvent(() => void onFormLeave?.());
  useEffect(() => () => notifyLeave(), []);

  const goToStep = (next: number) => {
    if (steps[next - 1]) setNumber(next);
  };
  const moves = { next: () => goToStep(number + 1), prev: () => goToStep(number - 1), goToStep };
  const leave = () => dispatch(goBack());
  return (
    <View style={styles.page}>
      <ModalHeader
        title={pageTitle}
        // Never to another step during a submit: it would be submitted again, or end on the wrong step.
        onBackPress={number > 1 && !isSubmitting ? moves.prev : (onBackPress ?? leave)}
        withoutBackButton={number === 1 && withoutBackButtonOnFirstStep}
        onClosePress={onClosePress ?? leave}
        withoutCloseButton={withoutCloseButton}
      />
      {!noProgressBar && <ProgressBar progress={step.progress} label={pageTitle} />}
      <CurrentStep {...form} step={step} index={number} moves={moves} />
    </View>
  );
};
