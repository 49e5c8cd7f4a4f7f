/*
 * Ends the rental profile section with fixed texts. On mount it requests the passport statuses but
 * doesn't wait for them: the shared screen gets neither a loading flag nor an error from here.
 */
import { useEffect } from 'react';
import picture from '@/assets/pictures/success-screens/rental-preferences/preferences-complete.png';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { rentalPreferences } from '../texts';

/** The rental profile is filled in. */
export default function RentalPreferencesSuccessScreen() {
  const dispatch = useAppDispatch();
  // "void" drops what dispatch returns, because an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void dispatch(requestGetPassportStatuses()), [dispatch]);
  return (
    <SuccessImageScreen
      {...rentalPreferences}
      background={<Background source={picture} />}
      section="rental_profile"
      currentStep="rental-preferences"
      buttonProps={{ text: CTA.continue }}
    />
  );
}
