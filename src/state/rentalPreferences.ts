import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addLoadingCases } from './helpers/requestCases';

/** What the renter looks for in a home. */
export type RenterRentalPreferences = {
  smoking: boolean | null;
  pets: boolean | null;
  describeYourPets?: string;
  /** An `amount` of 5 stands for five or more. */
  children: { have: boolean | null; amount: number };
  /** 6 stands for six or more. */
  bedrooms?: number;
  furnish?: "Don't mind" | 'Furnished' | 'Unfurnished';
  accessibilityRequirements?: { have: boolean; comment?: string };
  id?: string;
  renterId?: string;
  status?: string;
  createdAt?: string;
  updatedAt?: string;
};

/** Where and when the renter moves next. */
export type RenterMovingDetails = {
  /** A date at midnight UTC. */
  movingDate: string | null;
  movingAddress: (Address & { id?: string }) | null;
  movingDetails: {
    sharedHousehold: boolean | null;
    leadTenant: boolean | null;
    knowDate: boolean | null;
    knowAddress: boolean | null;
    billsIncludedInRent?: boolean;
    bills?: Partial<Record<'broadband' | 'electricity' | 'gas' | 'notSure' | 'tvLicence' | 'water', boolean>>;
  };
};

type Loaded = Partial<RenterRentalPreferences> &
  Partial<Omit<RenterMovingDetails, 'movingDetails'>> & {
    movingDetails?: RenterMovingDetails['movingDetails'] | null;
  };

export const renterPreferences = remoteActions<Loaded>([
  'rent-preferences/LOADING',
  'rent-preferences/SUCCESS',
  'rent-preferences/ERROR',
]);

type State = RenterMovingDetails & RenterRentalPreferences & { isLoading: boolean };

const initialState: State = {
  isLoading: false,
  smoking: null,
  pets: null,
  children: { have: null, amount: 0 },
  movingDate: null,
  movingAddress: null,
  movingDetails: { sharedHousehold: null, leadTenant: null, knowDate: null, knowAddress: null },
};

export const rentalPreferences = createReducer(initialState, (on) => {
  addLoadingCases(on, renterPreferences, {
    // The back end leaves out what isn't known, so nothing of the previous answer may stay.
    success: ({ movingDetails, ...loaded }) => ({
      ...initialState,
      ...loaded,
      movingDetails: movingDetails ?? initialState.movingDetails,
    }),
  });
});
