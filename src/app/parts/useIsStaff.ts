import { staffDomains } from '@/core/config';
import { useAppSelector } from '@/core/store';

/** Whether the signed-in user is one of us. */
export const useIsStaff = () =>
  useAppSelector((state) => staffDomains.some((domain) => state.auth.user.email.endsWith(domain)));
