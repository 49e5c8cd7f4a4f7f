/*
 * Lays out short options as toggle buttons bound to one form field. The selection is not kept
 * here: each render compares the options with input.value, and a press sends the option's value to
 * input.onChange, so the fill moves only once the new value comes back through input. A locked
 * field gets the locked style on the whole frame.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { isWeb } from '@/platform/os';
import { PrimaryText, StyledText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Choice } from './Choice';
import { lockedStyle } from './FieldFrame';
import { Fill } from './Fill';
import type { RadioOption, RadioValue } from './RadioGroup';
import { useFocusTarget } from './useFocusTarget';

type Props = {
  input: ControlInput<RadioValue>;
  /** Its error is not shown. */
  meta?: ControlMeta;
  /**
   * Values must differ as text, since `${value}` is the React key: 1 and "1" in one list would
   * clash.
   */
  options: readonly Omit<RadioOption, 'children'>[];
  title?: string;
  isRequired?: boolean;
  /** Makes the buttons 5 points shorter. */
  btnHeight?: number;
  minWidth?: number;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles((theme) => ({
  title: { marginBottom: 10, color: theme.black },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.primary,
    overflow: 'hidden',
  },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: theme.primary },
  text: { color: theme.primaryText, fontSize: 16, textAlign: 'center' },
  textOnFill: { color: theme.white },
}));

type LabelButtonProps = { label?: string; isChosen: boolean; testID?: string };

/**
 * The text turns white when chosen because the Fill behind it then has the primary colour; both
 * must follow the same isChosen.
 */
export const LabelButton = ({ label, isChosen, testID }: LabelButtonProps) => {
  const styles = useStyles();
  return (
    <StyledText testID={testID} style={[styles.text, isChosen && styles.textOnFill]}>
      {label}
    </StyledText>
  );
};

/** A single-choice question whose short options are toggle buttons. */
export const RadioButtonsGroup = (props: Props) => {
  // A zero flex basis shares each line equally among its buttons, and minWidth decides when they
  // wrap: with the default 50 and gaps of 10, three buttons need 50 * 3 + 10 * 2 = 170 points to
  // stay on one line. The default btnHeight of 60 gives a minimum height of 55.
  const { input, options, title, isRequired, btnHeight = 60, minWidth = 50, mt = 0, mb = 40 } = props;
  const styles = useStyles();
  // One id for all the options here, different for each mounted group, so that two questions on a
  // screen don't share a group.
  const group = useId();
  const frame = useFocusTarget(input.fieldId);
  return (
    <View
      ref={frame}
      role="radiogroup"
      aria-label={title}
      style={[{ width: '100%', marginTop: mt, marginBottom: mb }, props.meta?.isLocked && lockedStyle]}
    >
      {title ? <PrimaryText style={styles.title}>{`${title}${isRequired ? '*' : ''}`}</PrimaryText> : null}
      <View style={styles.row}>
        {options.map(({ value, label, testID }) => {
          // Strict comparison: a field holding "1" doesn't select the option 1, and an unset field
          // selects nothing.
          const isChosen = value === input.value;
          return (
            <View key={`${value}`} style={[styles.place, { minWidth }]}>
              <Choice
                kind="radio"
                group={group}
                isChosen={isChosen}
                label={isWeb ? undefined : label}
                onPress={() => input.onChange(value)}
                style={[styles.button, { minHeight: btnHeight - 5 }]}
              >
                <Fill isFilled={isChosen} style={styles.fill} />
                <LabelButton label={label} isChosen={isChosen} testID={testID} />
              </Choice>
            </View>
          );
        })}
      </View>
    </View>
  );
};
