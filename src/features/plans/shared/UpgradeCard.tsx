import { Image, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import lock from '@/assets/pictures/plans/lock.png';
import { useAppDispatch } from '@/core/store';
import { openPlans } from '@/state/shared/plans/openPlans';
import { BicycletteBold, MAX_FONT_SCALE, StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';
import { upgradeCard as texts } from '../cardTexts';

type Props = {
  /** Where the card is shown, for analytics. */
  upgradeLocation: string;
  /** For margins and rounded corners. */
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingHorizontal: 20,
    paddingVertical: 11,
    backgroundColor: theme.primaryDark,
  },
  lock: { width: 25, height: 34 },
  text: { flex: 1 },
  title: { color: theme.white, fontSize: 14, lineHeight: 19 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 67,
    minHeight: 25,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: theme.primary,
  },
  pillText: { ...faces.medium, color: theme.white, fontSize: 12 },
}));

/** A banner that leads to the plan chooser, with Premium selected. */
export const UpgradeCard = ({ upgradeLocation, style }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <Touchable
      label={`${texts.unlockMoreTools}${texts.premiumTxt}. ${texts.upgrade}`}
      onPress={() => dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', upgradeLocation))}
      style={[styles.card, style]}
    >
      <Image source={lock} alt="" style={styles.lock} />
      <StyledText style={[styles.title, styles.text]}>
        {texts.unlockMoreTools}
        <BicycletteBold style={styles.title}>{texts.premiumTxt}</BicycletteBold>
      </StyledText>
      <View style={styles.pill}>
        <StyledText maxFontSizeMultiplier={MAX_FONT_SCALE.label} style={styles.pillText}>
          {texts.upgrade}
        </StyledText>
      </View>
    </Touchable>
  );
};
