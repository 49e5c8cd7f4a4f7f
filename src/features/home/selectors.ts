import type { RootState } from '@/core/store';
import type { HomeCardType } from '@/core/domain/whyJoined';
import { cardsFor, checklistForm, endOfGift } from './rules';

/** The renter's card order, memoised on their answer. */
export const cardRow = ({ statuses, home }: RootState) =>
  cardsFor(statuses.passport.isGuarantor, home.whyJoined?.answer);

/** The moving-in checklist's progress. Guarantors have none. */
export const movingCheck = ({ movingInCheckList: list, statuses }: RootState) => {
  const renters = statuses.passport.guaranteedRentersState.status;
  const isOffered = list.bannerStatus && list.areOffersKnown && renters !== 'PENDING' && renters !== 'DONE';
  const stepsLeft = list.allOffersCount - list.allOffersKeys.filter((key) => list.selectedOffers.includes(key)).length;
  return { stepsLeft, form: checklistForm({ isOffered, status: list.checklistStatus, stepsLeft }) };
};

/** The banner's offer, if there is one and the renter may see offers. */
export const smartOffer = ({ home, smartPopup: { offerBannerData: banner } }: RootState) =>
  home.areOffersAllowed && banner && banner.isActive && banner.offerIdentifier ? banner : undefined;

/** Whether a card has content. Unlisted cards always do. */
const hasContent: { readonly [Type in HomeCardType]?: (state: RootState) => unknown } = {
  SUBS_EXPIRE: ({ rentTrackV3 }) => endOfGift(rentTrackV3.rtSubscriptionDetail),
  AD_CAROUSEL: ({ home, statuses }) => !home.isDizLinked && !statuses.passport.isGuarantor && home.adverts?.length,
  MOVE_IN_CHECKLIST: (state) => movingCheck(state).form,
  HEARTHWELL: ({ dovrelGrow }) => dovrelGrow.firebaseHomeDGData?.dovrelGrowMoving?.title,
  SMART_OFFER: smartOffer,
};

/** How many cards can render. Those below a loading card wait, to avoid layout shift. */
const countReady = (state: RootState) => {
  const row = cardRow(state);
  const waiting = row.findIndex((type) => !state.home.readyCards.includes(type));
  if (waiting < 0) return row.length;
  // This card renders while it loads.
  return row[waiting] === 'GROW_CARD' ? waiting + 1 : waiting;
};

export const areCardsReady = (state: RootState) => cardRow(state).every((type) => state.home.readyCards.includes(type));

/** The visible home cards, top first. After the timeout, all that are ready. */
export const shownCards = (state: RootState, hasTimedOut: boolean) =>
  cardRow(state)
    .slice(0, hasTimedOut ? undefined : countReady(state))
    .filter((type) => !hasContent[type] || hasContent[type](state));
