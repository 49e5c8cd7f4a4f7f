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
  /** Each with how far the form has come there, in percent. */
  steps: readonly (Step<NoInfer<Values>> & { progress: number })[];
  /** The number of the step to open on, from 1. */
  initialStep?: number;
  /** In place of a step back in the history: the way back on the first step, and the close link. */
  onBackPress?: () => unknown;
  onClosePress?: () => unknown;
  withoutCloseButton?: boolean;
  withoutBackButtonOnFirstStep?: boolean;
  noProgressBar?: boolean;
  /** The wizard has left the screen. */
  onFormLeave?: () => unknown;
};

const styles = StyleSheet.create({ page: { flex: 1 } });

/** A form in a few steps under one title, with a bar that tells how far it has come. */
export const MultiStepForm = <Values,>(props: Props<Values>) => {
  const { pageTitle, steps, initialStep, onBackPress, onClosePress, withoutCloseButton, ...others } = props;
  const { withoutBackButtonOnFirstStep, noProgressBar, onFormLeave, ...form } = others;
  const dispatch = useAppDispatch();
  const [number, setNumber] = useState(initialStep || 1);
  useWizardForm(form);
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
        onBackPress={number > 1 ? moves.prev : (onBackPress ?? leave)}
        withoutBackButton={number === 1 && withoutBackButtonOnFirstStep}
        onClosePress={onClosePress ?? leave}
        withoutCloseButton={withoutCloseButton}
      />
      {!noProgressBar && <ProgressBar progress={step.progress} label={pageTitle} />}
      <CurrentStep {...form} step={step} index={number} moves={moves} />
    </View>
  );
};
