/*
 * Lets the user look over their details, agree to the terms and run the credit check. `SetupGate`
 * hands the premium status to `OpenCheck`, which holds the state of `useCreditCheck` and decides
 * between the form and a redirect to the hub. `Check` then renders by `phase`: 'checking' swaps
 * the form for `Waiting`, 'choosing' fills the match dialog, 'passed' opens the score dialog, and
 * 'failed' or 'noMatch' show up in `Problem` above the form.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/credit_check/introduction.png';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { EQUIFAX_TC_LINK } from '@/core/links';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { Redirect } from '@/ui/Routes';
import { LongShield } from '@/ui/Shield';
import { LinkText } from '@/ui/Text';
import { Checkbox } from '@/ui/forms/Checkbox';
import { Loadable } from '@/ui/loading/Loadable';
import { Loader } from '@/ui/loading/Loader';
import { Skeleton } from '@/ui/loading/Skeleton';
import { createStyles } from '@/ui/theme';
import { AddressRows, detailsOf, editAddress, PersonRows } from '../setup/CheckDetails';
import { SetupGate, SetupPage } from '../setup/SetupPage';
import { MatchDialog, PassedDialog } from '../setup/checkDialogs';
import { pathOf, stateOf } from '../setup/rules';
import { check as texts } from '../setup/texts';
import { useCreditCheck } from '../setup/useCreditCheck';
import type { Phase } from '../setup/useCreditCheck';

const useStyles = createStyles((theme) => ({
  consent: { gap: 4 },
  notice: { paddingVertical: 10, paddingHorizontal: constants.safeArea, backgroundColor: theme.white },
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 240, height: 180 },
}));

/**
 * Explains why a check ended without a result. A failure brings its own message; a missing match
 * has a fixed text and a link to edit the first address in the store.
 */
const Problem = ({ phase }: { phase: Phase }) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Undefined while there are no addresses, so its `id` is read only when the link is pressed.
  const current = useAppSelector((state) => state.addressHistory.addresses[0]);
  // Stands below the hooks because they must run in the same order on every render. It also
  // narrows `phase` to the two cases handled below, which is what makes `phase.message` available
  // for 'failed'.
  if (phase.name !== 'failed' && phase.name !== 'noMatch') return null;
  return (
    <View style={styles.notice}>
      <Message type="error" text={phase.name === 'failed' ? phase.message : texts.noMatch} mt={0} mb={0}>
        {phase.name === 'noMatch' && (
          <LinkText onPress={() => dispatch(editAddress(current.id))}>{texts.editAddress}</LinkText>
        )}
      </Message>
    </View>
  );
};

/**
 * Has no footer, so there is no button to start a second check while one is running.
 */
const Waiting = () => {
  const styles = useStyles();
  return (
    <SetupPage title={texts.waiting} text={texts.waitingText}>
      <View style={styles.waiting}>
        <Image source={picture} alt="" style={styles.picture} />
        <Loader />
      </View>
    </SetupPage>
  );
};

/**
 * Takes what `useCreditCheck` returns apart from `hasStarted`, which `OpenCheck` has already used
 * up.
 */
const Check = ({ phase, start, choose, cancel }: Omit<ReturnType<typeof useCreditCheck>, 'hasStarted'>) => {
  const styles = useStyles();
  // Joined into one state, so the form and its button wait for both the address history and the
  // guard statuses.
  const page = joinLoads(useLoad(requestAddressHistory), useGuardStatuses());
  const details = detailsOf(useAppSelector((state) => state.auth.user));
  const hasAddress = useAppSelector((state) => state.addressHistory.addresses.length > 0);
  // Kept here and not inside the form, so the consent is still given when the form comes back
  // after `Waiting`.
  const [hasAgreed, setAgreed] = useState(false);
  // A missing detail has an empty value, which is falsy: with a name, birth date and nationality
  // but no phone number, the button stays disabled. One address is enough here; a short history
  // only brings a note in `AddressRows`.
  const isReady = !page.isLoading && !page.error && hasAgreed && hasAddress && details.every(({ value }) => value);
  // The dialogs stand beside the form and not inside it, so they stay mounted whichever of the two
  // pages is shown.
  return (
    <>
      {phase.name === 'checking' ? (
        <Waiting />
      ) : (
        <SetupPage
          title={texts.title}
          text={texts.text}
          notice={<Problem phase={phase} />}
          footer={<Button text={texts.run} disabled={!isReady} onPress={start} />}
        >
          <Loadable {...page} waiting={<Skeleton shape="rows" count={5} />}>
            <PersonRows details={details} />
            <AddressRows />
            <View style={styles.consent}>
              <Checkbox
                noBorder
                checkBoxOnTop
                labelBefore={false}
                label={texts.consent}
                disabled={phase.name === 'matching'}
                input={{ value: hasAgreed, onChange: setAgreed }}
              />
              <LinkText href={EQUIFAX_TC_LINK}>{texts.terms}</LinkText>
              <LongShield />
            </View>
          </Loadable>
        </SetupPage>
      )}
      <MatchDialog matches={phase.name === 'choosing' ? phase.matches : []} onChoose={choose} onCancel={cancel} />
      <PassedDialog isVisible={phase.name === 'passed'} score={phase.name === 'passed' ? phase.score : undefined} />
    </>
  );
};

const OpenCheck = ({ status }: { status: PremiumStatus }) => {
  // Called here, above `Check`, because `hasStarted` has to be known before choosing between the
  // check and the redirect.
  const { hasStarted, ...check } = useCreditCheck();
  // A check that was started here stays to show its score. One from an earlier visit may pass meanwhile.
  const isOpen = hasStarted || pathOf('creditCheck', stateOf('creditCheck', status));
  return isOpen ? <Check {...check} /> : <Redirect to={PREMIUM_SETUP_PATH} />;
};

export default function ConfirmAndCheck() {
  return <SetupGate>{(status) => <OpenCheck status={status} />}</SetupGate>;
}
