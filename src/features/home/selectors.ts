import type { RootState } from '@/core/store';
import type { HomeCardType } from '@/core/domain/whyJoined';
import type { HomePart } from '@/state/home';
import { cardsFor, checklistForm, endOfGift } from './rules';

/** The renter's card order, memoised on their answer. */
export const cardRow = ({ statuses, home }: RootState) =>
  cardsFor(statuses.passport.isGuarantor, home.whyJoined?.answer);

/** The moving-in checklist's progress. Guarantors have none. */
export const movingCheck = ({ movingInCheckList: list, statuses }: RootState) => {
  const renters = statuses.passport.guaranteedRentersState.status;
  const isOffered = list.bannerStatus && renters !== 'PENDING' && renters !== 'DONE';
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

const isSettled = ({ home }: RootState, part: HomePart) => home.parts[part] !== undefined;

/** Whether the order of the cards is known. After a failure it is the order for renters who gave no answer. */
export const isAnswerSettled = (state: RootState) => state.home.whyJoined !== null || isSettled(state, 'WHY_JOINED');

const rendersLoading = (type: HomeCardType) => type === 'GROW_CARD';

/** How many cards can render. Those below a loading card wait, to avoid layout shift. */
const countReady = (state: RootState) => {
  const row = cardRow(state);
  const waiting = row.findIndex((type) => !isSettled(state, type));
  if (waiting < 0) return row.length;
  return rendersLoading(row[waiting]) ? waiting + 1 : waiting;
};

export const areCardsReady = (state: RootState) => cardRow(state).every((type) => isSettled(state, type));

/** The visible home cards, top first. After the timeout, all that are ready. */
export const shownCards = (state: RootState, hasTimedOut: boolean) =>
  cardRow(state)
    .slice(0, hasTimedOut ? undefined : countReady(state))
    .filter((type) => isSettled(state, type) || rendersLoading(type))
    .filter((type) => !hasContent[type] || hasContent[type](state));
