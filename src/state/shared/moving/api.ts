import { deleteOnce } from '@/core/api/deleteOnce';
import { once } from '@/core/api/once';
import { get, getOrEmpty, post, put, requireData } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { WhyChooseAnswer } from '@/core/domain/whyJoined';
import type { Address } from '@/state/types/address';
import type { ChecklistOffer, MovingChecklist } from '@/state/movingInCheckList';
import type { RenterMovingDetails } from '@/state/rentalPreferences';
import type { WholeAddress } from '../addresses/format';

/* The checklist of a move, with the partners' offers in it. */

/** No screen sends these two bodies yet, and the back end defines them. */
export type OpenBody = Record<string, unknown>;

export const getMoveInData = () => get<MovingChecklist>('/renter-moving/checklist');

export type MoveInDate = { date: string; isProvided: boolean };
export const putMoveInDate = (change: MoveInDate) => put('/renter-moving/checklist/moving-date', change);
export const putMoveInCheckListAction = (response: OpenBody) => put('/renter-moving/checklist/response', response);

export type MoveInCardAction = { action: 'DISMISS' | 'START' };
export const putMoveInCardAction = (change: MoveInCardAction) => put('/renter-moving/checklist', change);
export const postMoveStartOver = () => post<MovingChecklist>('/renter-moving/start-over').then(requireData);
export const postMoveRemindMeLater = (reminder: OpenBody) =>
  post<{ status: boolean }>('/renter-moving/remind-me-later', reminder);

export const getSelectedOffers = () => get<{ offerKey: string }[]>('/marketing-partners/renter/offers/selected');

export type OfferSelection = { isSelected: boolean; offerKey: string };
export const postSelectedOffers = ({ isSelected, offerKey }: OfferSelection) =>
  post('/marketing-partners/renter/offers/selected', { isSelected, offerKey });
export const getMarketingOffers = () => get<ChecklistOffer[]>('/marketing-partners/offers');
export const getMarketingOffersDetails = (id: string) =>
  get<ChecklistOffer>(path('/marketing-partners/offers/:id', { id }));

/* Why the renter is here. */

export const getWhyChooseDovrel = () => getOrEmpty<WhyChooseAnswer>('/renter-moving/questionnaire/why-choose-dovrel');
export const changeWhyChooseDovrel = ({ answer, moveInDate }: WhyChooseAnswer) =>
  post('/renter-moving/questionnaire/why-choose-dovrel', { answer, moveInDate });

/* The move. Each renter has one destination address. */

/** An address as sent, without its start date. */
export type MoveInAddress = Omit<WholeAddress, 'startDate'>;

export const getMoveInAddress = () =>
  getOrEmpty<{ address?: (Address & { id: string }) | null }>('/renter-moving/move/address');
export const addMoveInAddress = (address: MoveInAddress) => post('/renter-moving/move/address', address);
export const editMoveInAddress = (address: MoveInAddress) => put('/renter-moving/move/address', address);
export const deleteMoveInAddress = () =>
  deleteOnce('/renter-moving/move/address', async () => (await getMoveInAddress()).address?.id);

export const getMoveInIsSubmitted = () => get<{ isMoveInSubmittedToJMI: boolean }>('/renter-moving/move/is-submitted');
export const sendMoveInReminder = () => post('/renter-moving/move/set-reminder');
export const submitMoveIn = () =>
  once<unknown>({
    key: ['move'],
    send: () => post('/renter-moving/move/submit'),
    check: async () => (await getMoveInIsSubmitted()).isMoveInSubmittedToJMI,
  });
export const getRenterMovingDetails = () => getOrEmpty<RenterMovingDetails>('/renter-moving/move/details');
export const postRenterMovingDetails = (details: Partial<RenterMovingDetails>) =>
  post('/renter-moving/move/details', details);
/** Where Just Move In takes over; the name is the back end's. */
export const getJMILink = () => getOrEmpty<{ lmiDirectLink?: string }>('/renter-moving/move/jmi-link');
