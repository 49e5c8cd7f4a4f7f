/*
 * Offers open banking and, below it, a way round it that a dialog questions first. The caller
 * supplies the main button as children, and the flow picks the texts, event and test IDs of the
 * rest. Accepting in the dialog calls onOpenBanking and declining calls onWithoutBank, while
 * dismissing it calls neither.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { fileUploadSectionIDs } from '@/features/evidence/shared/rules';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import type { Flow } from '../flows';
import { rentVerify as texts, withoutBank } from '../texts';

/**
 * confirmTestID is spelled out as undefined so that both entries have one shape and can be read by
 * flow.
 */
const flows = {
  EXTENDED: { event: 'lcRentManualEvidenceTap', testID: fileUploadSectionIDs.uploadExpander, confirmTestID: undefined },
  SIMPLE: {
    event: 'lcRentCannotVerifyWithOBTap',
    testID: 'unable-to-verify-button',
    confirmTestID: 'cancel-delete-button',
  },
} as const;

/**
 * Exported for Verify, whose note button turns the bank down without this dialog but counts as the
 * same tap.
 */
export const logWithoutBankTap = (flow: Flow) => void Analytics.logEvent(flows[flow].event);

type Props = {
  flow: Flow;
  onOpenBanking: () => unknown;
  onWithoutBank: () => void;
  /** The button that starts open banking. */
  children: ReactNode;
};

/** The first choice: open banking or, after a second thought, the flow's other way. */
export const StartButtons = ({ flow, onOpenBanking, onWithoutBank, children }: Props) => {
  const [isAsking, setAsking] = useState(false);
  const { button, text, confirm } = withoutBank[flow];
  const close = () => setAsking(false);
  // The tap is logged here, when the dialog opens, so decline logs just the confirmation.
  const ask = () => {
    setAsking(true);
    logWithoutBankTap(flow);
    void Analytics.logEvent('dialogLcRentConfirmNoOBShown');
  };
  const accept = () => {
    onOpenBanking();
    void Analytics.logEvent('dialogLcRentConfirmNoOBAutoTap');
  };
  // onWithoutBank sets isWithoutBank in RentPage, after which layoutOf no longer chooses 'start'
  // for a fresh draft and this component goes away.
  const decline = () => {
    close();
    onWithoutBank();
    void Analytics.logEvent('dialogLcRentConfirmNoOBManualTap');
  };

  return (
    <View>
      {children}
      <Button type="tertiary" height="medium" fontSize={14} text={button} testID={flows[flow].testID} onPress={ask} />
      <ConfirmationDialog
        isVisible={isAsking}
        onRequestClose={close}
        onBackdropPress={close}
        title={texts.areYouSure}
        text={text}
        buttons={[
          { text: texts.chooseOpenBanking, height: 'medium', fontSize: 16, onPress: accept },
          { text: confirm, type: 'tertiary', fontSize: 16, testID: flows[flow].confirmTestID, onPress: decline },
        ]}
      />
    </View>
  );
};
