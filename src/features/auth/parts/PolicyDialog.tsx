import { View } from 'react-native';
import type { LegalDocument } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { createStyles, useTheme } from '@/ui/theme';
import { policy as texts } from '../texts';

type Props = {
  isVisible: boolean;
  /** Opens a document. */
  setDocType: (type: LegalDocument) => void;
  onAccept: () => void;
  onDecline: () => void;
};

const list = [
  { text: texts.itemOne, type: 'privacy', testID: 'privacy_policy_id' },
  { text: texts.itemTwo, type: 'terms', testID: 'terms_and_conditions' },
] as const;

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
  buttons: { height: 16 },
}));

/** The policy to accept before the first sign-up. Only its two buttons close it. */
export const PolicyDialog = ({ isVisible, setDocType, onAccept, onDecline }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      title={texts.popupTitle}
      text={texts.popupSubTitle}
      withDivider
      buttons={[
        { text: texts.acceptButton, testID: 'accept', onPress: onAccept },
        { text: texts.doNotAcceptButton, testID: 'do_not_accept', type: 'tertiary', onPress: onDecline },
      ]}
    >
      {list.map(({ text, type, testID }) => (
        <Touchable key={type} label={text} testID={testID} onPress={() => setDocType(type)} style={styles.row}>
          <P black>{text}</P>
          <FontIcon name="chevron-right" size={27} color={theme.greyLighter} />
        </Touchable>
      ))}
      <View style={styles.buttons} />
    </ConfirmationDialog>
  );
};
