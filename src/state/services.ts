import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addRequestCases, clearError, withSlashes } from './helpers/requestCases';
import type { TenancyAgreementWithQuote } from './types/tenancyRecords';

/** An occupation's label and value. */
export type Occupation = [name: string, value: string];

/** A contents insurance quote. Amounts are strings, in pounds. */
export type UrbanJunglePolicy = {
  id: string;
  coverLevel: 'best' | 'better' | 'good';
  quoteAmount: string;
  purchaseLink: string;
  coverAmount: Record<
    'contents_cover_level' | 'legal_expenses_cover' | 'out_of_home_cover' | 'tli_cover_level',
    string
  >;
};

/** One end of a move. It has an id where it comes from the renter's address history. */
export type AddressChangerAddress = Pick<
  Address,
  'countryCode' | 'county' | 'houseName' | 'houseNumber' | 'postCode' | 'street' | 'town'
> & { flatNumber?: string; id?: string };

/** The birth date is written "YYYY-MM-DD". */
export type AddressChangerPersonalData = {
  firstName: string;
  lastName: string;
  dob: string;
  email: string;
  mobile: string;
};

/** The address-change request so far. A cleared step is null. */
export type SlotMove = {
  /** The organisations to notify, by display name. */
  slotMoveServices: string[];
  slotMoveSourceAddress?: AddressChangerAddress | null;
  slotMoveDestinationAddress?: AddressChangerAddress | null;
  /** "YYYY-MM-DD" */
  slotMoveMoveInDate?: string | null;
  slotMoveUserData?: AddressChangerPersonalData | null;
};

export const tenancyAgreementWithQuote = remoteActions<TenancyAgreementWithQuote | undefined>([
  'services/GET_TENANCY_AGREEMENT_WITH_QUOTE',
  'services/GET_TENANCY_AGREEMENT_WITH_QUOTE_SUCCESSES',
  'services/GET_TENANCY_AGREEMENT_WITH_QUOTE_FAILED',
]);
export const getTenancyAgreementWithQuoteSuccessed = tenancyAgreementWithQuote.success;

export const occupations = remoteActions<Occupation[]>(withSlashes('OCCUPATIONSGET'));
export const anorakReference = remoteActions<{ referenceLink: string }>(withSlashes('REFERENCE_ANORAKPOST'));
export const urbanJunglePolicies = remoteActions<UrbanJunglePolicy[]>(withSlashes('REFERENCE_URBAN_JUNGLEPOST'));
export const saveOfferData = createAction<object>('OFFER_DETAIL/SET');

const changer = 'PREFIX_REFERENCE_ADDRESS_CHANGERREQUEST';

export const setSlotMoveServices = createAction<SlotMove['slotMoveServices']>(`${changer}/SERVICES`);
export const setSlotMoveSourceAddress = createAction<SlotMove['slotMoveSourceAddress']>(`${changer}/SOURCE_ADDRESS`);
export const setSlotMoveDestinationAddress = createAction<SlotMove['slotMoveDestinationAddress']>(
  `${changer}/DESTINATION_ADDRESS`,
);
export const setSlotMoveMoveInDate = createAction<SlotMove['slotMoveMoveInDate']>(`${changer}/MOVE_IN_DATE`);
export const setSlotMoveUserData = createAction<SlotMove['slotMoveUserData']>(`${changer}/USER_DATA`);
export const clearSlotMove = createAction(`${changer}/RESET`);
/** Restores a request from local storage. */
export const restoreSlotMove = createAction<SlotMove>('SAVE_SLOTHREQUEST/UPDATE_IN_STORE');
/** A postcode lookup result, and the home for which it was picked. */
export type PickedHome = { home: 'destinationAddress' | 'sourceAddress'; address: Address };
export const selectAutoSearchAddress = createAction<PickedHome>('SAVE_SLOTH/REQUEST/SELECTED_AUTO_SEARCH_ADDRESS');

