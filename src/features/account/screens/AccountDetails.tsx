/*
 * Shows the renter's details and the way to the notification, legal and deletion pages. The
 * addresses load on mount, and the page waits until both they and the signed-in user have finished
 * loading. An address error is blanked for `Loadable` and turned into a retry handler for
 * `PersonalDetails`, so the rest still renders. The route decides how the header's back and close
 * links behave.
 */
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { useLocation, useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Section } from '@/ui/forms/rows/Section';
import { AccountItem } from '@/ui/forms/rows/SectionItem';
import { Loadable } from '@/ui/loading/Loadable';
import { ContentContainer } from '@/ui/page/containers';
import { loadAccountDetails } from '../actions';
import { PersonalDetails } from '../parts/PersonalDetails';
import { useDeleteEntry } from '../parts/useDeleteEntry';
import { UserProfileHeader } from '../shared/UserProfileHeader';
import { accountSettings as texts, menu } from '../texts';

export default function AccountDetails() {
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  // The marker is looked for anywhere in the path itself, not among query parameters or navigation
  // state.
  const isPartnerFlow = pathname.includes('isPartnerFlow');
  // Opened from the credit report or a partner's page, back returns there rather than to the account menu.
  const isOutsideAccount = isPartnerFlow || pathname.startsWith('/dovrel-prem');
  // Handed back to `/account` with the back link, because the menu's close link reads `from`
  // there. Without it, closing the menu after a visit here would lead to `/home`.
  const { from } = useNavigationState<{ from: string }>();
  // Spread into the delete row below, which names no press handler of its own: what a press does
  // is decided by the hook.
  const deleteEntry = useDeleteEntry();
  const addresses = useLoad(loadAccountDetails);
  const isUserLoading = useAppSelector((state) => state.auth.isLoading);

  // Builds a press handler and navigates only when that is called, so `open(...)` can be used
  // directly while rendering.
  const open = (path: string, state?: object) => () => dispatch(push(path, state));
  // With `options` undefined the header's back link takes one step back. Close does so only in the
  // partner flow; under `/dovrel-prem` it still goes to `from`, or to `/home` without one.
  return (
    <UserProfileHeader
      documentTitle={menu.accountSettings}
      hasBackIcon
      goBackOnClose={isPartnerFlow}
      options={isOutsideAccount ? undefined : { onBack: () => dispatch(backTo('/account', { from })) }}
      userNameTestID="settings-user-fullName"
      backButtonTestID="settings-back"
      closeButtonTestID="settings-close"
    >
      {/* Failed addresses show in their own row, so that the other settings stay within reach. */}
      <Loadable {...addresses} error="" isLoading={addresses.isLoading || isUserLoading}>
        <ContentContainer>
          <PersonalDetails onRetryAddresses={addresses.error ? addresses.onRetry : undefined} />
          <Section title={texts.settings} titleTestID="settings-title">
            <AccountItem
              testID="settings-notifications"
              title={texts.notifications}
              onPress={open('/account/settings/notification')}
            />
          </Section>
          <Section title={texts.privacyAndLegal} titleTestID="privacy-legal-title" hasBottomMargin={false}>
            <AccountItem
              testID="settings-legal-docs"
              title={texts.legalDocs}
              onPress={open('/account/settings/legal')}
            />
            <AccountItem testID="settings-delete-account" title={texts.deleteAccount} {...deleteEntry} />
          </Section>
        </ContentContainer>
      </Loadable>
    </UserProfileHeader>
  );
}
