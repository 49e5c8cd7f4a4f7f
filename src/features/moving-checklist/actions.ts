/*
 * Loads the checklist's offers and saves the move-in date and the ticks. Requests go through
 * `load` and `send`, each with its entry from the slice, and the actions read the current state
 * from `movingInCheckList`. Whether the completion was already shown is kept in local storage
 * instead, where unticking an offer resets it and `markCompleted` sets it.
 */
import { reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { MOVING_CHECK_LIST_POPUP } from '@/core/services/remoteKeys';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import * as slice from '@/state/movingInCheckList';
import * as api from '@/state/shared/moving/api';
import * as checklist from '@/state/shared/moving/checklist';

export const CHECKLIST_PATH = '/moving-in-checklist';

const readPopup = () => RemoteConfig.getParsedJSON<object>(MOVING_CHECK_LIST_POPUP);
const getMovingInProductsData = () => load(slice.checklistPopup, readPopup);

/** The offers, and which of them are ticked. */
export const loadTasks = (): AsyncAction => async (dispatch) => {
  // Both requests start here and are awaited at the end. The popup data in between is not waited
  // for, and its failure is reported without failing this action.
  const loads = [dispatch(checklist.getSelectedOffers()), dispatch(checklist.getMarketingOffers())];
  dispatch(getMovingInProductsData()).catch(reportUnexpected);
  await Promise.all(loads);
};

export const loadOffer =
  (offerKey: string): AsyncAction =>
  async (dispatch) => {
    await Promise.all([
      dispatch(checklist.getSelectedOffers()),
      dispatch(load(slice.checklistOfferDetails, api.getMarketingOffersDetails, offerKey)),
    ]);
  };

const saveDate = async (date: string) => {
  await api.putMoveInDate({ date, isProvided: true });
};

const putMovingInDate =
  (date: string): AsyncAction =>
  async (dispatch, getState) => {
    // Read before the save starts, so that a failure can put the earlier date back.
    const { movingDate } = getState().movingInCheckList;
    const save = (day: string) =>
      saveDate(day).catch((failure: unknown) => {
        dispatch(slice.rollBackChecklist({ movingDate }));
        // Thrown again so that `startChecklist` stops; swallowing it would let the next steps run
        // with an unsaved date.
        throw failure;
      });
    await dispatch(send(slice.movingDateSave(date), save, date));
  };

/** Saves the move-in date (an ISO string or `NO_DATE`) and starts the checklist. */
export const startChecklist =
  (date: string, opensChecklist: boolean): AsyncAction =>
  async (dispatch) => {
    // The order matters: if the date is not saved this rejects, so the card is not updated and the
    // checklist does not open.
    await dispatch(putMovingInDate(date));
    await dispatch(checklist.putMovingInCardAction(false));
    if (opensChecklist) dispatch(push(CHECKLIST_PATH));
  };

/** Ticks or unticks an offer. */
export const postSelectedOffers =
  (selection: api.OfferSelection): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const save = async ({ offerKey, isSelected }: api.OfferSelection) => {
      await api.postSelectedOffers({ offerKey, isSelected });
      // Read after the response, so that overlapping ticks keep each other.
      const { selectedOffers, allOffersKeys, areOffersKnown } = getState().movingInCheckList;
      // While the offers are unknown, a key missing from them proves nothing, so all are kept.
      const kept = selectedOffers.filter((key) => !areOffersKnown || allOffersKeys.includes(key));
      // Removing the key before it is added back avoids a duplicate when the offer was already
      // ticked; it moves to the end instead.
      const others = kept.filter((key) => key !== offerKey);
      // Tests `kept` rather than the raw list, so a tick also counts as the first when only
      // withdrawn offers were ticked before.
      if (isSelected && kept.length === 0) void Analytics.logEvent('checklist_activated');
      // Lets `markCompleted` resolve to true again for the next completion.
      if (!isSelected) LocalStorage.setItem('checklistSuccessDialogIsShown', 'false').catch(reportUnexpected);
      return isSelected ? [...others, offerKey] : others;
    };
    return dispatch(send(slice.selectedOffersSave, save, selection));
  };

/** Records that the checklist is complete. Resolves to true the first time for each completion. */
export const markCompleted = async () => {
  void Analytics.logEvent('checklist_complete');
  // Must be read before the write below, or each completion would look like a repeat.
  const wasShown = (await LocalStorage.getItem('checklistSuccessDialogIsShown')) === 'true';
  LocalStorage.setItem('checklistSuccessDialogIsShown', 'true').catch(reportUnexpected);
  return !wasShown;
};
