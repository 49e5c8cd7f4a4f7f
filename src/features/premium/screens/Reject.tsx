/*
 * Tells the user why the credit check was refused and what they can do about it. `errorReasonOf`
 * turns the status into a reason, which selects both the headline and the advice. From here the
 * user can return to their details, open the FAQ or ask for help.
 */
import { Image, StyleSheet } from 'react-native';
import picture from '@/assets/pictures/dovrel-prem/refused.png';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import { errorReasonOf, errorReasonTexts } from '@/state/shared/premium/selectors';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { openFaq } from '../faq';
import { Row, RowCard } from '../parts/rows';
import { ToneIcon } from '../parts/tones';
import { SetupGate, SetupPage } from '../setup/SetupPage';
import { CHECK_PATH } from '../setup/rules';
import { hub, reject as texts } from '../setup/texts';

const styles = StyleSheet.create({ picture: { width: 240, height: 180, alignSelf: 'center' } });

const Refusal = ({ status }: { status: PremiumStatus }) => {
  const dispatch = useAppDispatch();
  // Used as a key into both `errorReasonTexts` and `texts.advice`, so a new reason needs an entry
  // in each. Without the first one, the `replace` on the title would throw.
  const reason = errorReasonOf(status);
  // The button replaces this screen with the check, so going back from there does not lead to the
  // refusal again.
  return (
    <SetupPage
      title={texts.title}
      footer={<Button text={texts.checkDetails} onPress={() => dispatch(replace(CHECK_PATH))} />}
    >
      <Image source={picture} alt="" style={styles.picture} />
      <RowCard>
        <Row
          // The line break is for the dial.
          title={errorReasonTexts[reason].replace('\n', '')}
          text={texts.advice[reason]}
          start={<ToneIcon tone="warning" />}
        />
      </RowCard>
      <RowCard>
        <Row
          title={texts.faq}
          start={<ToneIcon icon="help" />}
          onPress={() => dispatch(openFaq('FAQ_CREDIT_REPORT'))}
        />
        <Row title={hub.getHelp} start={<ToneIcon icon="chat-fill" />} href="/help" />
      </RowCard>
    </SetupPage>
  );
};

export default function Reject() {
  // Only 'COMPLETE' leads away to the hub, so an old link cannot show a refusal after the check
  // has passed. Any other status shows the refusal.
  return (
    <SetupGate>
      {(status) =>
        status.creditCheck === 'COMPLETE' ? <Redirect to={PREMIUM_SETUP_PATH} /> : <Refusal status={status} />
      }
    </SetupGate>
  );
}
