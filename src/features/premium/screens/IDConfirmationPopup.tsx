/*
 * Tells the user how their identity verification stands after they return from it. The state is
 * derived from the premium status with `stateOf` and picks a panel of text and picture. The
 * continue button leads back to the hub whatever the outcome.
 */
import { StyleSheet, View } from 'react-native';
import unknown from '@/assets/pictures/identity-verification/icon-default.png';
import error from '@/assets/pictures/identity-verification/icon-error.png';
import pending from '@/assets/pictures/identity-verification/icon-pending.png';
import success from '@/assets/pictures/identity-verification/icon-success.png';
import { CTA } from '@/core/texts/CTA';
import { StatusPanel } from '@/features/identity/shared/StatusPanel';
import type { PanelContent } from '@/features/identity/shared/StatusPanel';
import { Button } from '@/ui/Button';
import { SetupGate, SetupPage, useBackToHub } from '../setup/SetupPage';
import { stateOf } from '../setup/rules';
import type { StepState } from '../setup/rules';
import { confirmation as texts } from '../setup/texts';

/**
 * Partial on purpose: a state without an entry falls back to `unfinished`. 'failed' and 'blocked'
 * share a picture and differ in their text.
 */
const panels: Partial<Record<StepState, PanelContent>> = {
  done: { ...texts.confirmed, picture: success },
  pending: { ...texts.pending, picture: pending },
  failed: { ...texts.failed, picture: error },
  blocked: { ...texts.blocked, picture: error },
};
const unfinished = { ...texts.unfinished, picture: unknown };

const styles = StyleSheet.create({ middle: { flexGrow: 1, justifyContent: 'center' } });

/** Where the identity vendor's page returns to. Coming back isn't passing: the status decides. */
export default function IDConfirmationPopup() {
  // Built outside the function given to `SetupGate`, because `useBackToHub` is a hook and has to
  // run in this component's own render.
  const button = <Button text={CTA.continue} onPress={useBackToHub()} />;
  return (
    <SetupGate>
      {(status) => (
        <SetupPage title={texts.title} footer={button}>
          <View style={styles.middle}>
            <StatusPanel {...(panels[stateOf('idVerification', status)] ?? unfinished)} />
          </View>
        </SetupPage>
      )}
    </SetupGate>
  );
}
