import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useForm } from '@/core/forms/Form';
import type { FormName } from '@/core/forms/forms';
import { navigationCount } from '@/core/navigation/router';
import { CTA } from '@/core/texts/CTA';
import type { EvidenceKind } from '@/state/itemVerification';
import { StepFormButton } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { dialog, textsOf } from '../texts';

type Props = {
  evidence: { kind: EvidenceKind; isBusy: boolean; remove: () => Promise<unknown> };
  /** The amount's form, which "Submit" submits. The button is disabled while it is invalid. */
  form: FormName;
  canSubmit: boolean;
  /** Called once the item is deleted, if the renter is still on the page. */
  onDeleted: () => unknown;
  /** For analytics. */
  onDeleteStep?: (step: 'shown' | 'confirmed' | 'cancelled') => unknown;
};

const styles = StyleSheet.create({ submit: { flex: 1 } });

/** An item's `pageFooter`: delete, with its confirmation, and submit. */
export const EvidenceFooter = ({ evidence, form, canSubmit, onDeleted, onDeleteStep }: Props) => {
  const { isValid, isSubmitting, submit } = useForm(form);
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
        <StepFormButton
          text={CTA.submit}
          testID="submit-button"
          disabled={!canSubmit || !isValid}
          loading={isSubmitting || evidence.isBusy}
          onPress={submit}
        />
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
