import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ReferenceHistoryEntry } from '@/state/types/referenceRecords';
import { Unfolding } from '@/ui/accordion/Unfolding';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, UppercaseTitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useTextColumn } from '@/ui/useTextColumn';

const variants = {
  PENDING: { word: 'default', icon: 'clock', fill: 'primary', text: 'primaryText' },
  ACCEPTED: { word: 'success', icon: 'tick-circle', fill: 'success', text: 'successText' },
  DECLINED: { word: 'error', icon: 'error', fill: 'error', text: 'errorText' },
} as const;

const useStyles = createStyles((theme) => ({
  card: { flexDirection: 'row', gap: 12 },
  status: { alignItems: 'center', width: 28, paddingTop: 14 },
  // Reaches into the next card, up to its icon.
  bar: { flex: 1, width: 2, marginTop: 2, marginBottom: -12, borderRadius: 1 },
  body: { flex: 1, borderBottomWidth: 1, borderColor: theme.divider },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 56, paddingVertical: 8 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  content: { gap: 12, paddingBottom: 20 },
}));

type Props = { entry: ReferenceHistoryEntry; title: string; isLast: boolean; children: ReactNode };

/** One step of the timeline. Only the last starts open. */
export const ReferenceInfoCard = ({ entry: { status, date }, title, isLast, children }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const column = useTextColumn();
  const [isOpen, setOpen] = useState(isLast);
  const variant = variants[status] ?? variants.PENDING;
  return (
    <View testID="reference-step" style={styles.card}>
      <View style={styles.status}>
        <View testID={variant.word}>
          <FontIcon name={variant.icon} size={28} color={theme[variant.fill]} />
        </View>
        {!isLast && <View style={[styles.bar, { backgroundColor: theme[variant.fill] }]} />}
      </View>
      <View style={styles.body}>
        <Touchable
          label={`${title} ${date ?? ''}`}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.head}
        >
          <View style={styles.texts}>
            <UppercaseTitle bold testID="step-name" style={[column(90), { color: theme[variant.text] }]}>
              {title}
            </UppercaseTitle>
            {date ? <Caption>{date}</Caption> : null}
          </View>
          <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={theme.grey} />
        </Touchable>
        <Unfolding isOpen={isOpen}>
          <View style={styles.content}>{children}</View>
        </Unfolding>
      </View>
    </View>
  );
};
