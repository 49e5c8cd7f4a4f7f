import { useState } from 'react';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestLogout } from '@/state/shared/session/actions';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { SectionItem } from '@/ui/forms/rows/SectionItem';
import { menu as texts } from '../texts';

/** The menu's "Log out" row and its confirmation. */
export const LogoutItem = () => {
  const dispatch = useAppDispatch();
  const [isDialogOpen, setDialogOpen] = useState(false);
  const openDialog = () => {
    void Analytics.logEvent('logoutBtnPress');
    setDialogOpen(true);
  };
  const cancel = () => {
    void Analytics.logEvent('logoutCancelled');
    setDialogOpen(false);
  };
  const handleLogout = () => {
    void Analytics.logEvent('logoutConfirmed');
    return dispatch(requestLogout());
  };
  return (
    <>
      <SectionItem testID="account-log-out" title={texts.logout} onPress={openDialog} />
      <ConfirmationDialog
        isVisible={isDialogOpen}
        label={texts.logout}
        buttons={[
          { testID: 'logout-confirm', text: texts.logout, onPress: handleLogout },
          { testID: 'logout-cancel', text: CTA.cancel, type: 'tertiary', onPress: cancel },
        ]}
      />
    </>
  );
};
