/*
 * Renders a form field as a vertical list of radio rows with a title and an error note. Both
 * exported lists go through the generic Group and differ in two functions: one draws the content
 * beside the circle, the other gives the option's accessible name. Group finds the chosen row by
 * comparing option values with input.value, and a pressed row reports its value and then a blur to
 * the form. The selection itself lives in the form, not here.
 */
import { useId } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { StyledText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Choice } from './Choice';
import { FieldNote, errorOf, isRightText, lockedStyle } from './FieldFrame';
import { PaymentRow, describePayment } from './PaymentRadioLabel';
import type { Payment, PaymentTestIDs } from './PaymentRadioLabel';
import { RadioCircle } from './RadioCircle';
import { Section } from './rows/Section';
import { useFocusTarget } from './useFocusTarget';

/**
 * Group uses the value's text as the React key, so values in one list must also differ as text:
 * true and "true" would clash.
 */
export type RadioValue = string | number | boolean;

export type RadioOption = {
  /** Compared strictly with the field's value: "true" is not `true`. */
  value: RadioValue;
  label?: string;
  testID?: string;
  /** Shown under the option. */
  children?: ReactNode;
};

/**
 * What the form hands to a control. Without meta the group is neither locked nor in error.
 */
type Binding = { input: ControlInput<RadioValue>; meta?: ControlMeta };

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: constants.safeArea },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 15 },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  label: { flexShrink: 1, flexGrow: 1, paddingVertical: 17, color: theme.black, fontSize: 16, lineHeight: 21 },
  head: { flexDirection: 'column', alignItems: 'flex-start', gap: 4, width: '100%' },
  title: { color: theme.black },
  inError: { color: theme.errorText },
  note: { minHeight: 0, paddingTop: 0, paddingBottom: 0 },
  // Positioned in the margin below the section, so that an error doesn't change its height.
  noteInMargin: { minHeight: 40, marginTop: -30, paddingTop: 8 },
}));

/**
 * Grows to push the circle to the row's far end, and shrinks so that long text wraps instead of
 * pushing it out. One line of text makes a row of 17 + 21 + 17 = 55 points.
 */
export const Label = ({ label, testID }: Pick<RadioOption, 'label' | 'testID'>) => (
  <StyledText testID={testID} style={useStyles().label}>
    {label}
  </StyledText>
);

/**
 * Generic over the option, so that a list with richer options, such as payments, gets its own
 * fields in both functions without casts.
 */
type LabelProps<Option> = {
  /** Renders the content beside the circle. */
  renderLabel: (option: Option) => ReactNode;
  /** The option's accessible name. */
  describe: (option: Option) => string | undefined;
};

type RowProps<Option> = LabelProps<Option> &
  Pick<ControlInput<RadioValue>, 'onChange' | 'onBlur'> & {
    option: Option;
    group: string;
    isChosen: boolean;
    /**
     * The divider is a row's top border, so the first row goes without: three options have two
     * lines between them.
     */
    isFirst: boolean;
  };

/** A component, so that a choice renders only the two options that it changes. */
const Row = <Option extends RadioOption>(props: RowProps<Option>) => {
  const { option, group, isChosen, isFirst, onChange, onBlur, renderLabel, describe } = props;
  const styles = useStyles();
  // The value is reported before the blur, so that whatever the form does on blur comes after the
  // change. Choosing counts as leaving the field, as a radio row has no later moment of its own to
  // report.
  const choose = () => {
    onChange(option.value);
    onBlur?.();
  };
  return (
    <>
      <Choice
        kind="radio"
        group={group}
        isChosen={isChosen}
        label={describe(option)}
        onPress={choose}
        style={[styles.row, !isFirst && styles.line]}
      >
        {renderLabel(option)}
        <RadioCircle isChosen={isChosen} />
      </Choice>
      {option.children}
    </>
  );
};

