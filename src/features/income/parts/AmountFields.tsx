/*
 * Renders the amount and frequency inputs for one income, with a strip of estimated pay under
 * them. The inputs belong to an enclosing form: an edit in either hands all the form's values to
 * one save function, which reduces them to what may be stored and passes that to the evidence
 * object. The strip reads the income item and not the form, so it follows the stored income rather
 * than the text being typed. Both inputs also share one warning, which can step in before a change
 * is made.
 */
import { StyleSheet, View } from 'react-native';
import { pounds } from '@/core/formatters';
import { fieldOf } from '@/core/forms/Form';
import { getRadioOptions } from '@/core/radioOptions';
import { placeholders } from '@/core/texts/placeholders';
import { constants } from '@/core/theme';
import { FormTitle } from '@/features/evidence/shared/ItemVerification';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { IncomeItem } from '@/state/incomeDetails';
import { AmountField } from '@/ui/forms/AmountField';
import { Select } from '@/ui/forms/Select';
import { Loader } from '@/ui/loading/Loader';
import { Caption, NewPrimaryText, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { toDetails } from '../amountForm';
import type { AmountValues } from '../amountForm';
import { frequenciesOf } from '../rules';
import { amounts, details as texts } from '../texts';

const Field = fieldOf<AmountValues>();

/**
 * The negative side margin and the equal side padding of the strip cancel out: its background and
 * borders reach one safe area further out on both sides, while its text stays in line with the
 * rest of the page. Change the two together.
 */
const useStyles = createStyles((theme) => ({
  strip: {
    gap: 4,
    marginHorizontal: -constants.safeArea,
    paddingVertical: 16,
    paddingHorizontal: constants.safeArea,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.cream,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 25 },
  sum: { fontSize: 18, fontVariant: ['tabular-nums'] },
}));

const EstimatedPay = ({ item, isSaving }: { item: IncomeItem; isSaving: boolean }) => {
  const styles = useStyles();
  const { frequency = 'OTHER', estimatedPay } = item;
  // Both a missing frequency and 'OTHER' end as a false label, so the strip is left out where
  // there is no pay period to name. The fallback to 'OTHER' covers undefined only.
  const label = frequency !== 'OTHER' && frequenciesOf(item.source)[frequency];
  if (!label) return null;
  return (
    <View style={styles.strip}>
      <View style={styles.row}>
        <P small bold black>
          {texts.estimatedPay(label)}
        </P>
        {isSaving ? (
          <Loader size={22} />
        ) : (
          <NewPrimaryText style={styles.sum}>{estimatedPay === null ? '£-' : pounds(estimatedPay)}</NewPrimaryText>
        )}
      </View>
      <Caption>{texts.deductions}</Caption>
    </View>
  );
};

type Props = { item: IncomeItem; evidence: Evidence<'income'>; warning: Warning };

/** The yearly amount and how often it is paid, both saved as they are typed. */
export const AmountFields = ({ item, evidence, warning }: Props) => {
  const { title, label, placeholder } = amounts[item.source];
  // Needs the whole set of values, since an amount is valid only with a frequency. With "25000"
  // and no frequency, toDetails returns undefined; once both pass, it returns the number 25000
  // with the frequency.
  const save = (_: unknown, values: AmountValues) => evidence.saveDetails(toDetails(values, item));
  // While the warning is guarded, the select is disabled and a transparent touchable over it takes
  // the press and raises the warning. The touchable has to come after the field to lie on top of
  // it. The amount needs no such cover, as it asks for the warning on focus.
  return (
    <>
      <FormTitle>{title}</FormTitle>
      <AmountField<AmountValues>
        name="amount"
        label={label}
        placeholder={placeholder}
        prefix="£"
        isRequired
        mt={12}
        testID="income_salary"
        onFocus={warning.checkForWarning()}
        onEdit={save}
      />
      <View>
        <Field
          name="frequency"
          control={Select}
          label={texts.frequency}
          items={getRadioOptions(frequenciesOf(item.source) as Record<string, string>)}
          placeholder={{ label: placeholders.select.paymentFrequency }}
          isRequired
          disabled={warning.isGuarded}
          testID="income_frequency"
          onEdit={save}
        />
        {warning.isGuarded && (
          <Touchable label={texts.frequency} onPress={warning.checkForWarning()} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <EstimatedPay item={item} isSaving={evidence.isSavingDetails} />
    </>
  );
};
