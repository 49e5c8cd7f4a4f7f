import { useEffect } from 'react';
import { makeQuery, useQuery } from '@/core/navigation/query';
import { NO_ZERO_DEPOSIT_CONST } from '@/core/domain/partners';
import { Analytics } from '@/core/services/analytics';

/** What a link told of who invites the renter, as the pages about signing in hand it on to each other. */
export const useInvitation = () => {
  const { inviteId, inviteType, guarantor, ...offer } = useQuery();
  const isGuarantor = guarantor === 'true';
  const partner = offer.partner === NO_ZERO_DEPOSIT_CONST ? undefined : offer.partner || undefined;
  const code = offer.code || undefined;
  const everything = { code, guarantor: isGuarantor, inviteId, inviteType };
  return {
    inviteId,
    inviteType,
    isGuarantor,
    partner,
    code,
    /** All that there is, for the next page. */
    query: makeQuery({ ...everything, partner }),
    /** The same, which also says that no partner is there. */
    fullQuery: makeQuery({ ...everything, partner: partner ?? NO_ZERO_DEPOSIT_CONST }),
  };
};

/** Tells analytics whether a guarantor is here. */
export const useGuarantorProperty = (isGuarantor: boolean) =>
  useEffect(() => void Analytics.setUserProperty('is_guarantor', String(isGuarantor)), [isGuarantor]);
