import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/**
 * The palette. `textColor`, `grey` and `greyLight` are dark enough to be read on white, cream and tint.
 * Other colours are for lines and fills: text in their hue takes the key that ends in `Text`.
 */
export const colors = {
  // Brand purples
  periwinkle: '#a59aff',
  primary: '#7163E7',
  primary01: 'rgba(101, 101, 193, 0.1)',
  primary02: 'rgba(113, 99, 231, 0.1)',
  primary03: 'rgba(113, 99, 231, 0.3)',
  primary08: 'rgba(113, 99, 231, 0.8)',
  primaryDark: '#362E7C',
  primaryHeader: '#1a1054',
  primaryVeryLight: '#eeecfc',
  primaryExtraDark: '#1a1552',
  primaryBgLighten: '#eaeaff',
  primaryBgLighten04: 'rgba(234, 234, 255, 0.4)',
  primaryBgLighten05: 'rgba(234, 234, 255, 0.5)',
  primaryBgLighten07: 'rgba(234, 234, 255, 0.7)',
  primaryIcon: '#7964ff',
  primaryDarkLight: '#5268ff',
  primaryGreen: '#06bc7c',
  primaryGrey: '#c3cddf',
  primaryLight: 'rgba(113, 99, 231, 0.7)',
  primaryLight01: '#f0effc',
  primaryLight02: '#7c6dff',
  primaryTransparent: 'rgba(113,99,231, 0.6)',
  primaryBg: 'rgba(113,99,231, 0.05)',
  purple: '#052b8f',
  purple02: 'rgba(113, 99, 231, 0.2)',
  darkBlue02: '#695cd8',
  lightPurple: '#edf0ff',
  purpleLight46: 'rgba(220, 206, 255, 0.46)',
  purpleGray07: 'rgba(216, 216, 226, 0.7)',
  dgHighlight: '#E2E2F1',
  primaryPurple: '#7163E7',
  violet: '#f1f1ff',
  violetLight: '#ddddf2',
  warmPurple1: '#c251ff',
  warmPurple2: '#b01eff',
  warmPurple3: '#7e1eff',
  warmBlue1: '#641eff',
  warmBlue2: '#442dff',
  twilight: '#5a5396',
  indigo: 'rgba(19, 13, 68, 0.7)',
  iris: '#665bb3',
  blueberry: '#372e7d',
  faqHead: '#6565c1',
  /** The background of large pictures, for continuing it below them. */
  pictureGround: '#d4ceff',
  // Blues
  blueLight: '#EAEAFF',
  blueLighter: '#efeffd',
  lightSkyBlue: '#a0bfff',
  lightBlue: '#556cff',
  rentBlue: '#072368',
  skyBlue: '#e5f1ff',
  skyBlueLighten: '#d3dde5',
  skyBlueLight: '#c8d1fa',
  darkBlue: '#110147',
  darkBlue01: '#1f1b49',
  gradientDarkBlue01: '#130d44',
  gradientDarkBlue02: '#1A124B',
  gradientDarkBlue03: '#372f7d',
  darkBlueLighten: 'rgba(48, 63, 159, 0.35)',
  skyBlueDark: '#97bfff',
  blueSkyLight: '#eceeff',
  blueSkySuperLight: '#f6f5fd',
  darkBlueTile: '#1A1054',
  bluePremium: '#271c67',
  lighterBluePremium: '#23318C',
  duckEggBlue: '#e1faf7',
  darkBlueGrey: '#1d3041',
  // Status and alert colours
  error: '#e91e45',
  errorLight: '#fde9ed',
  error01: 'rgba(233, 30, 69, 0.1)',
  error004: 'rgba(233, 30, 69, 0.04)',
  errorBg: 'rgba(233, 30, 69, 0.06)',
  notification: '#ff7b16',
  info: '#556CFF',
  success: '#09ce89',
  successLight: '#e7fbf4',
  success01: 'rgba(9, 206, 137, 0.1)',
  warning: '#ffd03b',
  warningLighter: '#fffaeb',
  warning01: 'rgba(255, 208, 59, 0.1)',
  warning015: 'rgba(255, 208, 59, 0.15)',
  // Credit-band colours
  excellent: '#21b573',
  veryGood: '#a4d838',
  good: '#ffd03b',
  fair: '#ffb000',
  poor: '#e91e45',
  // Partner colours
  colorUrbanJungle: '#ed6946',
  colorLightUrbanJungle: 'rgba(237, 105, 70, 0.25)',
  colorAnorak: '#00e396',
  colorLightAnorak: 'rgba(0, 227, 150, 0.25)',
  // Greens
  green: '#18dea2',
  greenLight: '#00be73',
  greenLight01: '#21bf73',
  greenLight02: '#21b573',
  greenLight04: 'rgba(33, 181, 115, 0.09)',
  greenLight05: '#a4d838',
  lightGreen: '#e9f8f1',
  greenLight03: '#daf3e8',
  greenLightCard: '#ebf8f2',
  greenLimeLight: '#e6faf3',
  greenMuted: '#22b573',
  lime: '#85e7c5',
  // Reds and pinks
  pink: '#ff697f',
  brightPink: '#f5016e',
  lightPink: '#fee5f1',
  lightestPink: '#feebf4',
  lightPinkBank: '#fed8e9',
  lightestPink01: '#feedf5',
  darkPink: '#f5006e',
  warmPink: '#ff607d',
  redLight: '#be004b',
  redBlood: '#ff0000',
  redLight01: '#f36c7f',
  redLight02: 'rgba(245, 0, 110, 0.28)',
  redLight03: 'rgba(245, 0, 110, 0.15)',
  redLight04: 'rgba(245, 0, 110, 0.08)',
  redLight09: 'rgba(245, 0, 110, 0.09)',
  pinkLight: '#fef0f6',
  ruby: '#d10350',
  warmPink1: '#fc3e86',
  warmPink2: '#ff6aa2',
  warmPink3: '#ff69f1',
  // Yellows
  mustardYellow: 'rgba(255, 176, 0, 1)',
  yellow: '#f8cf61',
  lightYellow: '#ffefcc',
  lightestYellow: '#fff5e0',
  darkYellow: '#ffb000',
  yellowBorder: 'rgba(255, 176, 0, 0.09)',
  yellowLight: '#fff1d1',
  // Text colours, blacks and dark greys
  ash: '#565656',
  bicycletteDark: '#252934',
  bicycletteDark75: 'rgba(37, 41, 52, 0.75)',
  black: '#252a34',
  blackDark: '#000000',
  blackCalendar: '#333333',
  blackLight: '#54617a',
  blackLight01: 'rgba(84, 97, 122, 0.6)',
  blackLighter: '#343a5f',
  black01: '#6d6d6d',
  black85: 'rgba(37, 42, 52, 0.85)',
  black65: 'rgba(37, 42, 52, 0.65)',
  black40: 'rgba(37, 42, 52, 0.40)',
  textColor: '#66667f',
  textColorDark: '#534f7f',
  dustyGrey: '#9998ae',
  textColorTransparent: 'rgba(153, 153, 173, 0.1)',
  greyishBrown: '#4a4a4a',
  blueyGrey: '#aeacc2',
  blueyGreyTwo: '#a4a3b8',
  darkGrey: 'rgba(37, 42, 52, 0.75)',
  slate: '#425063',
  // Greys
  ashLight: '#a6b0bf',
  grayBorder: '#eaeaea',
  crossedOut: '#bcbec0',
  dirtyAsh: '#9499a0',
  iconLightGray: '#b4bed4',
  iconLightGray01: 'rgba(180, 190, 212, 0.6)',
  iconLightGray07: 'rgba(180, 190, 212, 0.7)',
  grey: '#5b6b82',
  greyDividerLight: '#efefef',
  greyDirty: '#f2f2f2',
  greyBar: '#d8d8d8',
  greyDark: 'rgba(52, 58, 95, 0.73)',
  greyIcon: '#c5cdde',
  slateGray: '#6b7a94',
  grayIconBg: '#c7c9d3',
  grayIconBg04: 'rgba(199, 201, 211, 0.4)',
  greyLight: '#66667f',
  greyLighter: 'rgba(107, 124, 147, .6)',
  greyLighter01: 'rgba(107, 124, 147, .5)',
  greyBright: 'rgba(107, 124, 147, .7)',
  greyLightest: 'rgba(107, 124, 147, .8)',
  grey2Light: '#c5c5e3',
  greyMedium: '#d8d8e2',
  greyDivider: '#eef2f7',
  greyLightBlue: '#d4dde8',
  greyMediumLighter: 'rgba(216, 216, 226, .2)',
  greyMedium05: 'rgba(216, 216, 226, 0.5)',
  greyTransparent: '#e5e5e542',
  greyPrimary: '#6b7ca5',
  lightSteel: '#e3eaf2',
  lightSteel029: 'rgba(227, 234, 242, 0.29)',
  lightSteel049: 'rgba(227, 234, 242, 0.49)',
  lightSteel05: 'rgba(227, 234, 242, 0.5)',
  lightSteel06: 'rgba(227, 234, 242, 0.6)',
  lightestGrayBg: '#f5f5f5',
  paleGrey: '#e8e8ee',
  lightGrayPremium: '#b4b4b4',
  coolGrey: '#9fa8b2',
  // Whites, creams and light backgrounds
  cream: '#fafafa',
  creamLight: 'rgba(250, 250, 250, 0.6)',
  creamLighter: 'rgba(216, 216, 226, 0.1)',
  white: '#ffffff',
  white01: 'rgba(255, 255, 255, 0.1)',
  white015: 'rgba(255, 255, 255, 0.15)',
  white05: 'rgba(255, 255, 255, 0.5)',
  white08: 'rgba(255, 255, 255, 0.8)',
  whiteDull: 'rgba(255, 255, 255, 0.6)',
  whiteDullLight: 'rgba(255, 255, 255, 0.7)',
  white075: 'rgba(255, 255, 255, 0.75)',
  white077: 'rgba(255, 255, 255, 0.77)',
  white03: 'rgba(255, 255, 255, 0.2)',
  white04: 'rgba(255, 255, 255, 0.4)',
  whiteThree: '#e7e7e7',
  whiteCream: '#f7f7ff',
  backWhite: '#fcfcfc',
  none: 'transparent',
  lightWhiteBg: '#f9f9f9',
  whiteFour: '#f0eeeb',
  // Borders, dividers, shadows and overlays
  border: 'rgba(212, 221, 232, 0.4)',
  borderPale: '#eef1f6',
  border06: 'rgba(216, 216, 226, 0.6)',
  borderLight: '#dadada',
  divider: 'rgba(216, 216, 226, 0.4)',
  dividerDark: 'rgba(255, 255, 255, 0.75)',
  dialogBackdrop: '#49526e',
  popupTransparent: 'rgba(73, 82, 110, 0.7)',
  shadowColor: '#dfdfdf',
  shadowColor01: 'rgba(223, 223, 223,0.38)',
  shadowColor02: 'rgba(0, 0, 0,0.3)',
  shadowColor003: 'rgba(0, 0, 0, 0.03)',
  shadowColor03: 'rgba(0, 0, 0,0.5)',
  shadowColor04: 'rgba(0, 0, 0,0.6)',
  // Text on light backgrounds
  primaryText: '#6054d2',
  errorText: '#cf1639',
  successText: '#057350',
  warningText: '#9a5b00',
  // Form fields: both have a contrast of 3 to 1 on white and on cream
  fieldLine: '#898ea3',
  placeholder: '#898ea3',
};

