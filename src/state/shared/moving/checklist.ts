import { DATE_FORMAT_DASHED, daysBetween, formatDate, today } from '@/core/dates';
import { directusAssetsUrl } from '@/core/links';
import { inBackground, load, send } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { MOVING_CHECK_LIST } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import * as slice from '@/state/movingInCheckList';
import type { CardStatus, ChecklistOffer } from '@/state/movingInCheckList';
import * as api from './api';

/** The move-in date of a renter who doesn't know it yet. */
export const NO_DATE = '-';

/** Whole days until the move, never negative; undefined without a date. */
export const daysUntil = (movingDate: string | null) =>
  movingDate && movingDate !== NO_DATE
    ? Math.max(0, daysBetween(today(), formatDate(movingDate, DATE_FORMAT_DASHED)))
    : undefined;

/** Sorts the offers, adds their logo URLs, and groups them for the checklist. */
export const formatMarketingOffersList = (offers: ChecklistOffer[]) => {
  const sorted = [...offers]
    .sort((one, other) => one.offer_position - other.offer_position)
    .map((offer) => (offer.logo?.id ? { ...offer, logoUri: `${directusAssetsUrl}/${offer.logo.id}` } : offer));
  const withPriority = (priority: ChecklistOffer['priority']) => sorted.filter((offer) => offer.priority === priority);
  return {
    allOffersCount: sorted.length,
    allOffersKeys: sorted.map((offer) => offer.offer_key),
    highPriority: withPriority('HIGH_PRIORITY'),
    mediumPriority: withPriority('MEDIUM_PRIORITY'),
    alsoImportant: withPriority('ALSO_IMPORTANT'),
  };
};

const askForOffers = async () => formatMarketingOffersList(await api.getMarketingOffers());
const askForSelection = async () => (await api.getSelectedOffers()).map(({ offerKey }) => offerKey);
const askForSwitch = () => RemoteConfig.getBoolean(MOVING_CHECK_LIST);

/** Whether the moving-in checklist is offered at all. */
export const getMovingInBannerData = () => load(slice.checklistSwitch, askForSwitch);
/** How far the renter's checklist is, and when they move. */
export const getMovingInData = (isBackground = false) =>
  load({ ...inBackground(slice.checklistData, isBackground), isQuiet: true }, api.getMoveInData);
export const getMarketingOffers = () => load({ ...slice.checklistOffers, isQuiet: true }, askForOffers);
/** The offers that the renter has ticked. */
export const getSelectedOffers = () => load({ ...slice.selectedOffers, isQuiet: true }, askForSelection);

const moveCard = async (isDismissed: boolean): Promise<CardStatus> => {
  await api.putMoveInCardAction({ action: isDismissed ? 'DISMISS' : 'START' });
  return isDismissed ? 'INITIATED' : 'INPROGRESS';
};

/** Puts the checklist's card to the end of the home screen, or begins the checklist. */
export const putMovingInCardAction =
  (isDismissed: boolean): AsyncAction =>
  async (dispatch, getState) => {
    const { checkListPosition } = getState().movingInCheckList;
    const move = (toEnd: boolean) =>
      moveCard(toEnd).catch((failure: unknown) => {
        dispatch(slice.rollBackChecklist({ checkListPosition }));
        throw failure;
      });
    await dispatch(send(slice.checklistCardMove(isDismissed ? 'BOTTOM' : 'TOP'), move, isDismissed));
  };
