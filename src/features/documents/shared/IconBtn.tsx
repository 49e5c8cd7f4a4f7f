import { StyleSheet } from 'react-native';
import { useTheme } from '@/ui/theme';
import { TouchableIcon } from '@/ui/TouchableIcon';
import type { TouchableIconProps } from '@/ui/TouchableIcon';

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', minWidth: 40, minHeight: 44 } });

/** The icon button at the end of a file's or a payment's row. */
export const IconBtn = (props: TouchableIconProps) => (
  <TouchableIcon iconColor={useTheme().greyDark} hitSlop={0} {...props} style={[styles.button, props.style]} />
);
