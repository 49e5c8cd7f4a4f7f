import { getOrEmpty, post, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import type { KestrumCreditStatus } from '@/state/kestrumCredit';

/** `addressId` is the current entry of the address history. */
export type KestrumActivation = { addressId: string };

export const getKestrumCredit = () => getOrEmpty<KestrumCreditStatus>('/premium/kestrum-credit');

const findActive = async () => {
  const credit = await getKestrumCredit();
  return credit.status === 'ACTIVE' && credit;
};

/** Opens a credit agreement, so it must not be repeated. It looks first, since a reload forgets a slow activation. */
export const postKestrumCredit = async (body: KestrumActivation) =>
  (await findActive()) ||
  once({
    key: ['kestrum', body],
    send: () => post<KestrumCreditStatus>('/premium/kestrum-credit', body).then(requireData),
    check: findActive,
  });
