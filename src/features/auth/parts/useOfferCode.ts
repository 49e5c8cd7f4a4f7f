import { useEffect, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { replace } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { signUpResponseClean } from '@/state/auth';
import { readLoginData } from '@/state/shared/session/loginData';
import { useInvitation } from './invitation';
import type { OfferResult } from './SignUpPartnerCodeDialog';

/** The outcome of the offer code in the sign-up link, and the partner and code to send until they are refused. */
export const useOfferCode = () => {
  const { partner, code, inviteId, inviteType, isGuarantor } = useInvitation();
  const dispatch = useAppDispatch();
  const recorded = useAppSelector((state) => state.auth.signUpPartnerErrorCode);
  const [activeCode, setActiveCode] = useState<string>();
  const [refusedLink, setRefusedLink] = useState<string>();
  const link = makeQuery({ partner, code });
  const invitationQuery = makeQuery({ inviteId, inviteType, guarantor: isGuarantor || undefined });

  useEffect(() => {
    readLoginData().then((data) => setActiveCode(data?.user?.partnerCode), reportUnexpected);
  }, [recorded]);

  const refusal = recorded === 'SIGNUP_PARTNER_200' ? undefined : recorded;
  const result: OfferResult | undefined = refusal ?? (code && code === activeCode ? 'active' : undefined);
  const close = () => {
    dispatch(signUpResponseClean());
    if (result === 'active') dispatch(replace(GROW_TAB));
    // After closing the error, the visitor can still sign up without the offer.
    else if (result === 'SIGNUP_PARTNER_400') history.replace(`/auth/sign-up${invitationQuery}`);
    else setRefusedLink(link);
  };
  return { result, close, fields: link === refusedLink ? {} : { ...(partner && { partner }), ...(code && { code }) } };
};