export type ColorName = keyof typeof colors;

/** The colours of one kind of button. */
export type ButtonColors = {
  background: string;
  /** Fill while pressed. */
  activeBackground: string;
  border: string;
  /** Label, icon and spinner. */
  textColor: string;
  disabledBackground: string;
  /** `textColor` by default. */
  disabledText?: string;
  /** Without it the border of a disabled button is `disabledBackground`. */
  disabledBorder?: string;
};

const transparent = 'transparent';

const buttons = {
  primary: {
    background: colors.primary,
    activeBackground: colors.primaryDark,
    border: colors.primary,
    textColor: colors.white,
    disabledBackground: colors.primaryTransparent,
  },
  secondary: {
    background: transparent,
    activeBackground: colors.cream,
    border: colors.primary,
    textColor: colors.primaryText,
    disabledBackground: colors.primaryGrey,
  },
  tertiary: {
    background: transparent,
    activeBackground: colors.cream,
    border: transparent,
    textColor: colors.primaryText,
    disabledBackground: transparent,
  },
  // White on the palette's `error` has slightly too little contrast.
  error: {
    background: colors.errorText,
    activeBackground: colors.errorText,
    border: colors.errorText,
    textColor: colors.white,
    disabledBackground: colors.errorText,
  },
  errorSecondary: {
    background: transparent,
    activeBackground: colors.errorBg,
    border: colors.error,
    textColor: colors.errorText,
    disabledBackground: transparent,
  },
  uncheckedSecondary: {
    background: transparent,
    activeBackground: transparent,
    border: colors.primaryGrey,
    textColor: colors.grey,
    disabledBackground: transparent,
    disabledBorder: colors.primaryGrey,
  },
  successPrimary: {
    background: colors.success,
    activeBackground: colors.success,
    border: colors.success,
    textColor: colors.primaryHeader,
    disabledBackground: colors.success,
  },
  errorTertiary: {
    background: colors.white,
    activeBackground: colors.errorBg,
    border: colors.white,
    textColor: colors.errorText,
    disabledBackground: transparent,
  },
  primaryLight: {
    background: colors.white,
    activeBackground: colors.white,
    border: colors.white,
    textColor: colors.primaryText,
    disabledBackground: colors.cream,
  },
  secondaryDark: {
    background: transparent,
    activeBackground: transparent,
    border: colors.white,
    textColor: colors.white,
    disabledBackground: colors.cream,
  },
  anorak: {
    background: transparent,
    activeBackground: colors.colorAnorak,
    border: colors.white,
    textColor: colors.white,
    disabledBackground: colors.colorLightAnorak,
  },
  urbanjungle: {
    background: transparent,
    activeBackground: colors.colorUrbanJungle,
    border: colors.white,
    textColor: colors.white,
    disabledBackground: colors.colorLightUrbanJungle,
  },
  black: {
    background: transparent,
    activeBackground: colors.cream,
    border: colors.black,
    textColor: colors.black,
    disabledBackground: colors.primaryGrey,
  },
} satisfies Record<string, ButtonColors>;

