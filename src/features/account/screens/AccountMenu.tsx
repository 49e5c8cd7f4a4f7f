/*
 * Lists the ways into the account pages, with rows that depend on the store. On mount it requests
 * the bank connections and, unless it is already on, the public link flag. The rows don't wait for
 * either: the selectors pick up the results and then mark the bank row or add the public link row.
 * A failed request is reported, and the menu stays usable.
 */
import { reportUnexpected } from '@/core/api/failures';
import { appVersion } from '@/core/api/http';
import { push } from '@/core/navigation/actions';
import { useLocation, useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { useOnMount } from '@/core/useOnMount';
import { isNative } from '@/platform/os';
import { getConnections } from '@/state/shared/banks/connections';
import { requestLeasecardFeatureEnabled } from '@/state/shared/publicLeasecard/actions';
import { useIsStaff } from '@/state/shared/session/useIsStaff';
import { P } from '@/ui/Text';
import { Section } from '@/ui/forms/rows/Section';
import { BankItem, SectionItem } from '@/ui/forms/rows/SectionItem';
import { ContentContainer } from '@/ui/page/containers';
import { LogoutItem } from '../parts/LogoutItem';
import { UserProfileHeader } from '../shared/UserProfileHeader';
import { menu as texts } from '../texts';

export default function AccountMenu() {
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  const { from } = useNavigationState<{ from: string }>();
  // Gates just the test settings row at the end of the list.
  const isDeveloper = useIsStaff();
  // Read twice for different ends: on mount, a falsy value triggers the request, and on each
  // render it decides whether the public link row exists.
  const hasPublicLink = useAppSelector((state) => state.systemSettings.publicLeasecardFeatureEnabled);
  // One connection with a status other than `ACTIVE` is enough to mark the bank row. An empty list
  // gives false, so no warning shows before there are connections.
  const hasBankError = useAppSelector((state) => state.plaidConnections.data.some(({ status }) => status !== 'ACTIVE'));
  // The two requests run side by side, each with its own `catch`, so that a failure of one neither
  // stops the other nor goes unhandled.
  useOnMount(() => {
    dispatch(getConnections()).catch(reportUnexpected);
    // The tabs load this flag, but a link or a reload skips them.
    if (!hasPublicLink) dispatch(requestLeasecardFeatureEnabled()).catch(reportUnexpected);
  });

  // Settings and subscription get `from` passed on, so that a close link there can lead to where
  // the renter came from before the menu. Help gets this page's own path instead.
  const open = (path: string, state?: object) => () => dispatch(push(path, state));
  return (
    <UserProfileHeader
      documentTitle={texts.title}
      userNameTestID="account-user-name"
      closeButtonTestID="account-close-button"
    >
      <Section hasBottomMargin={false}>
        <SectionItem
          testID="account-settings"
          title={texts.accountSettings}
          onPress={open('/account/settings', { from })}
        />
        <SectionItem
          testID="account-subscription"
          title={texts.subscriptionSettings}
          onPress={open('/account/subscription', { from })}
        />
        <SectionItem testID="account-help" title={texts.help} onPress={open('/help', { pathname })} />
        <BankItem
          testID="connected-bank-settings"
          title={texts.accountBanks}
          onPress={open('/account/banks')}
          {...(hasBankError && { status: 'required', subTitle: errors.needsReconnect })}
        />
        {hasPublicLink && (
          <SectionItem
            testID="public-url-settings"
            title={texts.publicURLSettings}
            onPress={open('/account/public-url-settings')}
          />
        )}
        <LogoutItem />
        {isDeveloper && (
          <SectionItem testID="test-settings" title={texts.testSettings} onPress={open('/test-settings')} />
        )}
      </Section>
      {isNative && (
        <ContentContainer smallPadding>
          <P>{`${texts.version}: ${appVersion}`}</P>
        </ContentContainer>
      )}
    </UserProfileHeader>
  );
}
