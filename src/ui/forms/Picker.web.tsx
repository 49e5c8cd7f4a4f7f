/*
 * Draws the browser's dropdown from a list of items plus a placeholder option. Options carry the
 * item's position, not its value, because the DOM turns option values into strings; on change the
 * position is looked up again, so onChoose gets the item's value with its original type.
 */
import { faces } from '@/ui/fonts';
import type { PickerProps } from './Picker';
import { LABEL_HEIGHT, noteOf } from './FieldFrame';

/**
 * The top padding leaves room for the field's label, and the 22px on the right keeps long text off
 * the chevron that Select draws behind this transparent control.
 */
const bare = {
  width: '100%',
  minWidth: 0,
  margin: 0,
  padding: `${LABEL_HEIGHT}px 22px 0 0`,
  textOverflow: 'ellipsis',
  border: 0,
  borderRadius: 0,
  outline: 'none',
  appearance: 'none',
  background: 'transparent',
  ...faces.regular,
  fontSize: 16,
} as const;

/** A native `<select>`, for its arrow keys, type-ahead and mobile picker. */
export const Picker = (props: PickerProps) => {
  // The placeholder has position -1: items[-1] is undefined, so choosing it reports
  // placeholder.value.
  const { id, items, placeholder, chosen, onChoose, onFocus, onBlur, disabled, isRequired, error, testID } = props;
  return (
    <select
      id={id}
      name={props.name}
      autoComplete={props.autoComplete ?? 'off'}
      data-testid={testID}
      aria-required={isRequired}
      aria-invalid={Boolean(error)}
      aria-describedby={noteOf(id)}
      disabled={disabled}
      value={chosen ? items.indexOf(chosen) : -1}
      onChange={({ target }) => onChoose((items[Number(target.value)] ?? placeholder).value)}
      onFocus={onFocus}
      onBlur={onBlur}
      style={{
        ...bare,
        height: LABEL_HEIGHT + props.height,
        color: props.color,
        cursor: disabled ? 'default' : 'pointer',
      }}
    >
      <option value={-1} hidden={!placeholder.label}>
        {placeholder.label}
      </option>
      {items.map((item, index) => (
        <option key={index} value={index}>
          {item.label}
        </option>
      ))}
    </select>
  );
};
