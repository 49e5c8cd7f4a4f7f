import { reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { inviteRefusal, tenancyAgreementForDfi } from '@/state/dfiInviteToRent';
import { currentTenantUser, depositRefund, tenancyAgreementForInvite } from '@/state/reviewAcceptPaidInvite';
import { backTo, replace } from '@/core/navigation/actions';
import * as api from './api';
import { reviewPath, SERVICES_PATH } from './paths';
import { isPaid, tickedOf } from './rules';
import type { Checks } from './rules';

export const getTenancyAgreement = (id: string) =>
  load({ ...tenancyAgreementForDfi, isQuiet: true }, api.getTenancyAgreementForDFI, id);

/** Loads an invitation. Its e-mail still leads here once the deposit is paid, and then on to the paid agreement. */
export const openInvitation =
  (id: string): AsyncAction =>
  async (dispatch) => {
    // Paying checks it again, so a failure needn't stop the renter here.
    const payment = api.getCurrentTenantUserInfo(id).catch(reportUnexpected);
    await dispatch(getTenancyAgreement(id));
    if (isPaid((await payment)?.paymentStatus)) dispatch(replace(reviewPath(id)));
  };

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
