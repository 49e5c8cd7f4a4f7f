import { useId, useState } from 'react';
import { View } from 'react-native';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { FontIcon } from '@/ui/FontIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { FieldFrame, LINE_HEIGHT, errorOf } from './FieldFrame';
import { Picker } from './Picker';
import type { PickerItem, PickerValue } from './Picker';

export type SelectProps = {
  /** It reports no blur: a field shows its error once its form was submitted. */
  input: ControlInput<PickerValue>;
  meta?: ControlMeta;
  items: readonly PickerItem[];
  label: string;
  isRequired?: boolean;
  /** Leaves the mark out of the label although the field is required. */
  labelDisabled?: boolean;
  /** Stands for no choice: "Choose Month", with null as the value. */
  placeholder?: Partial<PickerItem>;
  disabled?: boolean;
  /** Shows that it is disabled. */
  visualizeDisabled?: boolean;
  /** Of the line that holds the choice. */
  inputContainerHeight?: number;
  testID?: string;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles((theme) => ({
  // Behind the control, which hears the tap.
  chevron: { position: 'absolute', right: 0, bottom: 0, color: theme.greyLight },
  dimmed: { opacity: 0.6 },
}));

/** Chooses one of a list: on phones from a sheet, in browsers with their own select. */
export const Select = (props: SelectProps) => {
  const { input, meta, items, label, isRequired, labelDisabled, disabled, visualizeDisabled, testID } = props;
  const { placeholder, inputContainerHeight: height = LINE_HEIGHT, mt = 0, mb = 0 } = props;
  const styles = useStyles();
  const theme = useTheme();
  const id = useId();
  const [isFocused, setFocused] = useState(false);

  const error = errorOf(meta);
  const chosen = items.find(({ value }) => `${value}` === `${input.value ?? ''}`);
  return (
    <FieldFrame
      id={id}
      label={label}
      isRequired={isRequired && !labelDisabled}
      isFocused={isFocused}
      error={error}
      style={[{ marginTop: mt, marginBottom: mb }, disabled && visualizeDisabled && styles.dimmed]}
    >
      <FontIcon name="chevron-down" size={20} style={[styles.chevron, { lineHeight: height }]} />
      <View testID={testID} style={{ flex: 1 }}>
        <Picker
          id={id}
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