export type ButtonVariant = keyof typeof buttons;

/** Sizes of the layout, in points. */
export const constants = {
  /** Side padding of a page, and the negative margin of bands that reach across it. */
  safeArea: 20,
  /** Measured at start. */
  statusbarHeight: initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0,
  /** The bottom inset taken by the phone's system bar. */
  bottomInset: initialWindowMetrics?.insets.bottom ?? 0,
  /** The maximum size of the app's content area. */
  maxScreenWidth: 625,
  maxScreenHeight: 1080,
};

export type Theme = Record<ColorName, string> & {
  buttons: Record<ButtonVariant, ButtonColors>;
  constants: typeof constants;
  /** Large titles. */
  primaryTitleColor: string;
};

export const defaultTheme: Theme = { ...colors, buttons, constants, primaryTitleColor: colors.primaryText };

/** Derives a theme from its parent. Memoised per parent, so that cached styles are reused. */
const derive = (change: (theme: Theme) => Partial<Theme>) => {
  const made = new WeakMap<Theme, Theme>();
  return (theme: Theme): Theme => {
    const known = made.get(theme);
    if (known) return known;
    const result = { ...theme, ...change(theme) };
    made.set(theme, result);
    return result;
  };
};

const onDark = { activeBackground: colors.primaryDark, textColor: colors.white };

