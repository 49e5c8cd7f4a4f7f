import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ColorName } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

type Marker = {
  /** Dots; without it a sign. */
  type?: 'dots' | 'icon';
  /** Only the rim of the dot. */
  empty?: boolean;
  name?: IconName;
  size?: number;
  color?: ColorName;
  /** Margins in place of the usual ones. */
  mt?: number;
  ml?: number;
  mr?: number;
};

type Props = {
  /** Texts, or elements that are shown as they are. */
  listItems?: readonly ReactNode[];
  /** What stands before every item. */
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
  // Our signs fill their square, so the usual space stands behind them.
  return (
    <View style={{ marginTop: icon.mt || 1, marginLeft: icon.ml || 0, marginRight: icon.mr || 8 }}>
      <FontIcon name={icon.name || 'tick'} size={icon.size || 17} color={theme[icon.color || 'success']} />
    </View>
  );
};

/** Texts below each other, each after a tick or a dot. */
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
