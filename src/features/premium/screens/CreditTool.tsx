/*
 * Shows how far the user is with the set-up and lets them open its steps. Both the progress card
 * and the rows are worked out from the one `status` that `SetupGate` passes down, using `stateOf`
 * for each entry of `STEPS`, so the bar and the rows cannot disagree. Once the profile is
 * complete, a button leads on to the destination chosen from a flag in the store.
 */
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/dovrel-prem/setup.png';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import { isProfileComplete } from '@/state/shared/premium/selectors';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { Button } from '@/ui/Button';
import { BicycletteBold, P } from '@/ui/Text';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { DarkCard } from '../parts/DarkCard';
import { RowCard } from '../parts/rows';
import { SetupGate, SetupPage } from '../setup/SetupPage';
import { StepRow } from '../setup/StepRow';
import { destinationOf, stateOf, STEPS } from '../setup/rules';
import { hub as texts } from '../setup/texts';

const useStyles = createStyles((theme) => ({
  picture: { width: 224, height: 120, alignSelf: 'center' },
  textBlock: { gap: 6 },
  title: { fontSize: 22, lineHeight: 28, textAlign: 'center', color: theme.white },
  text: { color: theme.white075 },
}));

/**
 * The wording follows `isProfileComplete`, while the bar follows the number of finished steps.
 */
const Progress = ({ status }: { status: PremiumStatus }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { isLow } = useWindowFit();
  const isComplete = isProfileComplete(status);
  // Only the state 'done' counts, so a pending step does not move the bar. With one of four steps
  // done, the bar would stand at (1 / 4) * 100 = 25.
  const done = STEPS.filter((step) => stateOf(step, status) === 'done').length;
  // When `isLow` is set, the picture is left out and the text and bar remain.
  return (
    <DarkCard>
      {!isLow && <Image source={picture} alt="" style={styles.picture} />}
      <View style={styles.textBlock}>
        <BicycletteBold style={styles.title}>{isComplete ? texts.ready : texts.pitch}</BicycletteBold>
        <P small align="center" style={styles.text}>
          {isComplete ? texts.readyText : texts.pitchText}
        </P>
      </View>
      <ProgressBar
        isRounded
        isGrowing
        height={6}
        progress={(done / STEPS.length) * 100}
        label={texts.title}
        valueText={texts.progress(done)}
        color={theme.success}
        trackColor={theme.white015}
      />
    </DarkCard>
  );
};

const Hub = ({ status }: { status: PremiumStatus }) => {
  const dispatch = useAppDispatch();
  // Worked out from `commingFromCardDG`, and used for both the button's text and its target, so
  // the two always fit together.
  const destination = useAppSelector((state) => destinationOf(state.dovrelPremium.commingFromCardDG));
  // Is `false` until the profile is complete, which leaves the page without a button. Leaving uses
  // `replace` and not `push`, so the finished hub does not stay behind in the history.
  const button = isProfileComplete(status) && (
    <Button
      text={destination === FINANCE_SCORE_PATH ? texts.seeFinanceScore : texts.seeInsights}
      onPress={() => dispatch(replace(destination))}
    />
  );
  return (
    <SetupPage title={texts.title} footer={button}>
      <Progress status={status} />
      <RowCard>
        {STEPS.map((step) => (
          <StepRow key={step} step={step} state={stateOf(step, status)} />
        ))}
      </RowCard>
    </SetupPage>
  );
};

/** The hub of the credit profile's set-up. */
export default function CreditTool() {
  return <SetupGate>{(status) => <Hub status={status} />}</SetupGate>;
}
