/*
 * Decides whether the renter's name may be edited and explains why when it may not. The check
 * reads the store's state; the dialog holds none, so the caller does the check, keeps the
 * visibility and clears it in `closeDialog`.
 */
import { TYPES, rightToRentStatuses } from '@/core/domain/statuses';
import { history } from '@/core/navigation/history';
import type { RootState } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Divider } from '@/ui/Divider';
import { LinkText, P } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';

const texts = {
  title: 'Unable to edit name',
  textFirstPart:
    'Your identity has been verified using Photo ID. If you need to update your identity, please visit the',
  rightToRent: 'Right to Rent',
  textSecondPart: 'section.',
};

/** A name that was verified against a photo ID can't be edited: show `RtrNameWarningDialog` instead. */
export const isNameLocked = ({ statuses: { passport } }: RootState) =>
  passport.rightToRentVerificationType === TYPES.AUTO &&
  passport.rightToRentVerificationStatus === rightToRentStatuses.VERIFIED;

/**
 * Replaces the current history entry instead of adding one, so going back from Right to Rent
 * doesn't return to the page that showed the dialog. It uses `history` directly and so needs no
 * `dispatch`.
 */
const openRightToRent = () => history.replace('/right-to-rent/overview');

export const RtrNameWarningDialog = ({ isVisible, closeDialog }: { isVisible: boolean; closeDialog: () => void }) => (
  <ConfirmationDialog isVisible={isVisible} title={texts.title} buttons={[{ text: CTA.close, onPress: closeDialog }]}>
    <P>
      {texts.textFirstPart} <LinkText onPress={openRightToRent}>{texts.rightToRent}</LinkText> {texts.textSecondPart}
    </P>
    <Divider mt={20} mb={15} />
  </ConfirmationDialog>
);
