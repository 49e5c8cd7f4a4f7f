import { checkAmount } from '@/core/validation/amountValidation';
import type { VerifiableItem } from '@/state/types/rentRecords';
import { AmountField } from '@/ui/forms/AmountField';
import { placeholder } from '../texts';

const checks = [checkAmount];

export const hasAmount = ({ amount }: VerifiableItem) => (amount ?? 0) >= 1;

/** The field's initial value. */
export const amountTextOf = (item: VerifiableItem) => (hasAmount(item) ? String(item.amount) : '');

type Props<Values> = { label: string; testID: string; onFocus: () => void; onEdit: (values: Values) => void };

/** The field `amount` of a rent or savings item, in whole pounds. */
export const ItemAmount = <Values,>({ onEdit, ...props }: Props<Values>) => (
  <AmountField
    {...props}
    name="amount"
    prefix="£"
    placeholder={placeholder}
    isRequired
    checks={checks}
    onEdit={(_, values) => onEdit(values as Values)}
  />
);
