import { postVerifyCodeAndPartner } from './api';
import { isSilent, isUnanswered } from '@/core/api/failures';
import { send } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { cleanPartnerDataUpdate, partnerCodeValidation } from '@/state/referralProgram';
import type { PartnerOffer } from '@/state/referralProgram';

/** Redeems an offer code. A rejected code is discarded; an interrupted one is retried next time. */
export const verifyCodeAndPartnerAPI =
  (offer: PartnerOffer): AsyncAction =>
  async (dispatch) => {
    try {
      await dispatch(send(partnerCodeValidation, postVerifyCodeAndPartner, offer));
    } catch (failure) {
      if (!isSilent(failure) && !isUnanswered(failure)) dispatch(cleanPartnerDataUpdate());
    }
  };
