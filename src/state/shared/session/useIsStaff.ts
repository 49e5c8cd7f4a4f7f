import { staffDomains } from '@/core/config';
import { useAppSelector } from '@/core/store';

export const useIsStaff = () =>
  useAppSelector((state) => staffDomains.some((domain) => state.auth.user.email.endsWith(domain)));
