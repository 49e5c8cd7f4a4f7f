/*
 * Shows an upgrade card whose title depends on the current plan and whose layout adapts to the
 * window. Its button opens the plans through a store action.
 */
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/rent-detail/upgrade.png';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openPlans } from '@/state/shared/plans/openPlans';
import { currentPlan } from '@/state/shared/plans/selectors';
import { Button } from '@/ui/Button';
import { BicycletteBold, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { texts } from '../texts';

/**
 * The narrow variants hold only what differs. The narrow title is listed after the base one, so
 * its size of 16 overrides 20 while the colour stays. The narrow picture replaces the full one
 * instead.
 */
const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: theme.primaryVeryLight,
  },
  texts: { flex: 1, gap: 4 },
  title: { color: theme.black, fontSize: 20, lineHeight: 24 },
  narrowTitle: { fontSize: 16, lineHeight: 20 },
  button: { alignSelf: 'flex-start', width: 'auto', marginTop: 8 },
  picture: { width: 104, height: 104 },
  narrowPicture: { width: 64, height: 64 },
}));

export const MidPageUpgradeCard = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Only 'STD' gets the title about reporting; any other value, including a plan that isn't known,
  // gets the one about the profile.
  const plan = useAppSelector(currentPlan);
  // Large text drops the picture altogether, which leaves its width to the words. The picture has
  // an empty `alt`, so screen readers lose nothing.
  const { isNarrow, hasLargeText } = useWindowFit();
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <P small>{texts.makeYourRentWorkHarder}</P>
        <BicycletteBold style={[styles.title, isNarrow && styles.narrowTitle]}>
          {plan === 'STD' ? texts.reportToEquifaxTransUnion : texts.getAccessToYourProfile}
        </BicycletteBold>
        <Button
          text={texts.upgrade}
          height="small"
          fontSize={14}
          ph={20}
          shouldGrow={false}
          onPress={() => dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'rent_tracking_detail_page_mid'))}
          style={styles.button}
        />
      </View>
      {!hasLargeText && <Image source={picture} alt="" style={isNarrow ? styles.narrowPicture : styles.picture} />}
    </View>
  );
};