/** Light content on the dark blue bands and headers. */
export const blueTheme = derive(({ white }) => ({
  black: white,
  blackLight: white,
  grey: white,
  greyDark: white,
  primaryTitleColor: white,
  greyLight: 'rgba(255, 255, 255, 0.6)',
  divider: 'rgba(255,255,255,0.38)',
  textColor: '#ffffff99',
  primaryText: colors.periwinkle,
  errorText: '#ffa9b6',
  successText: colors.lime,
  warningText: colors.warning,
  buttons: {
    ...buttons,
    secondary: { ...buttons.secondary, ...onDark, border: colors.white },
    tertiary: { ...buttons.tertiary, ...onDark },
  },
}));

/** Uses a partner's colour as the primary; `text` is its high-contrast variant. */
const partnerTheme = (color: string, disabledBackground: string, text: string) => {
  const pressed = { activeBackground: color, disabledBackground, disabledText: colors.textColor };
  const partnerButtons = {
    ...buttons,
    primary: { background: color, border: color, textColor: colors.primaryHeader, ...pressed },
    secondary: { ...buttons.secondary, ...pressed },
    tertiary: { ...buttons.tertiary, ...pressed, textColor: text },
  };
  return derive(() => ({ ...colors, buttons: partnerButtons, primary: color, primaryText: text }));
};

