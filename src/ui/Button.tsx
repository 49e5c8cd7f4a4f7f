import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ButtonVariant } from '@/core/theme';
import { isAndroid } from '@/platform/os';
import { FontIcon } from './FontIcon';
import { Spinner } from './Spinner';
import { AlignedText } from './Text';
import type { AlignedTextProps } from './Text';
import { faces } from './fonts';
import { createStyles, useTheme } from './theme';

const heights = { big: 48, medium: 39, small: 33 } as const;

export type ButtonProps = Omit<PressableProps, 'onPress' | 'style' | 'children'> & {
  text: string;
  /** While a promise that this returns is under way the button is busy and deaf to taps. */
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
  /** Text-like buttons are underlined unless this says otherwise. */
  nounderline?: boolean;
  /** As wide as its container, or only as its content. */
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
  },
  wide: { width: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: '100%' },
  // Stays in its place while the button is busy, so that the button keeps its size.
  hidden: { opacity: 0 },
  busy: { position: 'absolute', alignSelf: 'center' },
  label: { letterSpacing: 0.2, flexShrink: 1 },
  before: { marginRight: 10, lineHeight: 20 },
  after: { marginLeft: 10, lineHeight: 20 },
}));

/** Runs a handler and tells whether what it began is still under way. */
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
    // A second tap may come before the button is drawn as busy.
    if (isRunning.current) return;
    const work = onPress();
    if (!(work instanceof Promise)) return;
    isRunning.current = true;
    setBusy(true);
    const end = () => {
      isRunning.current = false;
      if (isMounted.current) setBusy(false);
    };
    // What failed has been told by whoever ran it.
    work.then(end, end);
  };
  return { isBusy, press };
};

export const Button = (props: ButtonProps) => {
  const {
    text,
    onPress,
    type = 'primary',
    height = 'big',
    disabled,
    loading,
    icon,
    iconSize = 20,
    iconAfterText,
  } = props;
  const { iconStyles, btnTextAlign = 'center', nounderline, shouldGrow = true, ph = 20, contentStyles, style } = props;
  const isTextLike = type === 'tertiary';
  const { fontSize = isTextLike ? 16 : 18, fontWeight = !isTextLike && isAndroid ? 500 : 400 } = props;
  const styles = useStyles();
  const { buttons } = useTheme();
  const { isBusy, press } = useBusy(onPress);
  const colors = Object.hasOwn(buttons, type) ? buttons[type] : buttons.primary;
  const isWaiting = loading || isBusy;
  const isDisabled = disabled || isWaiting || false;
  const ink = colors.textColor;

  const sign = icon ? (
    <FontIcon
      name={icon}
      size={iconSize}
      color={ink}
      style={[iconAfterText ? styles.after : styles.before, iconStyles]}
    />
  ) : null;
  const face = isAndroid ? (isTextLike ? faces.regular : faces.medium) : { fontWeight: `${fontWeight}` as '400' };
  const line = isTextLike && !nounderline && { textDecorationLine: 'underline' as const, textDecorationColor: ink };
  return (
    <Pressable
      role="button"
      aria-label={text}
      {...restOf(props)}
      // Only deaf while it is busy: a browser takes the focus from what is disabled.
      disabled={disabled}
      aria-disabled={isDisabled}
      aria-busy={isWaiting}
      onPress={isWaiting ? undefined : press}
      style={({ pressed }) => [
        styles.container,
        shouldGrow && styles.wide,
        { height: heights[height] },
        isDisabled
          ? {
              backgroundColor: colors.disabledBackground,
              borderColor: colors.disabledBorder ?? colors.disabledBackground,
            }
          : { backgroundColor: pressed ? colors.activeBackground : colors.background, borderColor: colors.border },
        style,
      ]}
    >
      <View style={[styles.content, { paddingHorizontal: ph }, contentStyles, isWaiting && styles.hidden]}>
        {!iconAfterText && sign}
        <AlignedText
          align={btnTextAlign}
          rules={[styles.label, { color: ink, fontSize }, face, line, !sign && { flexGrow: 1 }]}
        >
          {text}
        </AlignedText>
        {iconAfterText && sign}
      </View>
      {isWaiting && <Spinner size={20} color={ink} trackColor="transparent" style={styles.busy} />}
    </Pressable>
  );
};

/** What the button doesn't read itself goes to the touchable. */
const restOf = ({
  text: _text,
  onPress: _onPress,
  type: _type,
  height: _height,
  loading: _loading,
  icon: _icon,
  iconSize: _iconSize,
  iconAfterText: _iconAfterText,
  iconStyles: _iconStyles,
  fontSize: _fontSize,
  fontWeight: _fontWeight,
  btnTextAlign: _btnTextAlign,
  nounderline: _nounderline,
  shouldGrow: _shouldGrow,
  ph: _ph,
  contentStyles: _contentStyles,
  style: _style,
  ...rest
}: ButtonProps) => rest;

/** A small action that looks like a text. */
export const LightButton = (props: ButtonProps) => <Button type="tertiary" nounderline height="small" {...props} />;

/** The button of step forms: always of one size. */
export const StepFormButton = (props: ButtonProps) => <Button {...props} fontSize={14} height="medium" />;
