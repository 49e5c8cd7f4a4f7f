import { load, send } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { inviteRefusal, tenancyAgreementForDfi } from '@/state/dfiInviteToRent';
import { currentTenantUser, depositRefund, tenancyAgreementForInvite } from '@/state/reviewAcceptPaidInvite';
import { backTo } from '@/core/navigation/actions';
import * as api from './api';
import { SERVICES_PATH } from './paths';
import { tickedOf } from './rules';
import type { Checks } from './rules';

export const getTenancyAgreement = (id: string) =>
  load({ ...tenancyAgreementForDfi, isQuiet: true }, api.getTenancyAgreementForDFI, id);

export const declineInvite =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(inviteRefusal, async (agreement) => (await api.declineInviteFetch(agreement)) ?? {}, id));
    dispatch(backTo(SERVICES_PATH));
  };

export const fetchTenancyAgreement = (id: string) =>
  load({ ...tenancyAgreementForInvite, isQuiet: true }, api.getTenancyAgreementWithDepositPaymentInfo, id);

export const fetchGetTenantUserData = (id: string) =>
  load({ ...currentTenantUser, isQuiet: true }, api.getCurrentTenantUserInfo, id);

export const fetchRefundDepositData = (id: string, checks: Checks) =>
  send(depositRefund, api.fetchRefundDeposit, id, { conditions: tickedOf(checks) });
