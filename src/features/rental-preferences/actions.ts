import { reportUnexpected } from '@/core/api/failures';
import { load } from '@/core/api/requests';
import { changeField } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { FacebookAnalytics } from '@/core/services/socialAds';
import type { AsyncAction } from '@/core/store';
import { renterPreferences } from '@/state/rentalPreferences';
import type { RenterMovingDetails } from '@/state/rentalPreferences';
import { saveWhyJoined } from '@/state/shared/home/actions';
import { getRenterMovingDetails, postRenterMovingDetails } from '@/state/shared/moving/api';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { getRentalPreferences, setRentalPreferences } from './api';
import {
  formatMoveInData,
  isLooking,
  mapFireBaseEventsNamesOfMoveInData,
  rentalPreferencesForm,
  updatePreferenceDataFormatter,
} from './form';
import type { Answers } from './form';

const getBoth = async () => {
  const [moving, preferences] = await Promise.all([getRenterMovingDetails(), getRentalPreferences()]);
  return { ...preferences, ...moving };
};

/** Loads the preferences and the move details. The page shows any error. */
export const loadRentalPreferences = () => load({ ...renterPreferences, isQuiet: true }, getBoth);

/** Saves the answers on screen. The form shows a failure. */
export const updateRentalPreferences =
  (answers: Answers): AsyncAction =>
  async (dispatch) => {
    const details = formatMoveInData(answers);
    if (isLooking(answers)) await setRentalPreferences(updatePreferenceDataFormatter(answers));
    await postRenterMovingDetails(details as Partial<RenterMovingDetails>);
    dispatch(loadRentalPreferences()).catch(reportUnexpected);
    void dispatch(requestGetPassportStatuses());
    void Analytics.logEvent('psptRentPreferenceComplete');
    void Analytics.logEvent('moveInDataSubmitted', mapFireBaseEventsNamesOfMoveInData(details));
    void Analytics.logEvent('lcDataRefreshTriggerFlowComplete');
    void FacebookAnalytics.logEvent('InitiateCheckout');
  };

/** Saves the move-in date immediately, and updates the form only on success. */
export const chooseMoveInDate =
  (day: string): AsyncAction =>
  async (dispatch) => {
    const movingDate = new Date(day).toISOString();
    await dispatch(saveWhyJoined({ answer: 'MOVING_IN_PROGRESS', moveInDate: movingDate }));
    dispatch(changeField(rentalPreferencesForm, 'movingDate', movingDate));
    dispatch(changeField(rentalPreferencesForm, 'movingDetails.knowDate', true));
  };
