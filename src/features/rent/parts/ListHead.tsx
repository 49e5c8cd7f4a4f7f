import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Heading } from '@/ui/Heading';
import { CardContainer } from '@/ui/page/containers';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useTextColumn } from '@/ui/useTextColumn';
import { livingSituation as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    marginVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flexGrow: 1, marginBottom: 0, fontSize: 16 },
  summary: { flexShrink: 1 },
  add: { width: 96 },
  cardTitle: { marginBottom: 0, padding: 15, fontSize: 16, lineHeight: 18 },
  cardRow: {
    justifyContent: 'center',
    minHeight: 50,
    marginHorizontal: 15,
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
}));

/** The living situation, or the button that adds it. */
export const ListHead = ({ summary, onPress }: { summary?: string; onPress: () => void }) => {
  const styles = useStyles();
  const column = useTextColumn();
  const title = (
    <PrimaryText dark style={[styles.title, summary !== undefined && column(120)]}>
      {texts.title}
    </PrimaryText>
  );
  return summary ? (
    <Touchable label={`${texts.title} ${summary}`} onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        {title}
        <P align="right" testID="income_sources_count" style={styles.summary}>
          {summary}
        </P>
      </View>
      <ArrowIcon />
    </Touchable>
  ) : (
    <View style={styles.row}>
      {title}
      <Button
        text={CTA.add}
        height="medium"
        fontSize={14}
        shouldGrow={false}
        testID="add_income_source_button"
        onPress={onPress}
        style={styles.add}
      />
    </View>
  );
};

export const HomeownerCard = () => {
  const styles = useStyles();
  return (
    <CardContainer hasSources>
      <Heading level={2} as={PrimaryText} dark style={styles.cardTitle}>
        {texts.homeowner}
      </Heading>
      <View style={styles.cardRow}>
        <P small>{texts.noInfoRequired}</P>
      </View>
    </CardContainer>
  );
};
