import { inviteGuarantor } from './api';
import { rentGuarantorEmail } from '@/core/config';
import { types } from '@/core/domain/guarantors';

/** Applies to the guarantor service, which is listed like any other guarantor. */
export const inviteHousingHand = () =>
  inviteGuarantor({ email: rentGuarantorEmail, guarantorType: types.HOUSING_HAND });
