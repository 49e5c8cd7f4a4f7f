import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

type Marker = {
  /** Shows dots instead of an icon. */
  type?: 'dots' | 'icon';
  /** Outlines the dot instead of filling it. */
  empty?: boolean;
  name?: IconName;
  size?: number;
  color?: ColorName;
  /** Custom margins. */
  mt?: number;
  ml?: number;
  mr?: number;
};

type Props = {
  /** Strings, or elements that are rendered as is. */
  listItems?: readonly ReactNode[];
  /** The marker before each item. */
  icon?: Marker;
  smallText?: boolean;
  mt?: number;
};

const useStyles = createStyles((theme) => ({
  list: { width: '100%' },
  row: { flexDirection: 'row', width: '100%', marginBottom: 12 },
  text: { minWidth: 0 },
  dot: { width: 6, height: 6, borderRadius: 3, borderWidth: 1, borderColor: theme.primary },
  full: { backgroundColor: theme.primary },
  empty: { backgroundColor: theme.white },
}));

const Sign = ({ icon }: { icon: Marker }) => {
  const styles = useStyles();
  const theme = useTheme();
  if (icon.type === 'dots') {
    return (
      <View style={{ marginTop: icon.mt || 6, marginRight: icon.mr || 8 }}>
        <View style={[styles.dot, icon.empty ? styles.empty : styles.full]} />
      </View>
    );
  }
  // Our icons have no built-in padding, so add the gap here.
  return (
    <View style={{ marginTop: icon.mt || 1, marginLeft: icon.ml || 0, marginRight: icon.mr || 8 }}>
      <FontIcon name={icon.name || 'tick'} size={icon.size || 17} color={theme[icon.color || 'success']} />
    </View>
  );
};

/** A list with a tick or dot before each item. */
export const IconList = ({ listItems, icon, smallText = true, mt = 0 }: Props) => {
  const styles = useStyles();
  return (
    <View role="list" style={[styles.list, { marginTop: mt }]}>
      {listItems?.map((item, index) => (
        <View key={index} role="listitem" style={styles.row}>
          {icon && <Sign icon={icon} />}
          {typeof item === 'string' ? (
            <P small={smallText} style={styles.text}>
              {item}
            </P>
          ) : (
            item
          )}
        </View>
      ))}
    </View>
  );
};
