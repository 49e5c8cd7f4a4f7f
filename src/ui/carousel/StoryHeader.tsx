import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';
import { constants } from '@/core/theme';
import { arrowKeys } from '@/ui/arrowKeys';
import { Heading } from '@/ui/Heading';
import { MAX_FONT_SCALE, P } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { useTheme } from '@/ui/theme';

type Props = {
  headingText?: string;
  isLight?: boolean;
  onClosePress: () => unknown;
  index: number;
  count: number;
  onTurn: (index: number) => void;
  headerProps: ViewProps;
  /** The bars. */
  children: ReactNode;
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: constants.statusbarHeight + 8,
    left: constants.safeArea,
    right: constants.safeArea,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  close: { marginLeft: 'auto', marginRight: -14 },
  bars: { paddingVertical: 4 },
});

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** The heading, close button and bars over a story. Keyboards and screen readers turn the pages with the bars. */
export const StoryHeader = ({
  headingText,
  isLight,
  onClosePress,
  index,
  count,
  onTurn,
  headerProps,
  children,
}: Props) => {
  const theme = useTheme();
  return (
    <View {...headerProps} style={styles.header}>
      <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
      <View style={styles.row}>
        {headingText ? (
          <Heading
            level={1}
            as={P}
            small
            bold
            maxFontSizeMultiplier={MAX_FONT_SCALE.label}
            style={{ color: isLight ? theme.blackLight : theme.white }}
          >
            {headingText}
          </Heading>
        ) : null}
        <CloseIcon
          testID="close-icon"
          iconColor={isLight ? theme.textColor : theme.white}
          ph={14}
          pv={14}
          onPress={onClosePress}
          style={styles.close}
        />
      </View>
      <View
        {...arrowKeys(index, count, onTurn)}
        accessible
        tabIndex={0}
        role="slider"
        aria-label="Story"
        aria-valuemin={1}
        aria-valuemax={count}
        aria-valuenow={index + 1}
        aria-valuetext={`Page ${index + 1} of ${count}`}
        accessibilityActions={actions}
        onAccessibilityAction={({ nativeEvent }) => onTurn(index + (nativeEvent.actionName === 'increment' ? 1 : -1))}
        style={styles.bars}
      >
        <View aria-hidden style={styles.row}>
          {children}
        </View>
      </View>
    </View>
  );
};
