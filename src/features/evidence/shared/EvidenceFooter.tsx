import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useForm } from '@/core/forms/Form';
import type { FormName } from '@/core/forms/forms';
import { navigationCount } from '@/core/navigation/router';
import { CTA } from '@/core/texts/CTA';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { LongShield } from '@/ui/Shield';
import { ErrorText, LinkText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import type { Evidence } from './useEvidence';
import { dialog, saving, textsOf } from '../texts';

type Props = {
  evidence: Pick<Evidence, 'kind' | 'isBusy' | 'isUnsaved' | 'finish' | 'remove'>;
  /** The amount's form, which "Submit" submits. The button is disabled while it is invalid. */
  form: FormName;
  canSubmit: boolean;
  /** Called once the item is deleted, if the renter is still on the page. */
  onDeleted: () => unknown;
  /** For analytics. */
  onDeleteStep?: (step: 'shown' | 'confirmed' | 'cancelled') => unknown;
};

const styles = StyleSheet.create({
  submit: { flex: 1 },
  unsaved: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center', columnGap: 8 },
});

/** An item's `pageFooter`: delete, with its confirmation, and submit. */
export const EvidenceFooter = ({ evidence, form, canSubmit, onDeleted, onDeleteStep }: Props) => {
  const { isSubmitting } = useForm(form);
  const [isAsking, setAsking] = useState(false);
  const texts = textsOf(evidence.kind);

  const ask = () => {
    setAsking(true);
    onDeleteStep?.('shown');
  };
  const cancel = () => {
    setAsking(false);
    onDeleteStep?.('cancelled');
  };
  const remove = async () => {
    const place = navigationCount();
    onDeleteStep?.('confirmed');
    await evidence.remove().finally(() => setAsking(false));
    if (place === navigationCount()) onDeleted();
  };

  return (
    <>
      <View testID="address-details-delete-address">
        <TouchableIcon
          icon="trash"
          size={24}
          ph={10}
          pv={10}
          label={CTA.delete}
          disabled={isSubmitting}
          onPress={ask}
        />
      </View>
      <View testID="address-details-done-button" style={styles.submit}>
        {evidence.isUnsaved && (
          <View role="status" style={styles.unsaved}>
            <ErrorText>{saving.failed}</ErrorText>
            <LinkText onPress={evidence.finish}>{CTA.tryAgain}</LinkText>
          </View>
        )}
        <StepSubmitButton
          form={form}
          text={CTA.submit}
          testID="submit-button"
          disabled={!canSubmit}
          loading={evidence.isBusy}
        />
        {/* It lies where the step before was saved. */}
        <LongShield />
      </View>
      <ConfirmationDialog
        isVisible={isAsking}
        onRequestClose={cancel}
        onBackdropPress={cancel}
        title={dialog.title}
        text={texts.removal}
        withDivider
        buttons={[
          { text: texts.remove, testID: texts.removeTestID, onPress: remove },
          { text: CTA.cancel, type: 'tertiary', testID: `${texts.removeTestID}-cancel`, onPress: cancel },
        ]}
      />
    </>
  );
};
