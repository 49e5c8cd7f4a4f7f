import { View } from 'react-native';
import { P } from '@/ui/Text';
import { ToggleSwitch } from '@/ui/ToggleSwitch';
import { createStyles } from '@/ui/theme';
import { durationSwitch as texts } from '../cardTexts';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  label: { letterSpacing: 0.6 },
  selected: { color: theme.primaryText },
}));

type Props = { isYearly: boolean; onChange: (isYearly: boolean) => void; disabled?: boolean };

/** Switches between monthly and yearly billing. */
export const DurationSwitch = ({ isYearly, onChange, disabled }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <P small bold style={[styles.label, !isYearly && styles.selected]}>
        {texts.MONTHLY}
      </P>
      <ToggleSwitch
        label={texts.payYearly}
        testID="duration-switch"
        enabled={isYearly}
        disabled={disabled}
        onChange={onChange}
      />
      <P small bold style={[styles.label, isYearly && styles.selected]}>
        {texts.YEARLY}
      </P>
    </View>
  );
};
