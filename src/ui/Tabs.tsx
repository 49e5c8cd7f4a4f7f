import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { isWeb } from '@/platform/os';
import { arrowKeys } from './arrowKeys';
import { FontIcon } from './FontIcon';
import { faces } from './fonts';
import { StyledText } from './Text';
import { Touchable } from './Touchable';
import { createStyles, useTheme } from './theme';

export type Tab<Key> = { key: Key; title: string; icon?: IconName; testID?: string };

type Props<Key> = {
  tabs: readonly Tab<Key>[];
  /** A key that no tab has selects none. */
  selected: Key;
  /** Also called when the selected tab is pressed again. */
  onSelect: (key: Key) => unknown;
  /** The accessible name of the row. */
  label: string;
  variant?: 'buttons' | 'segments' | 'underline';
  /** The style of the row. */
  style?: StyleProp<ViewStyle>;
  panelStyle?: StyleProp<ViewStyle>;
  /** The selected tab's content; it remounts with each change of tab. Omit it if the content is elsewhere. */
  children?: ReactNode;
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row' },
  tab: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center', gap: 4 },
  title: { ...faces.medium, maxWidth: '100%', textAlign: 'center' },

  buttonsRow: { flexWrap: 'wrap', gap: 6 },
  // Sized by their titles, so that they wrap as a whole when the text is large.
  buttonsTab: {
    flexBasis: 'auto',
    minWidth: 60,
    minHeight: 60,
    padding: 6,
    borderRadius: 12,
    backgroundColor: theme.primaryVeryLight,
  },
  buttonsSelected: { backgroundColor: theme.primaryDark },
  buttonsTitle: { fontSize: 13, lineHeight: 16 },

  segmentsRow: { padding: 4, borderRadius: 24, backgroundColor: theme.primaryVeryLight },
  segmentsTab: { minHeight: 40, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 20 },
  segmentsSelected: { backgroundColor: theme.white, boxShadow: '0 1px 4px rgba(26, 16, 84, 0.12)' },
  segmentsTitle: { fontSize: 15, lineHeight: 20 },

  underlineRow: { backgroundColor: theme.white },
  underlineTab: {
    minHeight: 54,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 4,
    borderBottomColor: theme.greyMedium,
  },
  underlineSelected: { borderBottomColor: theme.primary },
  underlineTitle: { fontSize: 16, lineHeight: 20 },
}));

/** A row of tabs and the content of the selected one. */
export const Tabs = <Key extends string | number>(props: Props<Key>) => {
  const { tabs, selected, onSelect, label, variant = 'underline', style, panelStyle, children } = props;
  const styles = useStyles();
  const theme = useTheme();
  const current = tabs.findIndex(({ key }) => key === selected);
  const selectedColor = variant === 'buttons' ? theme.white : theme.primaryText;
  const keys = arrowKeys(current, tabs.length, (index, row) => {
    (row.children[index] as HTMLElement).focus();
    onSelect(tabs[index].key);
  });
  return (
    <>
      <View {...keys} role="tablist" aria-label={label} style={[styles.row, styles[`${variant}Row`], style]}>
        {tabs.map(({ key, title, icon, testID }, index) => {
          const isSelected = index === current;
          const color = isSelected ? selectedColor : theme.textColor;
          return (
            <Touchable
              key={key}
              role="tab"
              label={title}
              aria-selected={isSelected}
              // In browsers the row is one tab stop, and the arrow keys move within it.
              tabIndex={isWeb && index !== Math.max(current, 0) ? -1 : 0}
              testID={testID}
              onPress={() => onSelect(key)}
              style={[styles.tab, styles[`${variant}Tab`], isSelected && styles[`${variant}Selected`]]}
            >
              {icon && <FontIcon name={icon} size={20} color={color} />}
              <StyledText style={[styles.title, styles[`${variant}Title`], { color }]}>{title}</StyledText>
            </Touchable>
          );
        })}
      </View>
      {children && current >= 0 ? (
        <View key={selected} role="tabpanel" aria-label={tabs[current].title} style={panelStyle}>
          {children}
        </View>
      ) : null}
    </>
  );
};
