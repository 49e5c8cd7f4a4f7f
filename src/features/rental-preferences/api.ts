import { getOrEmpty, put } from '@/core/api/http';
import type { RenterRentalPreferences } from '@/state/rentalPreferences';

/** Questions that the renter left open are left out, at any depth. */
export type SentPreferences = { [Name in keyof RenterRentalPreferences]?: Partial<RenterRentalPreferences[Name]> };

export const getRentalPreferences = () => getOrEmpty<RenterRentalPreferences>('/rental-preferences/renter');
export const setRentalPreferences = (preferences: SentPreferences) => put('/rental-preferences/renter', preferences);
