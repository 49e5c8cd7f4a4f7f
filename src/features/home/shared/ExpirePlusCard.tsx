/*
 * Shows a warning with a renew button while the subscription detail in the store yields an end
 * date, and nothing otherwise. The outer component decides whether there is a date and, on the
 * home page, also requests the subscription list. The inner one looks up the PLUS plan in the
 * store's list and draws the card. The two share only the date, the origin and the rentTrackV3
 * state, so the card can appear before the plan is there; its button stays disabled until then.
 */
import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { formatDateToSlash } from '@/core/dates';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSubscriptionListApi } from '@/state/shared/plans/actions';
import type { ComingFrom } from '@/state/shared/plans/constants';
import { billPath } from '@/state/shared/plans/paths';
import { updateRtUpdateSubPriceList } from '@/state/rentTrackV3';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';
import { endOfGift } from '../rules';
import { cards } from '../texts';

const texts = cards.expiringPlus;
const useStyles = createStyles((theme) => ({
  card: { gap: 12, padding: 20, borderRadius: 8, backgroundColor: theme.lightestPink },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...faces.bold, flexShrink: 1, color: theme.black, fontSize: 16, lineHeight: 21 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 35,
    borderRadius: 18,
    backgroundColor: theme.errorText,
  },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.5 },
  buttonText: { ...faces.medium, color: theme.white, fontSize: 14 },
}));

const Warning = ({ end, origin }: { end: string; origin: ComingFrom }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // Undefined until the list holds an entry with the code PLUS. The selector returns the list's
  // own element, not a copy, so unrelated changes in the store don't render the card again.
  const plus = useAppSelector((state) => state.rentTrackV3.rtSubscriptionList.find(({ code }) => code === 'PLUS'));
  const renew = () => {
    if (!plus) return;
    // Stored before the navigation, so the plan is already in the state when the billing screen
    // mounts.
    dispatch(updateRtUpdateSubPriceList(plus));
    dispatch(push(billPath('RENT_TRACKING', 'UPGRADE', 'PLUS', origin)));
  };
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <FontIcon name="hourglass" color={theme.darkPink} />
        <Heading level={2} as={StyledText} style={styles.title}>
          {texts.yourFreePlusSubscription}
        </Heading>
      </View>
      <P small black>
        {texts.yourPlanWillExpireOn}
        {formatDateToSlash(end)}
        {texts.enterPaymentDetails}
      </P>
      <Pressable
        role="button"
        testID="renew-dovrel-btn"
        disabled={!plus}
        onPress={renew}
        style={({ pressed }) => [styles.button, pressed && styles.pressed, !plus && styles.disabled]}
      >
        <StyledText style={styles.buttonText}>{texts.renewDovrelPlus}</StyledText>
      </Pressable>
    </View>
  );
};

/** Warns that a free Plus plan is about to expire. The parent screen loads the plan. */
export const ExpirePlusCard = ({ homePage = false }: { homePage?: boolean }) => {
  const dispatch = useAppDispatch();
  const end = useAppSelector((state) => endOfGift(state.rentTrackV3.rtSubscriptionDetail));
  // The effect depends on this boolean and not on the date itself, so a date that merely changes
  // doesn't request the list again.
  const isDue = end !== undefined;
  useEffect(() => {
    // Without homePage no request is made here, and the button waits for a list that something
    // else has put in the store. An effect has no caller to take a rejection, hence the catch.
    if (isDue && homePage) dispatch(getSubscriptionListApi('NORMAL')).catch(reportUnexpected);
  }, [dispatch, isDue, homePage]);
  return end ? <Warning end={end} origin={homePage ? 'HOME_SCREEN' : 'HW_SCREEN'} /> : null;
};
