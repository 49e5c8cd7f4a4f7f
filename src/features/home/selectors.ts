import type { RootState } from '@/core/store';
import type { HomeCardType } from '@/core/domain/whyJoined';
import { cardsFor, checklistForm, endOfGift } from './rules';

/** The renter's row of cards. It stays the same one until their answer changes. */
export const cardRow = ({ statuses, home }: RootState) =>
  cardsFor(statuses.passport.isGuarantor, home.whyJoined?.answer);

/** How far the moving-in checklist is. Who vouches for another renter doesn't move. */
export const movingCheck = ({ movingInCheckList: list, statuses }: RootState) => {
  const renters = statuses.passport.guaranteedRentersState.status;
  const isOffered = list.bannerStatus && list.areOffersKnown && renters !== 'PENDING' && renters !== 'DONE';
  const stepsLeft = list.allOffersCount - list.allOffersKeys.filter((key) => list.selectedOffers.includes(key)).length;
  return { stepsLeft, form: checklistForm({ isOffered, status: list.checklistStatus, stepsLeft }) };
};

/** The banner's offer, if there is one and the renter may see offers. */
export const smartOffer = ({ home, smartPopup: { offerBannerData: banner } }: RootState) =>
  home.areOffersAllowed && banner && banner.isActive && banner.offerIdentifier ? banner : undefined;

/** Whether a card has something to show. One that isn't here always has. */
const hasContent: { readonly [Type in HomeCardType]?: (state: RootState) => unknown } = {
  SUBS_EXPIRE: ({ rentTrackV3 }) => endOfGift(rentTrackV3.rtSubscriptionDetail),
  AD_CAROUSEL: ({ home, statuses }) => !home.isDizLinked && !statuses.passport.isGuarantor && home.adverts?.length,
  MOVE_IN_CHECKLIST: (state) => movingCheck(state).form,
  HEARTHWELL: ({ dovrelGrow }) => dovrelGrow.firebaseHomeDGData?.dovrelGrowMoving?.title,
  SMART_OFFER: smartOffer,
};

/** How many cards of the row can take their places: below one that still loads the others wait, so that nothing moves. */
const countReady = (state: RootState) => {
  const row = cardRow(state);
  const waiting = row.findIndex((type) => !state.home.readyCards.includes(type));
  if (waiting < 0) return row.length;
  // This one stands while it loads.
  return row[waiting] === 'GROW_CARD' ? waiting + 1 : waiting;
};

export const areCardsReady = (state: RootState) => cardRow(state).every((type) => state.home.readyCards.includes(type));

/** The cards that stand on the home screen, top first. An impatient renter gets those that are there. */
export const shownCards = (state: RootState, isPatient: boolean) =>
  cardRow(state)
    .slice(0, isPatient ? countReady(state) : undefined)
    .filter((type) => !hasContent[type] || hasContent[type](state));
