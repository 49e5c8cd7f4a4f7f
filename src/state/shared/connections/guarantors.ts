import { inviteGuarantor } from './api';
import { rentGuarantorEmail } from '@/core/config';
import { types } from '@/core/domain/guarantors';

/** Applies to the guarantor partner, who stands among the guarantors like a person. */
export const inviteHousingHand = () =>
  inviteGuarantor({ email: rentGuarantorEmail, guarantorType: types.HOUSING_HAND });
