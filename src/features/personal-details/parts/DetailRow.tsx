import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { createStyles } from '@/ui/theme';

type Props = { label: string; value: string; testID: string; onPress: () => unknown };

const useStyles = createStyles((theme) => ({
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  value: { flexShrink: 1, color: theme.black },
  missing: { color: theme.primaryText },
  end: { flexDirection: 'row', flexShrink: 1, marginRight: 8 },
}));

/** A detail that opens its edit. One that is missing says "Add", since it holds up the check. */
export const DetailRow = ({ label, value, testID, onPress }: Props) => {
  const styles = useStyles();
  return (
    <CustomItem testID={testID} onPress={onPress}>
      <View style={styles.row}>
        <P>{label}</P>
        <View style={styles.end}>
          <P bold style={value ? styles.value : styles.missing}>
            {value || CTA.add}
          </P>
        </View>
      </View>
    </CustomItem>
  );
};
