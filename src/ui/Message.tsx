/*
 * Draws a box with a coloured bar on its left edge and, in order, an optional icon, title,
 * heading, text with picture, button and children. The `type` picks an entry of `variants`, whose
 * colour names are looked up in the current theme at render, so no colour value is fixed here.
 * `MessageText` uses the same table and can also be nested in `text` to style a part of it.
 */
import { memo } from 'react';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import alertFlash from '@/assets/pictures/rent/icons-ob-alert.png';
import defaultFlash from '@/assets/pictures/rent/icons-ob-default.png';
import type { ColorName } from '@/core/theme';
import { Button } from './Button';
import type { ButtonProps } from './Button';
import { FontIcon } from './FontIcon';
import { NewPrimaryText, P } from './Text';
import type { AlignedTextProps } from './Text';
import { createStyles, useTheme } from './theme';

type Variant = {
  bar: ColorName;
  foreground: ColorName;
  background: ColorName;
  /**
   * The icon's colour, where it must differ from the bar's. Without it the icon takes the colour
   * of the bar.
   */
  icon?: ColorName;
  picture?: typeof alertFlash;
};

/**
 * `satisfies` checks each entry against `Variant` but keeps the keys, from which `MessageType` is
 * derived. A new entry here is therefore a new allowed `type`.
 */
const variants = {
  info: { bar: 'primary', foreground: 'primaryText', background: 'primary01', picture: defaultFlash },
  error: { bar: 'error', foreground: 'errorText', background: 'errorBg' },
  dark: { bar: 'primary', foreground: 'primaryDark', background: 'primary01', picture: defaultFlash },
  // A yellow icon has too little contrast on pale yellow.
  warn: { bar: 'warning', icon: 'warningText', foreground: 'black', background: 'warning01', picture: alertFlash },
  normal: { bar: 'greenLight02', foreground: 'successText', background: 'greenLight04', picture: defaultFlash },
} satisfies Record<string, Variant>;

export type MessageType = keyof typeof variants;

export type MessageProps = {
  type?: MessageType;
  /** A string, or a text element for partly styled text. */
  text?: ReactNode;
  /**
   * Applies to the text only, and is on by default. The title is bold regardless.
   */
  bold?: boolean;
  title?: string;
  /** A heading above the text. */
  additionalText?: string;
  iconName?: IconName;
  iconSize?: number;
  /** Shows a lightning icon beside the text, except on errors. */
  withLightning?: boolean;
  withButton?: boolean;
  /**
   * The button appears only if `withButton` is set as well. A `style` in here is applied after the
   * button's top margin and can override it.
   */
  buttonProps?: ButtonProps;
  children?: ReactNode;
  /** Vertical margins. */
  mt?: number;
  mb?: number;
};

/**
 * The bar is positioned absolutely, so it takes no room in the row. It is 5 wide within a left
 * padding of 20, which leaves 15 between it and the content.
 */
const useStyles = createStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 10,
    paddingRight: 25,
    paddingBottom: 13,
    paddingLeft: 20,
  },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 5 },
  icon: { marginRight: 14 },
  column: { flex: 1 },
  title: { color: theme.primaryText, marginBottom: 15 },
  heading: { color: theme.primaryText, fontSize: 14, lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { minWidth: 0 },
  button: { marginTop: 12 },
  picture: { width: 21, height: 36, marginLeft: 10 },
}));

/** Text styled for a `Message`. */
export const MessageText = ({ type = 'info', style, ...props }: AlignedTextProps & { type?: MessageType }) => {
  const theme = useTheme();
  // The type isn't inherited from a surrounding `Message`: nested text without its own `type` gets
  // the "info" colour.
  return <P small {...props} style={[{ color: theme[variants[type].foreground] }, style]} />;
};

/** A tinted box for information, warnings and errors. Renders nothing without text. */
export const Message = memo((props: MessageProps) => {
  const { type = 'info', text, bold = true, title, additionalText, iconName, iconSize, withLightning } = props;
  const { withButton, buttonProps, children, mt = 15, mb = 0 } = props;
  const styles = useStyles();
  const theme = useTheme();
  // Must stay below the hooks, which React needs to run in the same order on each render. An empty
  // string counts as no content.
  if (!text && !title && !additionalText && !children) return null;
  // Widened to `Variant`, because `icon` and `picture` are missing from some entries and couldn't
  // be read from the narrower union.
  const variant: Variant = variants[type];
  return (
    <View style={[styles.box, { marginTop: mt, marginBottom: mb, backgroundColor: theme[variant.background] }]}>
      <View style={[styles.bar, { backgroundColor: theme[variant.bar] }]} />
      {iconName && (
        <FontIcon name={iconName} size={iconSize} color={theme[variant.icon ?? variant.bar]} style={styles.icon} />
      )}
      <View style={styles.column}>
        {title ? (
          <P bold style={styles.title}>
            {title}
          </P>
        ) : null}
        {additionalText ? <NewPrimaryText style={styles.heading}>{additionalText}</NewPrimaryText> : null}
        <View style={styles.row}>
          {text ? (
            <MessageText role={type === 'error' ? 'alert' : undefined} type={type} bold={bold} style={styles.text}>
              {text}
            </MessageText>
          ) : null}
          {withLightning && variant.picture && <Image alt="" source={variant.picture} style={styles.picture} />}
        </View>
        {withButton && buttonProps && <Button {...buttonProps} style={[styles.button, buttonProps.style]} />}
        {children}
      </View>
    </View>
  );
});
