import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, withSlashes } from './helpers/requestCases';

type CardPosition = 'BOTTOM' | 'TOP';
export type CardStatus = 'COMPLETED' | 'INITIATED' | 'INPROGRESS';

/** Steps in groups. */
type ChecklistContent = { contents?: { isChecked?: boolean; [member: string]: unknown }[] }[];

export type MovingChecklist = {
  content: ChecklistContent;
  position: CardPosition;
  checklist?: { status: CardStatus } | null;
  isChecklistExist: boolean;
  /** "-" for a renter who doesn't know it yet. */
  movingDate?: { date: string } | null;
};

/** A partner's offer for those who move. */
export type ChecklistOffer = {
  id: string;
  offer_key: string;
  priority: 'ALSO_IMPORTANT' | 'HIGH_PRIORITY' | 'MEDIUM_PRIORITY' | (string & {});
  offer_position: number;
  short_description?: string;
  logo?: { id: string } | null;
  /** The logo's URL, added by the app. */
  logoUri?: string;
  logo_caption?: string;
  CTA_button_link?: string | null;
  offer_link?: string | null;
  promo_id?: string;
  product?: { name: string } | null;
  // Analytics event names.
  marked_as_completed_firebase_event?: string | null;
  completed_item_firebase_event?: string | null;
  more_info_firebase_event?: string | null;
  claim_offer_firebase_event?: string | null;
  // The page of the offer.
  title?: string;
  subtitle?: string;
  bullet_title?: string;
  bullets?: (string | { text: string; linkText?: string; link?: string })[];
  footer?: string;
  image?: { id: string } | null;
};

type OfferGroups = {
  allOffersCount: number;
  allOffersKeys: string[];
  highPriority: ChecklistOffer[];
  mediumPriority: ChecklistOffer[];
  alsoImportant: ChecklistOffer[];
};

const checklist = <Result>(name: string) => remoteActions<Result>(withSlashes(`moving-in-checklist/${name}`));

export const checklistSwitch = checklist<boolean>('MOVING_DATA_BANNER/GET');
export const checklistData = checklist<MovingChecklist>('MOVING_IN_DATA/GET');
export const checklistPopup = checklist<object>('MOVING_IN_PRODUCTS_DATA/GET');
const checklistSteps = checklist<{ response: unknown; updatedCheckList: ChecklistContent }>('MOVING_CHECK/PUT');
const checklistStartOver = checklist<MovingChecklist>('MOVING_START_OVER/POST');
const checklistReminder = checklist<{ status: boolean }>('MOVING_REMIND_LATER/POST');
/** The payload of these two is the keys of the ticked offers. */
export const selectedOffers = checklist<string[]>('MOVING_CHECK/GET_SELECTED');
export const selectedOffersSave = checklist<string[]>('MOVING_CHECK/POST_SELECTED');
export const checklistOffers = checklist<OfferGroups>('MOVING_CHECK/GET_OFFERS');
export const checklistOfferDetails = checklist<ChecklistOffer>('MOVING_CHECK/GET_OFFERS_DETAILS');

// The date and the card's position update optimistically, and are rolled back if saving fails.
export const rollBackChecklist = createAction<Partial<Pick<State, 'checkListPosition' | 'movingDate'>>>(
  'moving-in-checklist/ROLL_BACK',
);
const dateSave = checklist<void>('MOVING_IN_DATE/PUT');
const dateRequest = createAction(dateSave.request.type, (date: string) => ({ payload: { date } }));
export const movingDateSave = (date: string) => ({ ...dateSave, request: () => dateRequest(date) });
const cardMove = checklist<CardStatus>('MOVING_ACTION/PUT');
const cardRequest = createAction(cardMove.request.type, (position: CardPosition) => ({ payload: { position } }));
export const checklistCardMove = (position: CardPosition) => ({ ...cardMove, request: () => cardRequest(position) });

