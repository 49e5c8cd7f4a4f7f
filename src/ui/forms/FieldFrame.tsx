import { useEffect } from 'react';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { HostInstance, StyleProp, ViewStyle } from 'react-native';
import type { ControlMeta } from '@/core/forms/Form';
import { announce } from '@/platform/announce';
import { StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';
import { LiveRegion } from '../LiveRegion';
import { FieldLabel } from './FieldLabel';

/** A message, or `true` or " " for invalid without a message. */
export type FieldError = string | true | undefined;

/** The error to display: none until the field is touched. */
export const errorOf = (meta?: ControlMeta): FieldError => (meta?.touched && meta.error) || undefined;

export const isRightText = (error: FieldError): error is string => typeof error === 'string' && error.trim() !== '';

/** The label's height. Single-line controls extend behind it, so that tapping the label focuses them. */
export const LABEL_HEIGHT = 24;

/** The height of the control's own line. */
export const LINE_HEIGHT = 40;

/** The id of a control's hint or error, for `aria-describedby`. */
export const noteOf = (id: string) => `${id}-note`;

/** The look of any control while its form is being submitted. */
export const lockedStyle: ViewStyle = { opacity: 0.6, pointerEvents: 'none' };

const useStyles = createStyles((theme) => ({
  label: { ...faces.medium, minHeight: LABEL_HEIGHT, paddingTop: 6, lineHeight: 18, color: theme.black },
  line: { flexDirection: 'row', borderBottomWidth: 2, borderColor: theme.fieldLine },
  lineOverLabel: { marginTop: -LABEL_HEIGHT },
  lineInFocus: { borderColor: theme.primary },
  lineInError: { borderColor: theme.error },
  labelInFocus: { color: theme.primaryText },
  // Reserves the space, so that an error can't shift a button while it is being pressed.
  note: { minHeight: 36, paddingTop: 4, paddingBottom: 16 },
  noteText: { color: theme.greyLight, fontSize: 13, lineHeight: 16 },
  inError: { color: theme.errorText },
}));

type NoteProps = { id?: string; error?: FieldError; hint?: string; style?: StyleProp<ViewStyle> };

/** The error or hint under a control; announced when it appears. */
export const FieldNote = ({ id, error, hint, style }: NoteProps) => {
  const styles = useStyles();
  const wrong = isRightText(error) ? error : undefined;
  useEffect(() => {
    if (wrong) announce(wrong);
  }, [wrong]);
  const text = wrong ?? hint;
  return (
    <LiveRegion id={id} style={[styles.note, style]}>
      {text ? <StyledText style={[styles.noteText, wrong !== undefined && styles.inError]}>{text}</StyledText> : null}
    </LiveRegion>
  );
};

type Props = NoteProps & {
  /** The id of the control itself. */
  id: string;
  label?: string;
  isRequired?: boolean;
  labelSize?: number;
  isFocused?: boolean;
  isLocked?: boolean;
  ref?: Ref<HostInstance>;
  /** The control starts below the label instead of behind it. */
  isTall?: boolean;
  children: ReactNode;
};

/** The shared frame of text fields and selects: label, underline and error. */
export const FieldFrame = ({ ref, isLocked, ...props }: Props) => {
  const { id, label, isRequired, labelSize = 13, isFocused, isTall, error, hint, style, children } = props;
  const styles = useStyles();
  const labelStyle = [styles.label, { fontSize: labelSize }, isFocused && styles.labelInFocus, error && styles.inError];
  return (
    <View ref={ref} collapsable={false} style={[style, isLocked && lockedStyle]}>
      {label ? <FieldLabel htmlFor={id} label={label} isRequired={isRequired} style={labelStyle} /> : null}
      <View
        style={[
          styles.line,
          Boolean(label) && !isTall && styles.lineOverLabel,
          isFocused && styles.lineInFocus,
          error && styles.lineInError,
        ]}
      >
        {children}
      </View>
      <FieldNote id={noteOf(id)} error={error} hint={hint} />
    </View>
  );
};
