/*
 * Shows the address history and is where changes to it begin and end. One screen serves two paths:
 * the account settings get the list alone, while the credit check flow adds a message, the next
 * button and a notice if the required months are unknown. Pressing a row sets `addressId`, which
 * opens the options, and from there the address is edited in the form or deleted in place. The
 * list's own path goes along in the navigation state, so the search and the form know where to
 * return.
 */
import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { useMatch } from '@/ui/Routes';
import { Section } from '@/ui/forms/rows/Section';
import { LoadFailure, Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { StepPage } from '@/ui/page/StepPage';
import { ACCOUNT_LIST } from '../navigation';
import { AddressOptions } from '../parts/AddressOptions';
import { AddressSources } from '../parts/AddressSources';
import { NextButton } from '../parts/NextButton';
import { addressSelect as texts } from '../texts';

/**
 * Joins the list load, the guard statuses and the store's own flags into the props of `Loadable`.
 * The store's `isLoading` counts just while there are no addresses, so a reload behind a filled
 * list leaves the rows on the screen instead of showing the skeleton.
 */
const useHistoryLoad = () => {
  const list = useLoad(requestAddressHistory);
  const statuses = useGuardStatuses();
  // A deletion reloads the list by itself. If that fails the list is empty, whereas a failed deletion keeps it.
  const { isLoading, error, addresses } = useAppSelector((state) => state.addressHistory);
  return {
    isLoading: list.isLoading || statuses.isLoading || (isLoading && !addresses.length),
    error: list.error || statuses.error || (list.isLoading || addresses.length ? '' : error),
    // Retries both loads, whichever of them failed.
    onRetry: () => Promise.all([list.onRetry(), statuses.onRetry()]),
  };
};

/** The address history: in the account settings, or as the last step before the credit check. */
export default function AddressSelect() {
  const dispatch = useAppDispatch();
  const list = useMatch().path;
  const isAccountPage = list === ACCOUNT_LIST;
  const page = useHistoryLoad();
  // While the months are unknown, `NextButton` stays disabled, so the page shows a failure with a
  // retry rather than leaving the renter stuck.
  const areMonthsKnown = useAppSelector((state) => state.addressHistory.UKAddressesMonthRequired !== undefined);
  const { confirmAdd } = useCreditCheckGuard();
  // Doubles as the switch for the options: an empty id keeps them closed.
  const [addressId, setAddressId] = useState('');

  const open = (to: string) => dispatch(push(to, { backToRTFlowURL: list }));
  // The search opens only if `confirmAdd` resolves to a truthy value. No `addressId` is handed on,
  // so the search leads to the form for a new address.
  const add = async () => (await confirmAdd()) && open('/address-history/search');
  const close = () => {
    void Analytics.logEvent('lcCreditCheckCancel');
    dispatch(backTo('/home'));
  };
  const back = () => dispatch(goBack(1, isAccountPage ? '/account/settings' : '/account-details/confirm'));

  return (
    <StepPage
      header={{ leftBtnText: texts.back, onLeftBtnPress: back, onCloseBtnPress: close, withHelp: false }}
      pageContent={{ title: isAccountPage ? texts.accountTitle : texts.title, titleTestID: 'address-list-label' }}
      message={isAccountPage ? undefined : { text: texts.message }}
      pageFooter={!isAccountPage && <NextButton isReady={!page.isLoading && !page.error} />}
    >
      <Section title={texts.listTitle} hasTopMargin hasBottomMargin={false} />
      <Loadable {...page} waiting={<Skeleton shape="cards" count={2} />}>
        <AddressSources handleSelect={setAddressId} onAddPress={add} />
        {!isAccountPage && !areMonthsKnown && <LoadFailure error={texts.rulesFailed} onRetry={page.onRetry} />}
      </Loadable>
      <AddressOptions
        addressId={addressId}
        onEdit={() => open(path('/address-history/edit/:addressId', { addressId }))}
        onClose={() => setAddressId('')}
      />
    </StepPage>
  );
}
