import { useEffect } from 'react';
import { makeQuery, useQuery } from '@/core/navigation/query';
import { NO_ZERO_DEPOSIT_CONST } from '@/core/domain/partners';
import { Analytics } from '@/core/services/analytics';

/** The invitation parameters from a link, which the auth pages pass on to each other. */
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
    /** The query string for the next page. */
    query: makeQuery({ ...everything, partner }),
    /** The same, with an explicit value when there is no partner. */
    fullQuery: makeQuery({ ...everything, partner: partner ?? NO_ZERO_DEPOSIT_CONST }),
  };
};

/** Sets the guarantor user property in analytics. */
export const useGuarantorProperty = (isGuarantor: boolean) =>
  useEffect(() => void Analytics.setUserProperty('is_guarantor', String(isGuarantor)), [isGuarantor]);
