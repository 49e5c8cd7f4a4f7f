import { useId, useLayoutEffect, useRef, useState } from 'react';
import { TextInput, useWindowDimensions, View } from 'react-native';
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native';
import type { ControlInput, ControlMeta, FieldOptions } from '@/core/forms/Form';
import type { FormValues, Path } from '@/core/forms/values';
import { isWeb } from '@/platform/os';
import { StyledText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { css } from '@/ui/css';
import { createStyles, useTheme } from '@/ui/theme';
import { FieldFrame, LABEL_HEIGHT, LINE_HEIGHT, errorOf, isRightText, noteOf } from './FieldFrame';
import type { FieldError } from './FieldFrame';
import { keepsFocus, onEnter, useFieldElement } from './fieldElement';
import { fieldText } from './fieldText';
import { textEntryProps } from './textEntry';
import type { AutoComplete } from './textEntry';
import { useFocusTarget } from './useFocusTarget';

type Own =
  | 'value'
  | 'defaultValue'
  | 'onChange'
  | 'onChangeText'
  | 'onBlur'
  | 'onFocus'
  | 'editable'
  | 'autoComplete'
  | 'style';

export type InputProps = Omit<TextInputProps, Own> & {
  /** `onChange` must update the value synchronously: a delayed update counts as an outside change. */
  input: ControlInput<string>;
  meta?: ControlMeta;
  label?: string;
  isRequired?: boolean;
  /** What the field holds, if it is the renter's own: "given-name", "email", "postal-code". "off" by default. */
  autoComplete?: AutoComplete;
  /** Shown before the text: "£". */
  prefix?: string;
  /** Masks the text, with a button to reveal it. */
  password?: boolean;
  /** Called on each press of that button; true when the text is revealed. */
  onPasswordAccesotyClick?: (isShown: boolean) => void;
  disabled?: boolean;
  /** A hint under the field, in the error's position. */
  title?: string;
  /** The id and the text of further rules, which the page shows elsewhere. */
  rules?: { id: string; text: string };
  /** Formats the displayed text, both while typing and for outside values: "1,234". `before` is the text so far. */
  formatText?: (text: string, before?: string) => string;
  /** Overrides the field's error, touched or not. */
  error?: FieldError;
  /** Chooses the error to show from the field's props. */
  getError?: (props: InputProps) => FieldError | null | false;
  /** Replacement texts for the validators' messages. */
  translationErrors?: { readonly [error: string]: string | undefined };
  isTextVerticalCenter?: boolean;
  labelFontSize?: number;
  mt?: number;
  mb?: number;
  pt?: number;
  pb?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The props of a field with a built-in `Input`. Pass the form's `Values` to have the name checked. */
export type InputFieldProps<Value, Values = FormValues> = Omit<InputProps, 'input' | 'meta' | 'formatText'> &
  Omit<FieldOptions<Value, Values>, 'normalise'> & { name: Path<Values> };

const TEXT_LINE = 22;

const useStyles = createStyles((theme) => ({
  field: fieldText(theme),
  behindLabel: { minHeight: LABEL_HEIGHT + LINE_HEIGHT, paddingTop: LABEL_HEIGHT },
  // Grows with its text, as on phones.
  multiline: {
    ...(isWeb && css({ fieldSizing: 'content' })),
    height: 'auto',
    paddingTop: 8,
    paddingBottom: 10,
    lineHeight: TEXT_LINE,
    textAlignVertical: 'top',
  },
  disabled: { color: theme.greyLight },
  centred: { textAlignVertical: 'center' },
  prefix: { alignSelf: 'flex-end', paddingRight: 2, color: theme.black, fontSize: 16 },
  eye: { alignSelf: 'flex-end', width: 44, height: LINE_HEIGHT, marginRight: -4 },
}));

const shownError = (props: InputProps): FieldError => {
  const { meta, error, getError, translationErrors } = props;
  if (error) return error;
  if (getError) return getError(props) || undefined;
  const own = errorOf(meta);
  return translationErrors && isRightText(own) ? translationErrors[own] : own;
};

/**
 * Shows the text as typed until blur, even if the form transforms it, so that it doesn't shift under the user's
 * fingers. A value set from outside is shown immediately.
 */
const useTyped = (value: string) => {
  const [typed, setTyped] = useState<{ text: string }>();
  const isOwn = useRef(false);
  useLayoutEffect(() => {
    if (!isOwn.current) setTyped(undefined);
  }, [value]);
  useLayoutEffect(() => {
    isOwn.current = false;
  }, [typed]);
  const type = (text: string) => {
    isOwn.current = true;
    setTyped({ text });
  };
  return { text: typed?.text ?? value, type, leave: () => setTyped(undefined) };
};

type EyeProps = { isHidden: boolean; color: string; onPress: () => void };

/** The show/hide password button. It leaves the focus in the field. */
const Eye = ({ isHidden, color, onPress }: EyeProps) => (
  <View {...keepsFocus} style={useStyles().eye}>
    <TouchableIcon
      label={isHidden ? 'Show password' : 'Hide password'}
      icon={isHidden ? 'visibility-off' : 'visibility'}
      iconSize={20}
      iconColor={color}
      hitSlop={0}
      onPress={onPress}
      style={{ height: '100%' }}
    />
  </View>
);

/** The accessibility props that no label provides. */
const namingOf = ({ label, placeholder, isRequired, rules }: InputProps, error: FieldError, id: string) =>
  isWeb
    ? {
        'aria-label': label ? undefined : placeholder,
        'aria-required': isRequired,
        'aria-invalid': Boolean(error),
        'aria-describedby': rules ? `${noteOf(id)} ${rules.id}` : noteOf(id),
      }
    : { 'aria-label': label || placeholder, accessibilityHint: isRightText(error) ? error : rules?.text };

/** The text field of all forms, for use in a `Field` or alone. */
export const Input = (props: InputProps) => {
  const { input, meta, label, isRequired, prefix, password, onPasswordAccesotyClick, disabled, title, ...rest } = props;
  const {
    formatText = String,
    error: _error,
    getError: _getError,
    translationErrors: _errors,
    rules: _rules,
    ...entry
  } = rest;
  const { keyboardType, autoComplete, ...further } = entry;
  const { isTextVerticalCenter, labelFontSize, mt = 0, mb = 0, pt = 0, pb = 0, containerStyle, ...given } = further;
  const { multiline, numberOfLines = 1 } = given;
  const styles = useStyles();
  const theme = useTheme();
  const { fontScale } = useWindowDimensions();
  const id = useId();
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setFocused] = useState(false);
  const [isHidden, setHidden] = useState(true);
  const typed = useTyped(`${input.value ?? ''}`);
  useFieldElement(field, input.name, given.autoFocus);
  const frame = useFocusTarget(input.fieldId, field);

  const text = formatText(typed.text);
  const error = shownError(props);
  const margins = { marginTop: mt, marginBottom: mb, paddingTop: pt, paddingBottom: pb };
  return (
    <FieldFrame
      ref={frame}
      isLocked={meta?.isLocked}
      id={id}
      label={label}
      isRequired={isRequired}
      labelSize={labelFontSize}
      isFocused={isFocused}
      isTall={multiline}
      error={error}
      hint={title}
      style={[margins, containerStyle]}
    >
      {prefix ? (
        <StyledText
          accessible={false}
          onPress={() => field.current?.focus()}
          // The system multiplies the line height too.
          style={[styles.prefix, { lineHeight: LINE_HEIGHT / fontScale }]}
        >
          {prefix}
        </StyledText>
      ) : null}
      <TextInput
        id={id}
        ref={field}
        returnKeyType="done"
        placeholderTextColor={theme.placeholder}
        {...namingOf(props, error, id)}
        {...textEntryProps({ ...given, keyboardType, autoComplete, password })}
        {...onEnter()}
        // Enter submits on the web; on phones the return key only closes the keyboard.
        onSubmitEditing={isWeb && !multiline ? input.onSubmit : undefined}
        {...given}
        autoFocus={!isWeb && given.autoFocus}
        numberOfLines={multiline ? numberOfLines + 1 : undefined}
        secureTextEntry={password && isHidden}
        editable={!disabled && !meta?.isLocked}
        value={text}
        onChangeText={(changed) => {
          const next = formatText(changed, text);
          typed.type(next);
          input.onChange(next);
        }}
        onFocus={(event) => {
          setFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          typed.leave();
          input.onBlur?.(event);
        }}
        style={[
          styles.field,
          Boolean(label) && styles.behindLabel,
          multiline && [styles.multiline, { minHeight: (numberOfLines + 1) * TEXT_LINE + 18 }],
          disabled && styles.disabled,
          isTextVerticalCenter && styles.centred,
        ]}
      />
      {password && (
        <Eye
          isHidden={isHidden}
          color={error ? theme.error : isFocused ? theme.primary : theme.greyLight}
          onPress={() => {
            onPasswordAccesotyClick?.(isHidden);
            setHidden(!isHidden);
          }}
        />
      )}
    </FieldFrame>
  );
};
