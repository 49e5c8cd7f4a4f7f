import { useState } from 'react';
import { deleteGuarantor } from '@/state/shared/connections/api';
import { reportUnexpected, statusOf } from '@/core/api/failures';
import { openURL } from '@/core/navigation/openUrl';
import { getRentGuarantorRedirectLink } from '@/core/links';
import { backTo, replace } from '@/core/navigation/actions';
import { decode, path } from '@/core/navigation/match';
import { Analytics } from '@/core/services/analytics';
import type { AsyncAction } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { inviteHousingHand } from '@/state/shared/connections/guarantors';
import { useMatch } from '@/ui/Routes';

/** Actions on the renter's guarantor service application. Back never returns to a deleted one. */
export const useGuarantorService = () => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user.id);
  const guarantorId = decode(useMatch().params.guarantorId);
  const [isBusy, setBusy] = useState(false);

  /** A retry goes on from here, also after an outage: then it is gone already. */
  const remove = () =>
    deleteGuarantor(guarantorId).catch((failure: unknown) => {
      if (statusOf(failure) !== 404) throw failure;
    });
  const withdraw: AsyncAction = async (go) => {
    await remove();
    void Analytics.logEvent('hhCancelApplication', { userId, guarantorConnectionID: guarantorId });
    go(backTo('/connections/guarantor/list'));
  };
  const applyAgain: AsyncAction = async (go) => {
    await remove();
    const { id } = await inviteHousingHand();
    void Analytics.logEvent('hhReApplyApplication', {
      userId,
      previousGuarantorId: guarantorId,
      newGuarantorId: id,
    });
    go(replace(path('/success/housing-hand/:id', { id })));
  };

  const run = (action: AsyncAction) => async () => {
    if (isBusy) return;
    setBusy(true);
    // The error handler has already shown the failure.
    await dispatch(action).catch(reportUnexpected);
    setBusy(false);
  };
  return {
    isBusy,
    openSite: () => openURL(getRentGuarantorRedirectLink({ userId })),
    withdraw: run(withdraw),
    applyAgain: run(applyAgain),
  };
};
