import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { glyphs } from '@/assets/icons/glyphs';
import type { IconName } from '@/assets/icons/glyphs';

type Props = { name: IconName; size?: number; color?: string; style?: StyleProp<TextStyle> };

/** A glyph of the icon font. Decorative: its meaning must be in nearby text or in its button's label. */
export const FontIcon = ({ name, size = 20, color, style }: Props) => (
  <Text
    aria-hidden
    allowFontScaling={false}
    selectable={false}
    style={[{ fontFamily: 'icons', fontSize: size, lineHeight: size, color }, style]}
  >
    {String.fromCodePoint(glyphs[name])}
  </Text>
);
