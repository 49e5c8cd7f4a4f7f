import { getIsLinkedWithDiz } from '../connections/api';
import { reportUnexpected } from '@/core/api/failures';
import { load } from '@/core/api/requests';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import type { WhyChooseAnswer } from '@/core/domain/whyJoined';
import * as slice from '@/state/home';
import { formatAdData } from '../marketplace/adverts';
import { getAdProducts, getForbidProductOffers } from '../marketplace/api';
import { changeWhyChooseDovrel, getMoveInIsSubmitted, getWhyChooseDovrel } from '../moving/api';
import { handOverPrimaryIntention } from '../moving/primaryIntention';

const askWhyJoined = async () => {
  // Send a pending answer from a link first.
  await handOverPrimaryIntention();
  return getWhyChooseDovrel();
};
const askForAdverts = async () => formatAdData(await getAdProducts({ place: 'homeplace', name: 'Default' }));

/** Loads why the renter joined, which orders the home screen and picks offers. */
export const loadWhyJoined = () => load(slice.whyJoined, askWhyJoined);
/** Saves the renter's own answer, and updates the store before the home screen opens. */
export const saveWhyJoined =
  (answer: WhyChooseAnswer): AsyncAction =>
  async (dispatch) => {
    // One from a link that still waits must not replace it.
    await LocalStorage.removeItem('primaryIntention').catch(reportUnexpected);
    await changeWhyChooseDovrel(answer);
    dispatch(slice.whyJoined.success(answer));
  };
export const loadAdverts = () => load(slice.adverts, askForAdverts);
export const loadDizLink = () => load(slice.dizLink, getIsLinkedWithDiz);
export const loadMoveSubmission = () => load(slice.moveSubmission, getMoveInIsSubmitted);
export const loadOffersBan = () => load(slice.offersBan, getForbidProductOffers);
