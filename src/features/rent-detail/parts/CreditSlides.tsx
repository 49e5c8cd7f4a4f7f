/*
 * Shows a row of tip cards that scrolls sideways, with dots below it. The scroll offset is turned
 * into a fractional card position, kept in state, from which each dot gets its opacity.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { dotOpacity } from '../rules';
import { rentDetailCardText, texts } from '../texts';
import { sideScroll } from './sideScroll';

/**
 * The card style and the scroll arithmetic share this width and the gap, so change them here only.
 * One step is 297 + 10 = 307, so an offset of 307 gives position 1 and 153.5 gives 0.5, halfway
 * between two dots.
 */
const CARD_WIDTH = 297;
const GAP = 10;

const useStyles = createStyles((theme) => ({
  slides: { gap: 16 },
  cards: { gap: GAP, paddingHorizontal: constants.safeArea },
  card: { width: CARD_WIDTH, gap: 4, paddingVertical: 16, paddingHorizontal: 20, borderRadius: 8 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.primary },
}));

/**
 * Cards and dots both map over this list, which keeps their number and order equal. Titles serve
 * as keys, so they must be unique.
 */
const tips = Object.values(rentDetailCardText);
/**
 * Tints repeat when the tips outnumber them: index 4 gives 4 % 4 = 0, the first tint again.
 */
const tints = ['purpleLight46', 'yellowLight', 'greenLimeLight', 'pinkLight'] as const;

const Tips = () => {
  const styles = useStyles();
  const theme = useTheme();
  return tips.map(({ title, description }, index) => (
    <View key={title} style={[styles.card, { backgroundColor: theme[tints[index % tints.length]] }]}>
      <Heading level={3} as={PrimaryText} bold black>
        {title}
      </Heading>
      <P small>{description}</P>
    </View>
  ));
};

/** The tips, which scroll freely above a row of dots that follows them. */
export const CreditSlides = () => {
  const styles = useStyles();
  // Fractional on purpose, so the dots can fade during a drag instead of jumping from card to
  // card.
  const [position, setPosition] = useState(0);
  return (
    <View style={styles.slides}>
      <ScrollView
        aria-label={texts.rentTrackingTips}
        {...sideScroll}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPosition(nativeEvent.contentOffset.x / (CARD_WIDTH + GAP))}
        contentContainerStyle={styles.cards}
      >
        <Tips />
      </ScrollView>
      <View style={styles.dots}>
        {tips.map(({ title }, index) => (
          <View key={title} style={[styles.dot, { opacity: dotOpacity(index, position, isWeb ? 3 : 5) }]} />
        ))}
      </View>
    </View>
  );
};
