/*
 * Offers the setup to a renter whose payments aren't being reported. Whether the renter has
 * Premium is read from the store, and that alone decides the wording and where the button leads.
 * KestrumCredit requests the subscription before it shows this bar, so the choice doesn't rest on
 * a plan that was never loaded.
 */
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { openPlans } from '@/state/shared/plans/openPlans';
import { isPremium } from '@/state/shared/plans/selectors';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { status as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: theme.primaryDark,
  },
  title: { color: theme.white },
  text: { color: theme.white075 },
}));

/** Leads to Premium; a renter who has it goes straight to the setup. */
export const UpgradeBar = () => {
  const styles = useStyles();
  const column = useTextColumn();
  const dispatch = useAppDispatch();
  // One flag drives the text, the button label and the target, which keeps them in step: true
  // gives `included`, `CTA.start` and the education page; false gives `byUpgrading`, `upgrade` and
  // the plans.
  const hasPremium = useAppSelector(isPremium);
  // `PREM` in the path fills the route's `:type`, which KestrumEducationPage hands to
  // `usePremiumIntro`.
  const open = () =>
    dispatch(hasPremium ? push('/kestrum-credit/education/PREM') : openPlans('RENT_TRACKING', 'UPGRADE', 'PREM'));
  return (
    <View style={styles.bar}>
      <View style={column(130)}>
        <P bold style={styles.title}>
          {texts.activate}
        </P>
        <P small style={styles.text}>
          {hasPremium ? texts.included : texts.byUpgrading}
        </P>
      </View>
      <Button
        height="medium"
        fontSize={14}
        shouldGrow={false}
        text={hasPremium ? CTA.start : texts.upgrade}
        testID="upgrade-btn"
        onPress={open}
      />
    </View>
  );
};
