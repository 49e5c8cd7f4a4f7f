import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { StepPage } from '@/ui/page/StepPage';
import { addAffordabilityBills, updateAffordabilityBills } from '../actions';
import type { Bills } from '../api';
import { CALCULATOR_PATH, GATE_PATH } from '../constants';
import { BillSlider } from '../parts/BillSlider';
import { useIsRecordMissing } from '../parts/useIsRecordMissing';
import { BILL_KINDS, exceedsIncome, haveChanged, toBills, totalOf } from '../rules';
import type { BillKind } from '../rules';
import { bills as texts } from '../texts';

const styles = StyleSheet.create({ sliders: { gap: 16, paddingTop: 24 } });

export default function AddBills() {
  const dispatch = useAppDispatch();
  const { billInfo, trackerInfo, isBillInitiated, isLoading } = useAppSelector((state) => state.rentAffordability);
  // Only what the renter has moved, so that a late response can't reset a slider.
  const [moved, setMoved] = useState<Partial<Bills>>({});
  const isRecordMissing = useIsRecordMissing();
  if (isRecordMissing) return <Redirect to={GATE_PATH} />;

  const amounts = { ...billInfo, ...moved };
  const bills = toBills(amounts);
  const canSave = isBillInitiated ? haveChanged(bills, toBills(billInfo)) : totalOf(bills) > 0;
  const onSlide = (kind: BillKind, amount: number) => setMoved((others) => ({ ...others, [kind]: amount }));

  const save = async () => {
    logs.addBillsTapped();
    if (exceedsIncome(bills, trackerInfo)) {
      ToastController.showError({ title: texts.exceedsIncome });
      return;
    }
    setMoved(bills);
    await dispatch((isBillInitiated ? updateAffordabilityBills : addAffordabilityBills)(bills));
  };

  return (
    <StepPage
      whiteBackground
      customHeader={<ModalHeader noBorder onClosePress={() => dispatch(replace(CALCULATOR_PATH))} />}
      pageContent={{ title: texts.title, text: texts.instructions }}
      pageFooter={
        <Button
          text={isBillInitiated ? texts.update : texts.add}
          disabled={!canSave}
          loading={isLoading}
          onPress={save}
        />
      }
    >
      <View style={styles.sliders}>
        {BILL_KINDS.map((kind) => (
          <BillSlider key={kind} kind={kind} billValue={amounts[kind]} onSlide={onSlide} />
        ))}
      </View>
    </StepPage>
  );
}