type State = {
  allOffersCount: number;
  allOffersKeys: string[];
  alsoImportantOffers: ChecklistOffer[];
  /** The offers have loaded, so an empty list means that nothing is left to do. */
  areOffersKnown: boolean;
  /** The feature is switched on. */
  bannerStatus: boolean;
  checkListContent: ChecklistContent;
  checkListPosition: CardPosition | null;
  /** The texts of the popup. */
  checkListProducts: object;
  checklistStatus: CardStatus | null;
  details: Partial<ChecklistOffer>;
  highPriorityOffers: ChecklistOffer[];
  isChecklistExist: boolean;
  isDetailsLoading: boolean;
  isLoading: boolean;
  isMarketingOffersLoading: boolean;
  isSelectedOffersLoading: boolean;
  mediumPriorityOffers: ChecklistOffer[];
  movingDate: string | null;
  remindLaterStatus: boolean;
  selectedOffers: string[];
  error?: string;
};

const initialState: State = {
  allOffersCount: 0,
  allOffersKeys: [],
  alsoImportantOffers: [],
  areOffersKnown: false,
  bannerStatus: false,
  checkListContent: [],
  checkListPosition: null,
  checkListProducts: {},
  checklistStatus: null,
  details: {},
  highPriorityOffers: [],
  isChecklistExist: false,
  isDetailsLoading: true,
  isLoading: false,
  isMarketingOffersLoading: true,
  isSelectedOffersLoading: true,
  mediumPriorityOffers: [],
  movingDate: null,
  remindLaterStatus: false,
  selectedOffers: [],
};

const read = (answer: MovingChecklist) => ({
  checkListContent: answer.content,
  checkListPosition: answer.position,
  checklistStatus: answer.checklist?.status ?? null,
  isChecklistExist: answer.isChecklistExist,
  movingDate: answer.movingDate?.date ?? null,
});

export const movingInCheckList = createReducer(initialState, (on) => {
  addRequestCases(on, checklistSwitch, { request: clearError, success: (bannerStatus) => ({ bannerStatus }) });
  addRequestCases(on, checklistData, {
    request: clearError,
    success: (answer) => ({ ...read(answer), ...clearError }),
  });
  addRequestCases(on, checklistStartOver, { request: clearError, success: read });
  addRequestCases(on, checklistPopup, {
    request: clearError,
    success: (checkListProducts) => ({ ...clearError, checkListProducts }),
  });
  addRequestCases(on, checklistSteps, {
    request: clearError,
    success: ({ updatedCheckList }) => ({ checkListContent: updatedCheckList }),
  });
  addRequestCases(on, checklistReminder, {
    request: clearError,
    success: ({ status }) => ({ remindLaterStatus: status }),
  });

  on.addCase(dateRequest, (state, { payload }) => ({
    ...state,
    ...clearError,
    isLoading: true,
    movingDate: payload.date,
  }));
  on.addCase(rollBackChecklist, (state, { payload }) => ({ ...state, ...payload }));
  on.addCase(dateSave.success, (state) => ({ ...state, isLoading: false }));
  on.addCase(cardRequest, (state, { payload }) => ({
    ...state,
    ...clearError,
    isLoading: true,
    checkListPosition: payload.position,
  }));
  on.addCase(cardMove.success, (state, { payload }) => ({ ...state, isLoading: false, checklistStatus: payload }));
  for (const { failure } of [dateSave, cardMove]) {
    on.addCase(failure, (state, { payload }) => ({ ...state, error: payload, isLoading: false }));
  }

  for (const remote of [selectedOffers, selectedOffersSave]) {
    addRequestCases(on, remote, { flag: 'isSelectedOffersLoading', success: (keys) => ({ selectedOffers: keys }) });
  }
  addRequestCases(on, checklistOffers, {
    flag: 'isMarketingOffersLoading',
    success: ({ allOffersCount, allOffersKeys, highPriority, mediumPriority, alsoImportant }) => ({
      allOffersCount,
      allOffersKeys,
      areOffersKnown: true,
      highPriorityOffers: highPriority,
      mediumPriorityOffers: mediumPriority,
      alsoImportantOffers: alsoImportant,
    }),
  });
  addRequestCases(on, checklistOfferDetails, { flag: 'isDetailsLoading', success: (details) => ({ details }) });
});
