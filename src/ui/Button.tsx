import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ButtonVariant } from '@/core/theme';
import { isAndroid } from '@/platform/os';
import { FontIcon } from './FontIcon';
import { useBusyLock } from './dialogs/busyLock';
import { Spinner } from './loading/Spinner';
import { runHandler } from './runHandler';
import { AlignedText } from './Text';
import type { AlignedTextProps } from './Text';
import { faces } from './fonts';
import { createStyles, useTheme } from './theme';
import { useInertView } from './useInertView';

const heights = { big: 48, medium: 39, small: 33 } as const;

export type ButtonProps = Omit<PressableProps, 'onPress' | 'style' | 'children'> & {
  text: string;
  /** While a returned promise is pending, the button is busy and ignores presses. */
  onPress: () => unknown;
  type?: Exclude<ButtonVariant, 'anorak' | 'urbanjungle'>;
  height?: keyof typeof heights;
  loading?: boolean;
  icon?: IconName | '';
  iconSize?: number;
  iconAfterText?: boolean;
  iconStyles?: StyleProp<TextStyle>;
  fontSize?: number;
  fontWeight?: number;
  btnTextAlign?: AlignedTextProps['align'];
  /** Removes the underline of text-style buttons. */
  nounderline?: boolean;
  /** Whether to fill the container's width. */
  shouldGrow?: boolean;
  ph?: number;
  contentStyles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles(() => ({
  container: {
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 30,
    marginVertical: 5,
    minWidth: 65,
    flexShrink: 1,
    // Keeps a double click from selecting the label.
    userSelect: 'none',
  },
  locked: { opacity: 0.5 },
  wide: { width: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 4 },
  // Hidden, not removed, while busy, so that the button keeps its size.
  hidden: { opacity: 0 },
  busy: { position: 'absolute', alignSelf: 'center' },
  label: { letterSpacing: 0.2, flexShrink: 1 },
  // Breaks a word that is wider than the button. Not next to an icon, where short words would break too.
  alone: { flexGrow: 1, minWidth: 0 },
  before: { marginRight: 10, lineHeight: 20 },
  after: { marginLeft: 10, lineHeight: 20 },
}));

type Lettering = Pick<ButtonProps, 'type' | 'fontSize' | 'fontWeight' | 'nounderline'>;

const labelOf = ({ type, fontSize, fontWeight = 400, nounderline }: Lettering, color: string) => {
  const isTextLike = type === 'tertiary';
  return {
    color,
    fontSize: fontSize ?? (isTextLike ? 16 : 18),
    // Android ignores a custom font when `fontWeight` is set.
    ...(isAndroid ? (isTextLike ? faces.regular : faces.medium) : { fontWeight: `${fontWeight}` as '400' }),
    ...(isTextLike && !nounderline && { textDecorationLine: 'underline' as const, textDecorationColor: color }),
  };
};

/** Wraps a handler and tracks whether its promise is pending. */
const useBusy = (onPress: () => unknown) => {
  const [isBusy, setBusy] = useState(false);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const isRunning = useRef(false);
  const press = () => {
    // A second tap can arrive before the busy state renders.
    if (isRunning.current) return;
    const work = runHandler(onPress);
    if (!work) return;
    isRunning.current = true;
    setBusy(true);
    const end = () => {
      isRunning.current = false;
      if (isMounted.current) setBusy(false);
    };
    void work.then(end);
  };
  return { isBusy, press };
};

type FaceProps = Pick<ButtonProps, 'text' | 'icon' | 'iconAfterText' | 'iconStyles' | 'btnTextAlign'> & {
  iconSize: number;
  label: TextStyle & { color: string };
};

const Face = ({ text, icon, iconSize, iconAfterText, iconStyles, btnTextAlign = 'center', label }: FaceProps) => {
  const styles = useStyles();
  const sign = icon ? (
    <FontIcon
      name={icon}
      size={iconSize}
      color={label.color}
      style={[iconAfterText ? styles.after : styles.before, iconStyles]}
    />
  ) : null;
  return (
    <>
      {!iconAfterText && sign}
      <AlignedText align={btnTextAlign} rules={[styles.label, label, !sign && styles.alone]}>
        {text}
      </AlignedText>
      {iconAfterText && sign}
    </>
  );
};

export const Button = (props: ButtonProps) => {
  const { text, onPress, type = 'primary', height = 'big', disabled, loading, fontSize, fontWeight, ...look } = props;
  const { nounderline, icon, iconSize = 20, iconAfterText, iconStyles, btnTextAlign, ...frame } = look;
  const { shouldGrow = true, ph = 20, contentStyles, style, ...touchable } = frame;
  const styles = useStyles();
  const { buttons } = useTheme();
  const { isBusy, press } = useBusy(onPress);
  const colors = Object.hasOwn(buttons, type) ? buttons[type] : buttons.primary;
  const isWaiting = loading || isBusy;
  const { isLocked, isDimmed } = useBusyLock(isBusy);
  const isInert = isWaiting || isLocked;
  const view = useInertView(isInert, disabled);
  const isMuted = disabled || isWaiting || isDimmed;
  const resting = isMuted
    ? { backgroundColor: colors.disabledBackground, borderColor: colors.disabledBorder ?? colors.disabledBackground }
    : { backgroundColor: colors.background, borderColor: colors.border };
  const textColor = (isMuted && colors.disabledText) || colors.textColor;
  const label = labelOf({ type, fontSize, fontWeight, nounderline }, textColor);
  return (
    <Pressable
      ref={view}
      role="button"
      aria-label={text}
      {...touchable}
      // Not `disabled` while busy: browsers blur disabled elements.
      disabled={disabled}
      aria-disabled={disabled || isInert}
      aria-busy={isWaiting}
      onPress={isInert ? undefined : press}
      style={({ pressed }) => [
        styles.container,
        shouldGrow && styles.wide,
        { minHeight: heights[height] },
        resting,
        isDimmed && !isWaiting && styles.locked,
        pressed && !disabled && !isInert && { backgroundColor: colors.activeBackground },
        style,
      ]}
    >
      <View style={[styles.content, { paddingHorizontal: ph }, contentStyles, isWaiting && styles.hidden]}>
        <Face {...{ text, icon, iconSize, iconAfterText, iconStyles, btnTextAlign, label }} />
      </View>
      {isWaiting && <Spinner size={20} color={label.color} trackColor="transparent" style={styles.busy} />}
    </Pressable>
  );
};

/** A small text-style button. */
export const LightButton = (props: ButtonProps) => <Button type="tertiary" nounderline height="small" {...props} />;

/** The fixed-size button of step forms. */
export const StepFormButton = (props: ButtonProps) => <Button {...props} fontSize={14} height="medium" />;
