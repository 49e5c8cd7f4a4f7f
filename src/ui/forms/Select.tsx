import { useId, useState } from 'react';
import { View } from 'react-native';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { FontIcon } from '@/ui/FontIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { FieldFrame, LINE_HEIGHT, errorOf } from './FieldFrame';
import { Picker } from './Picker';
import type { PickerItem, PickerValue } from './Picker';
import { useFocusTarget } from './useFocusTarget';

export type SelectProps = {
  /** It never reports blur, so its error shows only after submit. */
  input: ControlInput<PickerValue>;
  meta?: ControlMeta;
  items: readonly PickerItem[];
  label: string;
  /** A note under the field, in the error's position. */
  hint?: string;
  isRequired?: boolean;
  /** Omits the required mark from the label. */
  labelDisabled?: boolean;
  /** The empty option, such as "Choose Month"; its value is null. */
  placeholder?: Partial<PickerItem>;
  disabled?: boolean;
  /** Uses the disabled style. */
  visualizeDisabled?: boolean;
  /** The height of the value's line. */
  inputContainerHeight?: number;
  /** In the browser: what autofill may put here, such as "country". */
  autoComplete?: string;
  testID?: string;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles((theme) => ({
  // Behind the control, which receives the tap.
  chevron: { position: 'absolute', right: 0, bottom: 0, color: theme.greyLight },
  dimmed: { opacity: 0.6 },
}));

/** A select: a sheet on phones, a native `<select>` in browsers. */
export const Select = (props: SelectProps) => {
  const { input, meta, items, label, isRequired, labelDisabled, disabled, visualizeDisabled, testID } = props;
  const { placeholder, inputContainerHeight: height = LINE_HEIGHT, mt = 0, mb = 0 } = props;
  const styles = useStyles();
  const theme = useTheme();
  const id = useId();
  const [isFocused, setFocused] = useState(false);
  const frame = useFocusTarget(input.fieldId);

  const error = errorOf(meta);
  const chosen = items.find(({ value }) => `${value}` === `${input.value ?? ''}`);
  return (
    <FieldFrame
      ref={frame}
      isLocked={meta?.isLocked}
      id={id}
      label={label}
      isRequired={isRequired && !labelDisabled}
      isFocused={isFocused}
      error={error}
      hint={props.hint}
      style={[{ marginTop: mt, marginBottom: mb }, disabled && visualizeDisabled && styles.dimmed]}
    >
      <FontIcon name="chevron-down" size={20} style={[styles.chevron, { lineHeight: height }]} />
      <View testID={testID} style={{ flex: 1 }}>
        <Picker
          id={id}
          name={input.name}
          autoComplete={props.autoComplete}
          label={label}
          items={items}
          placeholder={{ label: placeholder?.label ?? '', value: placeholder?.value ?? null }}
          chosen={chosen}
          onChoose={(value) => {
            if (value !== input.value) input.onChange(value);
          }}
          onFocus={() => {
            setFocused(true);
            input.onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          disabled={disabled}
          isRequired={isRequired}
          error={error}
          testID={typeof chosen?.value === 'string' ? chosen.label : undefined}
          color={chosen ? theme.black : theme.greyLight}
          height={height}
        />
      </View>
    </FieldFrame>
  );
};
