/*
 * Draws the credit line for the data source: a caption between two rules, with the agency logos
 * below.
 */
import { View } from 'react-native';
import { AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { Caption } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { finance as texts } from './texts';

/**
 * The row must stretch, since the footer centres its children and the lines would otherwise have
 * no spare width to share. Equal `flex` keeps the caption in the middle.
 */
const useStyles = createStyles((theme) => ({
  footer: { alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: theme.border06 },
}));

export const DataProvidedBy = () => {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <View style={styles.line} />
        <Caption>{texts.dataPowerBy}</Caption>
        <View style={styles.line} />
      </View>
      <AgencyLogos showExperian={false} showPremium />
    </View>
  );
};
