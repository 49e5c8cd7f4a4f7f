import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { glyphs } from '@/assets/icons/glyphs';
import type { IconName } from '@/assets/icons/glyphs';

type Props = { name: IconName; size?: number; color?: string; style?: StyleProp<TextStyle> };

/** One sign of the icon font. It is decoration: what it means stands in a text or in the label of its button. */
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