type GroupProps<Option> = Binding & {
  options: readonly Option[];
  /**
   * Also the accessible name of the whole group, so it is needed even when withoutTitle hides the
   * visible title.
   */
  label: string;
  isRequired?: boolean;
  withoutTitle?: boolean;
  hasTopMargin?: boolean;
  hasBottomMargin?: boolean;
  /** Lines above and below the options. */
  withBorder?: boolean;
  /** Font size of the title. */
  fs?: number;
  /** Applies to the title. */
  testID?: string;
};

const Group = <Option extends RadioOption>(props: GroupProps<Option> & LabelProps<Option>) => {
  const {
    input,
    meta,
    options,
    label,
    isRequired,
    withoutTitle,
    withBorder,
    fs = 14,
    testID,
    renderLabel,
    describe,
  } = props;
  // The bottom margin also decides where the note goes. With it, the note is pulled up 30 points
  // into the margin and, being at least 40 high, reaches 10 points past it; without it, the note
  // follows the section with no minimum height.
  const { hasTopMargin = true, hasBottomMargin = true } = props;
  const styles = useStyles();
  // Links the radiogroup to its FieldNote through aria-describedby, in browsers only. It is
  // separate from the id below, which ties the options together.
  const id = useId();
  const group = useId();
  const frame = useFocusTarget(input.fieldId);
  // One error has three uses: it colours the title, goes to FieldNote, and goes to Section only if
  // isRightText accepts it.
  const error = errorOf(meta);
  // The line height follows the font size, so the default 14 gives 16. The asterisk is only in
  // this visible text; the group's aria-label stays the plain label.
  const title = (
    <StyledText testID={testID} style={[styles.title, { fontSize: fs, lineHeight: fs + 2 }, error && styles.inError]}>
      {`${label} ${isRequired ? '*' : ''}`}
    </StyledText>
  );
  return (
    <View
      ref={frame}
      style={meta?.isLocked && lockedStyle}
      role="radiogroup"
      aria-label={label}
      aria-describedby={isWeb ? id : undefined}
    >
      <Section
        title={withoutTitle ? undefined : title}
        error={isRightText(error) ? error : undefined}
        styles={styles.head}
        hasTopMargin={hasTopMargin}
        hasBottomMargin={hasBottomMargin}
        withBorder={withBorder}
      >
        <View style={styles.list}>
          {options.map((option, index) => (
            <Row
              key={`${option.value}`}
              option={option}
              group={group}
              isChosen={option.value === input.value}
              isFirst={index === 0}
              onChange={input.onChange}
              onBlur={input.onBlur}
              renderLabel={renderLabel}
              describe={describe}
            />
          ))}
        </View>
      </Section>
      <FieldNote id={id} error={error} style={[styles.note, hasBottomMargin && styles.noteInMargin]} />
    </View>
  );
};

/**
 * Without a label nothing is drawn beside the circle, rather than an empty text with its padding.
 */
const renderTextLabel = ({ label, testID }: RadioOption) => (label ? <Label label={label} testID={testID} /> : null);
// Browsers use the visible text as the name.
const describeLabel = ({ label }: RadioOption) => (isWeb ? undefined : label);

/** A single-choice list of options. */
export const RadioGroup = (props: GroupProps<RadioOption>) => (
  <Group {...props} renderLabel={renderTextLabel} describe={describeLabel} />
);

type PaymentOption = RadioOption & Payment;

/** A `RadioGroup` of bank payments. */
export const PaymentRadio = ({
  titleTestID,
  subtitleTestID,
  amountTestID,
  ...props
}: GroupProps<PaymentOption> & PaymentTestIDs) => {
  // These are taken out of props so that they reach the rows and not Group, whose own testID marks
  // the title. Each row gets the same three ids, so with two payments a query by amountTestID
  // matches two elements.
  const testIDs = { titleTestID, subtitleTestID, amountTestID };
  const renderLabel = ({ paymentDate, reference, amount, currency }: PaymentOption) => (
    <PaymentRow {...{ paymentDate, reference, amount, currency }} {...testIDs} />
  );
  return <Group {...props} renderLabel={renderLabel} describe={describePayment} />;
};
