import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { css } from '@/ui/css';
import { Scrolling, useScrolling } from '@/ui/page/scrolling';
import { createStyles } from '@/ui/theme';

type Props = {
  /** How many cards there are: a single one stands in the middle. */
  length: number;
  children: ReactNode;
};

const useStyles = createStyles((theme) => ({
  // From edge to edge of a page that leaves the usual space at its sides.
  strip: { flexGrow: 0, marginHorizontal: -constants.safeArea },
  // The browser's own bar is a heavy one.
  bar: css({ scrollbarWidth: 'thin', scrollbarColor: `${theme.violetLight} transparent` }),
  cards: { gap: 15, paddingHorizontal: constants.safeArea },
  single: { flexGrow: 1, justifyContent: 'center' },
}));

/** A row of cards to scroll through. */
export const CardsScrollWrapper = ({ length, children }: Props) => {
  const styles = useStyles();
  const { area, hasMoved } = useScrolling();
  return (
    <ScrollView
      horizontal
      // Who has only a mouse wheel needs the bar; on touch screens there is none to see.
      showsHorizontalScrollIndicator={isWeb}
      scrollEventThrottle={100}
      onScroll={hasMoved}
      style={[styles.strip, isWeb && styles.bar]}
      contentContainerStyle={[styles.cards, length === 1 && styles.single]}
    >
      <Scrolling value={area}>{children}</Scrolling>
    </ScrollView>
  );
};
