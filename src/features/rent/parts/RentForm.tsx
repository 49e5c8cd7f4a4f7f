import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IncomeStatus } from '@/core/domain/statuses';
import { fieldOf, Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { getRadioOptions } from '@/core/radioOptions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { frequencyRadio } from '@/core/texts/options';
import { AmountMismatch } from '@/features/evidence/shared/AmountMismatch';
import { amountTextOf, ItemAmount } from '@/features/evidence/shared/ItemAmount';
import { FormTitle } from '@/features/evidence/shared/ItemVerification';
import { hasOtherDrafts } from '@/features/evidence/shared/section';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { RentItem } from '@/state/types/rentRecords';
import { Select } from '@/ui/forms/Select';
import { toDetails, verificationTypeOf } from '../rules';
import type { RentValues } from '../rules';
import { rentDetails as texts } from '../texts';

/** One for each rent, since a form can outlive its page. */
export const rentFormOf = (id: string) => formName<RentValues>(`rentData:${id}`);

const Field = fieldOf<RentValues>();
const frequencies = getRadioOptions(frequencyRadio.options);
// An amount isn't saved without its frequency, so "Submit" would send the old one.
const frequencyChecks = [(frequency: unknown) => !frequency && errors.required];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginTop: 12 },
  field: { flexGrow: 1, flexBasis: 160 },
});

type Props = {
  item: RentItem;
  evidence: Evidence<'rent'>;
  warning: Warning;
  isWithoutBank: boolean;
  leave: () => unknown;
};

/** The amount and frequency, saved as they are typed. Submitting this form submits the rent. */
export const RentForm = ({ item, evidence, warning, isWithoutBank, leave }: Props) => {
  const dispatch = useAppDispatch();
  const isAnotherDue = useAppSelector((state) => hasOtherDrafts(state.rentDetails.items, item.id));
  // Taken once: a save's response must not replace what has been typed since.
  const [initial] = useState({ amount: amountTextOf(item), frequency: item.frequency });
  const form = rentFormOf(item.id);
  // An amount can't be saved before it has a frequency, so until then it waits in the form.
  const isKept = !item.frequency;
  const save = (values: RentValues) => evidence.saveDetails(toDetails(values));
  const goOn = (status: IncomeStatus) =>
    isAnotherDue
      ? leave()
      : dispatch(replace(`/success/rent${makeQuery({ verificationType: verificationTypeOf(status) })}`));

  return (
    <Form name={form} isAutosaved isKept={isKept} initial={initial} onSubmit={evidence.submit} onSuccess={goOn}>
      <FormTitle>{texts.formTitle}</FormTitle>
      <View style={styles.row}>
        <View style={styles.field}>
          <ItemAmount label={texts.amount} testID="rent_amount" onFocus={warning.checkForWarning()} onEdit={save} />
        </View>
        <View style={styles.field}>
          <Field
            name="frequency"
            control={Select}
            label={texts.frequency}
            items={frequencies}
            isRequired
            isTouchedOnEdit
            checks={frequencyChecks}
            disabled={warning.isGuarded}
            testID="rent_frequency"
            onEdit={(_, values) => save(values)}
          />
        </View>
      </View>
      <AmountMismatch form={form} item={item} isExcused={isWithoutBank || evidence.payments.length === 0} />
    </Form>
  );
};
