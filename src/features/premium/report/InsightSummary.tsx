/*
 * Sums up the insight groups on a dark card with a headline, a line of text and a coloured bar.
 * The groups are flattened to one letter per row, and the counts, the empty state and the bar all
 * derive from that list.
 */
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/dovrel-prem/insights.png';
import { BicycletteBold, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { DarkCard } from '../parts/DarkCard';
import { tones } from '../parts/tones';
import type { InsightGroup } from './insights';
import { dashboard as texts } from './texts';

/**
 * Links an insight's letter to a tone. `as const` keeps the values literal, so they can index
 * `tones`; a new letter needs an entry here.
 */
export const letterTones = { G: 'good', A: 'warning', R: 'watch' } as const;

const useStyles = createStyles((theme) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  textBlock: { flex: 1, gap: 6 },
  title: { fontSize: 22, lineHeight: 28, color: theme.white },
  text: { color: theme.white075 },
  picture: { width: 104, height: 104 },
  smallPicture: { width: 72, height: 72 },
  bar: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 8, borderRadius: 4 },
}));

/** The lists at a glance: one segment for each insight, in the colour of its list. */
export const InsightSummary = ({ groups }: { groups: InsightGroup[] }) => {
  const styles = useStyles();
  const theme = useTheme();
  // Large text removes the picture to leave room for the words; a narrow window only shrinks it
  // from 104 to 72.
  const { isNarrow, hasLargeText } = useWindowFit();
  // Two rows under G, one under A and none under R give G, G, A: three equal segments, and a
  // summary of 2 out of 3. Segments of one colour stay together because the groups are walked in
  // order.
  const letters = groups.flatMap(({ letter, rows }) => rows.map(() => letter));
  const good = letters.filter((letter) => letter === 'G').length;
  const isEmpty = letters.length === 0;
  return (
    <DarkCard>
      <View style={styles.head}>
        <View style={styles.textBlock}>
          <BicycletteBold style={styles.title}>
            {isEmpty ? texts.none : texts.summary(good, letters.length)}
          </BicycletteBold>
          <P small style={styles.text}>
            {isEmpty ? texts.noneText : texts.summaryText}
          </P>
        </View>
        {!hasLargeText && <Image source={picture} alt="" style={isNarrow ? styles.smallPicture : styles.picture} />}
      </View>
      {!isEmpty && (
        <View style={styles.bar}>
          {letters.map((letter, index) => (
            <View key={index} style={[styles.segment, { backgroundColor: theme[tones[letterTones[letter]].fill] }]} />
          ))}
        </View>
      )}
    </DarkCard>
  );
};
