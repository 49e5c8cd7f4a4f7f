import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { css } from '@/ui/css';
import { Scrolling, useScrolling } from '@/ui/page/scrolling';
import { createStyles } from '@/ui/theme';

type Props = {
  /** The number of cards; a single card is centred. */
  length: number;
  gap?: number;
  children: ReactNode;
};

const useStyles = createStyles((theme) => ({
  // Bleeds into the page's side padding.
  strip: { flexGrow: 0, marginHorizontal: -constants.safeArea },
  // The default scrollbar is too heavy.
  bar: css({ scrollbarWidth: 'thin', scrollbarColor: `${theme.violetLight} transparent` }),
  cards: { paddingHorizontal: constants.safeArea },
  single: { flexGrow: 1, justifyContent: 'center' },
}));

/** A row of cards to scroll through. */
export const CardsScrollWrapper = ({ length, gap = 15, children }: Props) => {
  const styles = useStyles();
  const { area, hasMoved } = useScrolling();
  return (
    <ScrollView
      horizontal
      // Mouse users need the scrollbar; touch screens hide it anyway.
      showsHorizontalScrollIndicator={isWeb}
      scrollEventThrottle={100}
      onScroll={hasMoved}
      style={[styles.strip, isWeb && styles.bar]}
      contentContainerStyle={[styles.cards, { gap }, length === 1 && styles.single]}
    >
      <Scrolling value={area}>{children}</Scrolling>
    </ScrollView>
  );
};
