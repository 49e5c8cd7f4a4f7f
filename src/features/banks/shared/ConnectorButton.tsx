import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';

export type ConnectorAppearance = {
  type?: 'default' | 'primary' | 'light' | 'small' | 'circle' | 'error' | 'rectangle' | 'hidden';
  /** The label. The circle shows none and uses it as its accessible name. */
  text?: string;
  testID?: string;
  /** Outlines the "light" button. */
  border?: boolean;
  fontSize?: number;
  /** For the "light" button. */
  iconSize?: number;
  height?: ButtonProps['height'];
  mt?: number;
  mb?: number;
};

const circle = { width: 36, minWidth: 36, minHeight: 36 };
const circleIcon = { marginRight: 0 };
const rectangle = { minHeight: 62, borderRadius: 8 };

const variantOf = ({
  type = 'default',
  text,
  border,
  iconSize,
}: ConnectorAppearance): Partial<ButtonProps> | undefined => {
  const variants: Partial<Record<typeof type, Partial<ButtonProps>>> = {
    light: { type: border ? 'secondary' : 'tertiary', icon: 'add-circle', iconSize, nounderline: true },
    small: { type: 'secondary', height: 'small', fontSize: 13, shouldGrow: false },
    circle: {
      type: 'secondary',
      height: 'small',
      shouldGrow: false,
      text: '',
      'aria-label': text || 'Connect bank',
      icon: 'plus',
      iconSize: 14,
      iconStyles: circleIcon,
      ph: 0,
      style: circle,
    },
    error: { type: 'error' },
    rectangle: { fontSize: 14, fontWeight: 500, icon: 'light', style: rectangle },
  };
  return variants[type];
};

type Props = ConnectorAppearance & Pick<ButtonProps, 'onPress' | 'loading'>;

export const ConnectorButton = ({ onPress, loading, ...look }: Props) => {
  const { text = '', testID = 'plaid-button', fontSize, height, mt = 0, mb = 0 } = look;
  const variant = variantOf(look);
  return (
    <Button
      {...{ text, testID, height, onPress, loading }}
      fontSize={fontSize || undefined}
      {...variant}
      style={[variant?.style, { marginTop: mt, marginBottom: mb }]}
    />
  );
};
