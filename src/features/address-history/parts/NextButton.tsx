/*
 * Guards the way from the address list to the credit check. The button is disabled while the page
 * or the limits load, and as long as there is no address or the required months are unknown. A
 * press then tests the length of the history: a long enough one starts the check, and a short one
 * opens a warning that the renter can override.
 */
import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { getCCLimits } from '@/state/shared/credit/actions';
import { StepFormButton } from '@/ui/Button';
import { LongShield } from '@/ui/Shield';
import { addressRemoval } from '@/ui/address/texts';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { startCreditCheck } from '../actions';
import { validateAddressHistory } from '../shared/rules';
import { addressSelect as texts } from '../texts';

/** The tap that sends the credit check. `isReady` says that the renter can see the addresses that it will use. */
export const NextButton = ({ isReady }: { isReady: boolean }) => {
  const dispatch = useAppDispatch();
  // Just the loading flag is used here. `startCreditCheck` reads whether the limit is reached from
  // the store.
  const limits = useLoad(getCCLimits);
  const { addresses, UKAddressesMonthRequired: months } = useAppSelector((state) => state.addressHistory);
  const [isWarning, setWarning] = useState(false);
  // Compares with undefined because 0 is a real value, which means that no UK months are required.
  // "Proceed anyway" skips just the three-year test: `startCreditCheck` still checks the UK
  // months.
  const start = () => months !== undefined && dispatch(startCreditCheck(months));
  return (
    <>
      <StepFormButton
        text={CTA.next}
        testID="credit-check-next"
        disabled={!isReady || limits.isLoading || !addresses.length || months === undefined}
        onPress={() => (validateAddressHistory(addresses) ? start() : setWarning(true))}
      />
      {/* It lies where the step before was confirmed. */}
      {isReady && <LongShield />}
      <ConfirmationDialog
        isVisible={isWarning}
        withDivider
        title={texts.moreNeeded}
        titleTestID="more-address-notification"
        text={addressRemoval.deleteText}
        buttons={[
          { text: CTA.goBack, onPress: () => setWarning(false), testID: 'go-back-button' },
          { text: CTA.proceedAnyway, type: 'tertiary', onPress: start, testID: 'proceed-anyway-button' },
        ]}
      />
    </>
  );
};
