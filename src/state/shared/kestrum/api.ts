import { getOrEmpty } from '@/core/api/http';
import type { KestrumCreditStatus } from '@/state/kestrumCredit';

export const getKestrumCredit = () => getOrEmpty<KestrumCreditStatus>('/premium/kestrum-credit');
