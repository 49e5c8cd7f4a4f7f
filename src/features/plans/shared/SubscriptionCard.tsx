import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { subscriptionCard as texts } from '../cardTexts';
import { AgencyLogos } from './AgencyLogos';
import type { AgencyFlags } from './AgencyLogos';

type Props = AgencyFlags & {
  /** The plan code. */
  subscriptionName: string | undefined;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  card: { gap: 16, paddingTop: 23, borderTopWidth: 1, borderColor: theme.divider },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20, rowGap: 4 },
  label: { minWidth: 84 },
  plan: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, color: theme.black },
}));

/** The foot of a page: the renter's plan, and the agencies that their rent is reported to. */
export const SubscriptionCard = ({ subscriptionName = '', style, ...agencies }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.card, style]}>
      <View style={styles.row}>
        <P small style={styles.label}>
          {texts.yourSubscription}
        </P>
        <View style={styles.plan}>
          <P style={styles.name}>{texts.subscriptionName[subscriptionName]}</P>
          <TouchableIcon
            icon="setting"
            size={16}
            iconColor={theme.primary}
            label={texts.settings}
            href="/account"
            hitSlop={14}
            testID="subscription-settings-link"
          />
        </View>
      </View>
      <View style={styles.row}>
        <P small style={styles.label}>
          {agencies.showPremium ? texts.dataIsProvidedBy : texts.yourRentIsReported}
        </P>
        <AgencyLogos {...agencies} />
      </View>
    </View>
  );
};
