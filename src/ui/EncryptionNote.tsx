import type { StyleProp, TextStyle } from 'react-native';
import { FontIcon } from './FontIcon';
import { Caption, P } from './Text';

export const dovrelUses256Bit = 'Dovrel uses 256-bit SSL encryption to protect your payment information.';

type Props = { iconSize?: number; iconColor: string; isSmall?: boolean; style?: StyleProp<TextStyle> };

/** A lock and what it stands for, for the band below a payment or a bank connection. */
export const EncryptionNote = ({ iconSize, iconColor, isSmall, style }: Props) => (
  <>
    <FontIcon name="lock" size={iconSize} color={iconColor} />
    {isSmall ? (
      <Caption style={[{ flexShrink: 1 }, style]}>{dovrelUses256Bit}</Caption>
    ) : (
      <P small style={style}>
        {dovrelUses256Bit}
      </P>
    )}
  </>
);
