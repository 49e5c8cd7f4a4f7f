/*
 * Shows the current credit score on a card, then three columns: last month's score, today's score
 * and the next check. Scores pass through `scored`, which turns a number into the props of a
 * `Column`; the next check fills its column directly and so has no coloured dot.
 */
import { View } from 'react-native';
import { calculateGrade } from '@/state/shared/premium/grades';
import type { CreditReport } from '@/state/types/premiumRecords';
import { BicycletteBold, Caption } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Note } from '../parts/Note';
import { ScoreCard } from '../parts/ScoreCard';
import { RowCard } from '../parts/rows';
import { history as texts } from './texts';

const useStyles = createStyles((theme) => ({
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4, paddingVertical: 16 },
  today: { backgroundColor: theme.primaryBgLighten04 },
  figure: { fontSize: 26, lineHeight: 32, color: theme.black },
  note: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 18 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  noteText: { flexShrink: 1, color: theme.black },
}));

type ColumnProps = { heading: string; figure?: number; note?: string; color?: string; isToday?: boolean };

/**
 * Only a null or missing `figure` becomes the dash, so a 0 is printed as 0. The note row has a
 * minimum height, which keeps the figures level when a column has no note.
 */
const Column = ({ heading, figure, note, color, isToday }: ColumnProps) => {
  const styles = useStyles();
  return (
    <View accessible style={[styles.column, isToday && styles.today]}>
      <Caption align="center">{heading}</Caption>
      <BicycletteBold style={styles.figure}>{figure ?? texts.dash}</BicycletteBold>
      <View style={styles.note}>
        {color ? <View style={[styles.dot, { backgroundColor: color }]} /> : null}
        <Caption bold style={styles.noteText}>
          {note}
        </Caption>
      </View>
    </View>
  );
};

export const History = ({ data }: { data?: CreditReport['creditScore'] }) => {
  const styles = useStyles();
  const theme = useTheme();
  // Without a band the result is falsy and spreads to no props, so the column falls back to the
  // dash, with neither dot nor note.
  const scored = (score?: number) => {
    const band = calculateGrade(score);
    return band && { figure: score, note: band.title, color: theme[band.color] };
  };
  // `Number(...) || undefined` turns a missing, zero or non-numeric previous score into
  // `undefined` before grading; "612" becomes 612.
  return (
    <>
      <Note text={texts.notice} />
      <ScoreCard score={data?.current} />
      <RowCard>
        <View style={styles.columns}>
          <Column heading={texts.scoreLastMonth} {...scored(Number(data?.previous) || undefined)} />
          <Column isToday heading={texts.scoreToday} {...scored(data?.current)} />
          <Column heading={texts.nextCheck} figure={data?.nextRefreshDate} note={texts.days(data?.nextRefreshDate)} />
        </View>
      </RowCard>
    </>
  );
};
