import { makeQuery, useQuery } from '@/core/navigation/query';

/** Says that no partner sent the renter. */
export const NO_ZERO_DEPOSIT_CONST = 'no';

/** What a link told of who invites the renter, as the pages about signing in hand it on to each other. */
export const useInvitation = () => {
  const { inviteId, inviteType, guarantor, partner, code } = useQuery();
  const isGuarantor = guarantor === 'true';
  return {
    inviteId,
    inviteType,
    isGuarantor,
    partner,
    code,
    /** For the welcome page: all that there is. */
    query: makeQuery({ inviteId, inviteType, guarantor: isGuarantor, partner, code }),
    signUpPath: `/auth/sign-up${makeQuery({ guarantor: isGuarantor, partner: partner ?? NO_ZERO_DEPOSIT_CONST, code })}`,
    forgottenPasswordPath: `/auth/forgot-password${makeQuery({ guarantor: isGuarantor })}`,
  };
};