/** The reducer ignores a new order: the checkout opens immediately. */
export const addressChangerOrder = remoteActions<{ orderId: string; stripeSession: string }>(
  withSlashes('SAVE_SLOTHPOST'),
);
export const orderUpdate = remoteActions(withSlashes('ORDER_STATUSPUT'));
export const orderStatus = remoteActions<{ status: string }>(withSlashes('ORDER_STATUSGET'));

type State = SlotMove & {
  quoteDetails?: TenancyAgreementWithQuote;
  isLoading: boolean;
  /** Occupations are being looked up. */
  isLoadingAuto: boolean;
  occupationsData: Occupation[];
  referenceLink: string;
  urbanJunglePoliciesList: UrbanJunglePolicy[];
  error: string;
  selectedAutoSearchAddress?: PickedHome;
  /** The offer that has a page of its own. */
  offerDetail?: object;
};

const initialState: State = {
  isLoading: false,
  isLoadingAuto: false,
  occupationsData: [],
  referenceLink: '',
  urbanJunglePoliciesList: [],
  error: '',
  slotMoveServices: [],
};

export const services = createReducer(initialState, (on) => {
  // The page of the quote shows no loader for it.
  addRequestCases(on, tenancyAgreementWithQuote, {
    request: { isLoading: false },
    success: (quoteDetails) => ({ quoteDetails }),
  });
  addRequestCases(on, occupations, {
    flag: 'isLoadingAuto',
    request: { ...clearError, occupationsData: [] },
    success: (occupationsData) => ({ occupationsData }),
    failure: () => ({ occupationsData: [] }),
  });
  addRequestCases(on, anorakReference, {
    request: { ...clearError, referenceLink: '' },
    success: ({ referenceLink }) => ({ referenceLink }),
    failure: () => ({ referenceLink: '' }),
  });
  addRequestCases(on, urbanJunglePolicies, {
    request: { ...clearError, urbanJunglePoliciesList: [] },
    success: (urbanJunglePoliciesList) => ({ urbanJunglePoliciesList }),
    failure: () => ({ urbanJunglePoliciesList: [] }),
  });
  addRequestCases(on, orderUpdate, { request: clearError, success: () => clearError });
  addRequestCases(on, orderStatus, { request: clearError });

  on.addCase(saveOfferData, (state, { payload }) => ({ ...state, error: '', offerDetail: payload }));

  on.addCase(setSlotMoveServices, (state, { payload }) => ({ ...state, slotMoveServices: payload }));
  on.addCase(setSlotMoveSourceAddress, (state, { payload }) => ({
    ...state,
    selectedAutoSearchAddress: undefined,
    slotMoveSourceAddress: payload,
  }));
  on.addCase(setSlotMoveDestinationAddress, (state, { payload }) => ({
    ...state,
    selectedAutoSearchAddress: undefined,
    slotMoveDestinationAddress: payload,
  }));
  on.addCase(setSlotMoveMoveInDate, (state, { payload }) => ({ ...state, slotMoveMoveInDate: payload }));
  on.addCase(setSlotMoveUserData, (state, { payload }) => ({ ...state, slotMoveUserData: payload }));
  on.addCase(clearSlotMove, (state) => ({
    ...state,
    selectedAutoSearchAddress: undefined,
    slotMoveServices: [],
    slotMoveSourceAddress: undefined,
    slotMoveDestinationAddress: undefined,
    slotMoveMoveInDate: undefined,
    slotMoveUserData: undefined,
  }));
  on.addCase(restoreSlotMove, (state, { payload }) => ({
    ...state,
    slotMoveServices: payload.slotMoveServices,
    slotMoveSourceAddress: payload.slotMoveSourceAddress,
    slotMoveDestinationAddress: payload.slotMoveDestinationAddress,
    slotMoveMoveInDate: payload.slotMoveMoveInDate,
    slotMoveUserData: payload.slotMoveUserData,
  }));
  on.addCase(selectAutoSearchAddress, (state, { payload }) => ({
    ...state,
    error: '',
    selectedAutoSearchAddress: payload,
  }));
});
