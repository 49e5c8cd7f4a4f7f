import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { StepHeader } from '@/ui/headers/StepHeader';
import { createStyles } from '@/ui/theme';
import { StepMotion } from './StepMotion';
import { CurrentStep, useWizardForm } from './steps';
import type { Step, StepsProps } from './steps';

type HeadedStep<Values> = Step<Values> & {
  /** Shown beside the back arrow. */
  backText?: string;
  withHelp?: boolean;
  /** Logged when going back, and when the step is completed. */
  backFirebaseEvent?: string;
  nextFirebaseEvent?: string;
};

type Props<Values> = StepsProps<Values> & {
  steps: readonly HeadedStep<NoInfer<Values>>[];
  /** Handles the back arrow on the first step. */
  onClose: () => unknown;
  /** Shows a close button. */
  onCloseBtnPress?: () => unknown;
  closeFirebaseEvent?: string;
  /** Called with the current step's index, from 0. */
  getCurrentStep?: (index: number) => void;
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.cream },
  steps: { flex: 1, overflow: 'hidden' },
}));

const log = (event?: string) => {
  if (event) void Analytics.logEvent(event);
};

/**
 * A multi-step form with sliding steps and a back button: `<StepForm form={rent} onClose={leave} steps={[{ content:
 * <Choose />, onSubmit: find }, { content: <Confirm />, onSubmit: save, onSuccess: leave }]} />`
 */
export const StepForm = <Values,>(props: Props<Values>) => {
  const { steps, onClose, onCloseBtnPress, closeFirebaseEvent, getCurrentStep, ...form } = props;
  const styles = useStyles();
  const [{ index, from }, setPlace] = useState<{ index: number; from?: 'left' | 'right' }>({ index: 0 });
  const { isSubmitting } = useWizardForm(form);
  const step = steps[index];
  const notifyStep = useEffectEvent(() => {
    getCurrentStep?.(index);
  });
  useEffect(() => notifyStep(), [index]);

  const goToStep = (next: number) => {
    if (next !== index && steps[next]) setPlace({ index: next, from: next > index ? 'right' : 'left' });
  };
  const next = () => {
    log(step.nextFirebaseEvent);
    goToStep(index + 1);
  };
  const moves = { next, prev: () => goToStep(index - 1), goToStep };
  const back = () => {
    log(step.backFirebaseEvent);
    // Never to another step during a submit: it would be submitted again, or end on the wrong step.
    return index === 0 || isSubmitting ? onClose() : moves.prev();
  };
  const close = () => {
    log(closeFirebaseEvent);
    return onCloseBtnPress?.();
  };
  return (
    <View style={styles.page}>
      <StepHeader
        onLeftBtnPress={back}
        leftBtnText={step.backText}
        withHelp={step.withHelp}
        onCloseBtnPress={onCloseBtnPress && close}
      />
      <View style={styles.steps}>
        <StepMotion key={index} from={from}>
          <CurrentStep {...form} step={step} index={index} moves={moves} />
        </StepMotion>
      </View>
    </View>
  );
};
