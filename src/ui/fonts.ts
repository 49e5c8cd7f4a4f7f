import { isAndroid, isWeb } from '@/platform/os';

// Missing glyphs fall back to the system font rather than a serif.
const family = (name: string) => (isWeb ? `${name}, system-ui, sans-serif` : name);

/** Android needs a family name per weight and no `fontWeight`; elsewhere the weight selects the font. */
const face = (name: string, androidName: string, fontWeight: '400' | '500' | '700' | '900') =>
  isAndroid ? { fontFamily: androidName } : { fontFamily: family(name), fontWeight };

export const faces = {
  regular: face('Effra', 'Effra-Regular', '400'),
  medium: face('Effra', 'EffraMedium-Regular', '500'),
  bold: face('Effra', 'Effra-Bold', '700'),
  displayRegular: face('Bicyclette', 'Bicyclette-Regular', '400'),
  displayBold: face('Bicyclette', 'Bicyclette-Bold', '700'),
  displayBlack: face('Bicyclette', 'Bicyclette-Black', '900'),
} as const;
