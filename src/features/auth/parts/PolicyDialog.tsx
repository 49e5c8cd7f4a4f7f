import { View } from 'react-native';
import type { LegalDocument } from '@/features/legal/shared/RedirectToTermsAndPrivacy';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { createStyles } from '@/ui/theme';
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
          <ArrowIcon />
        </Touchable>
      ))}
      <View style={styles.buttons} />
    </ConfirmationDialog>
  );
};
