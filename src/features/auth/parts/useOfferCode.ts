import { useEffect, useState } from 'react';
import { replace } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { signUpResponseClean } from '@/state/auth';
import { readLoginData } from '@/state/shared/session/loginData';
import type { OfferResult } from './SignUpPartnerCodeDialog';

/** What became of the offer code that a link brought, and the code as long as it is worth sending. */
export const useOfferCode = (code?: string) => {
  const dispatch = useAppDispatch();
  const recorded = useAppSelector((state) => state.auth.signUpPartnerErrorCode);
  const [activeCode, setActiveCode] = useState<string>();
  const [refusedCode, setRefusedCode] = useState<string>();

  useEffect(() => {
    readLoginData().then(
      (data) => setActiveCode(data?.user?.partnerCode),
      () => {},
    );
  }, [recorded]);

  const refusal = recorded === 'SIGNUP_PARTNER_200' ? undefined : recorded;
  const result: OfferResult | undefined = refusal ?? (code && code === activeCode ? 'active' : undefined);
  const close = () => {
    dispatch(signUpResponseClean());
    if (result === 'active') dispatch(replace('/home/dovrel-grow'));
    // Who closes the bad news can still sign up, only without the offer.
    else if (result === 'SIGNUP_PARTNER_400') history.replace('/auth/sign-up');
    else setRefusedCode(code);
  };
  return { result, close, code: code === refusedCode ? undefined : code };
};
