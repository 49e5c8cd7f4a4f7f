import { StyleSheet, View } from 'react-native';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { Form } from '@/core/forms/Form';
import { changeField, formName, selectForm } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { Redirect } from '@/ui/Routes';
import { SubmitButton } from '@/ui/forms/SubmitButton';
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

const billsForm = formName<Partial<Bills>>('AffordabilityBills');

const styles = StyleSheet.create({ sliders: { gap: 16, paddingTop: 24 } });

export default function AddBills() {
  const dispatch = useAppDispatch();
  const { billInfo, trackerInfo, isBillInitiated, isLoading } = useAppSelector((state) => state.rentAffordability);
  // Only what the renter has moved, so that a late response can't reset a slider. The form keeps it through an outage.
  const moved = useAppSelector((state) => selectForm(state, billsForm).values);
  const isRecordMissing = useIsRecordMissing();
  if (isRecordMissing) return <Redirect to={GATE_PATH} />;

  const amounts = { ...billInfo, ...moved };
  const bills = toBills(amounts);
  const canSave = isBillInitiated ? haveChanged(bills, toBills(billInfo)) : totalOf(bills) > 0;
  const onSlide = (kind: BillKind, amount: number) => dispatch(changeField(billsForm, kind, amount));

  const save = async () => {
    logs.addBillsTapped();
    if (exceedsIncome(bills, trackerInfo)) {
      ToastController.showError({ title: texts.exceedsIncome });
      return;
    }
    await dispatch((isBillInitiated ? updateAffordabilityBills : addAffordabilityBills)(bills));
  };

  return (
    <Form name={billsForm} onSubmit={save}>
      <StepPage
        whiteBackground
        customHeader={<ModalHeader noBorder onClosePress={() => dispatch(replace(CALCULATOR_PATH))} />}
        pageContent={{ title: texts.title, text: texts.instructions }}
        pageFooter={
          <SubmitButton text={isBillInitiated ? texts.update : texts.add} disabled={!canSave} loading={isLoading} />
        }
      >
        <View style={styles.sliders}>
          {BILL_KINDS.map((kind) => (
            <BillSlider key={kind} kind={kind} billValue={amounts[kind]} onSlide={onSlide} />
          ))}
        </View>
      </StepPage>
    </Form>
  );
}