/** The income-protection flow of Anorak. */
export const anorakTheme = partnerTheme(colors.colorAnorak, colors.colorLightAnorak, colors.successText);
/** The contents-insurance flow of Urban Jungle. */
export const urbanJungleTheme = partnerTheme(colors.colorUrbanJungle, colors.colorLightUrbanJungle, '#b03a18');

/** The style of a status. The colours are for icons and fills, and ignore derived themes. */
type StatusLook = {
  color: string;
  iconName?: 'clock' | 'close-circle' | 'error' | 'tick-circle';
  name: string;
};

const pending: StatusLook = { color: colors.primary, iconName: 'clock', name: 'pending' };
const success: StatusLook = { color: colors.success, iconName: 'tick-circle', name: 'success' };
const required: StatusLook = { color: colors.error, iconName: 'error', name: 'required' };

const statusTable = <Name extends string>(table: Record<Name, StatusLook>) => table;

/** Styles by lower-case status. */
export const STATUSES = statusTable({
  error: { color: colors.error, iconName: 'close-circle', name: 'error' },
  fail: { color: colors.error, iconName: 'error', name: 'fail' },
  pending,
  requested: pending,
  verified: { color: colors.success, iconName: 'tick-circle', name: 'verified' },
  success,
  approved: success,
  accepted: success,
  warning: { color: colors.warning, iconName: 'error', name: 'warning' },
  required,
  declined: required,
  denied: required,
  not_verified: required,
  lc_in_progress: pending,
  self_certified: { color: colors.greyLight, iconName: 'tick-circle', name: 'self_certified' },
  self_certified_complete: { color: colors.success, iconName: 'tick-circle', name: 'self_certified_complete' },
  default: { color: colors.greyLight, name: 'default' },
});

export type StatusName = keyof typeof STATUSES;

/** The style of a status; undefined for a missing or unknown one. */
export const statusLook = (status = ''): StatusLook | undefined =>
  Object.hasOwn(STATUSES, status) ? STATUSES[status as StatusName] : undefined;
