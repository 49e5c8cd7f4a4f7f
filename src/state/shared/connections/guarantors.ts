import { rentGuarantorEmail } from '@/core/config';
import { types } from '@/core/domain/guarantors';
import { del, post } from '@/core/api/http';
import { path } from '@/core/navigation/match';

type Invitation = { email: string; firstName?: string; lastName?: string; guarantorType: keyof typeof types };

/** Asks somebody to vouch for the renter. */
export const inviteGuarantor = (invitation: Invitation) => post<{ id: string }>('/guarantors', invitation);
export const deleteGuarantor = (id: string) => del(path('/guarantors/:id', { id }));

/** Applies to the guarantor partner, who stands among the guarantors like a person. */
export const inviteHousingHand = () =>
  inviteGuarantor({ email: rentGuarantorEmail, guarantorType: types.HOUSING_HAND });
