/*
 * Lets the renter switch notification types on and off. Loading fills the store's preferences, and
 * the checkboxes are drawn from there. A change is sent to the back end through an action, with no
 * copy of the value kept here, so a box follows the store and not the press itself.
 */
import { useLoad } from '@/core/api/useLoad';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  requestNotificationPreferences,
  requestUpdateNotificationPreference,
} from '@/state/shared/notifications/actions';
import { Checkbox } from '@/ui/forms/Checkbox';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { runHandler } from '@/ui/runHandler';
import { notificationSettings as texts } from '../texts';

/**
 * Serves as both the texts and the filter: a preference shows only if its type is a key here, so
 * supporting another type takes a new entry.
 */
const dataByType = {
  MARKETING_EMAILS: { label: texts.marketingEmails, testID: 'email-notifications' },
  PUSH_NOTIFICATIONS: { label: texts.pushNotifications, testID: 'push-notifications' },
};

const headerOptions = { goBack: () => goBack(1, '/account/settings') };

export default function Notifications() {
  const dispatch = useAppDispatch();
  const page = useLoad(requestNotificationPreferences);
  // One loading flag covers the whole slice, so all boxes are disabled together while it is set.
  const { preferences, isLoading } = useAppSelector((state) => state.notifications);
  // The back end may know types that this release doesn't.
  const known = preferences.filter(({ type }) => type in dataByType);
  return (
    <>
      <ConnectedDialogHeader title={texts.topBarText} options={headerOptions} />
      <Page scrollable whiteBackground>
        <Loadable {...page}>
          {known.map(({ id, type, enabled: value }) => (
            <Checkbox
              key={id}
              {...dataByType[type]}
              disabled={isLoading}
              input={{
                value,
                // Sends the type with the wanted new state, not the preference's id. `void` marks
                // the promise as deliberately not awaited.
                onChange: (enabled) =>
                  void runHandler(() => dispatch(requestUpdateNotificationPreference({ type, enabled }))),
              }}
            />
          ))}
        </Loadable>
      </Page>
    </>
  );
}
