/*
 * Puts the most useful next step on top and adds score and roundup tiles for Premium. Loads say
 * whether a request has finished, while the data itself is read from the store, so the two are
 * combined before anything is shown. NextStepUI may render nothing, and the Premium tiles fall
 * back to PendingCard while their data is missing. The strips pair a TapArea with a Pill that runs
 * the same handler.
 */
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isPremium as selectIsPremium } from '@/state/shared/plans/selectors';
import { hasExpiredBank } from '@/state/shared/premium/selectors';
import { hasTracking } from '@/state/shared/tracking/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { openTool } from '../actions';
import { nextStepOf } from '../nextStep';
import { buttons, creditProfileCard, tab } from '../tabTexts';
import { PendingCard } from './GrowCard';
import { Pill } from './Pill';
import { TapArea } from './TapArea';
import { ScoreDial } from './dials';
import { hasLoaded } from './useTabLoads';
import type { CardProps, TabLoads } from './useTabLoads';

const useStyles = createStyles((theme) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 8,
  },
  normal: { backgroundColor: theme.darkBlueTile },
  error: { backgroundColor: theme.lightestPink },
  roundup: { backgroundColor: theme.primary },
  textBlock: { flex: 1, gap: 2 },
  white: { color: theme.white },
  pale: { color: theme.white075 },
  black: { color: theme.black },
}));

/**
 * Gathers what nextStepOf needs to choose a step. Data whose request hasn't loaded is passed as
 * undefined, so that a store value from before the load isn't taken for an answer. With the
 * tracking loaded and the finance request still running, for example, rent is an object and
 * finance is undefined.
 */
const useNextStep = (loads: TabLoads) => {
  const isPremium = useAppSelector(selectIsPremium);
  const { settings, hasReminders, tAndCStatus } = useAppSelector((state) => state.rentTrackV3);
  const { dovrelStatus, fhiData } = useAppSelector((state) => state.dovrelPremium);
  const { isZavodoEnable, kestrumCreditData } = useAppSelector((state) => state.kestrumCredit);
  const isBankExpired = useAppSelector((state) => hasExpiredBank(state.plaidConnections.data));
  const rent = { isTracking: hasTracking(settings), hasReminders, hasAcceptedTerms: tAndCStatus };
  // An expired bank counts once the banks have loaded; until then bankDisconnected is false, not
  // undefined. The kestrumCredit data needs its feature flag as well as its load.
  return nextStepOf({
    isPremium,
    bankDisconnected: hasLoaded(loads.banks) && isBankExpired,
    rent: hasLoaded(loads.tracking) ? rent : undefined,
    kestrumCredit: isZavodoEnable && hasLoaded(loads.kestrumCredit) ? kestrumCreditData : undefined,
    credit: hasLoaded(loads.status) ? dovrelStatus : undefined,
    finance: hasLoaded(loads.finance) ? fhiData : undefined,
  });
};

const NextStepUI = ({ loads }: CardProps) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const step = useNextStep(loads);
  // No step means no strip at all, so the list keeps no empty box for it.
  if (!step) return null;
  // The one type with the pink look. Text and button colours must switch with the background, as
  // the white text of the normal strip would be hard to read on light pink.
  const isError = step.type === 'DG_ERROR';
  const open = () => dispatch(openTool(step.path, step.from));
  return (
    <TapArea onPress={open} style={[styles.strip, isError ? styles.error : styles.normal]}>
      <View style={styles.textBlock}>
        <Caption style={isError ? styles.black : styles.pale}>{step.nextStepTxt}</Caption>
        <P small bold style={isError ? styles.black : styles.white}>
          {step.title}
        </P>
      </View>
      <Pill
        text={step.btnText}
        about={step.title}
        look={isError ? 'error' : 'primary'}
        onPress={open}
        testID="next-card"
      />
    </TapArea>
  );
};

const MonthlyRoundUpTile = ({ loads: { roundup } }: CardProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.dovrelGrow.firebaseMonthlyRoundupData?.show);
  const hasMonths = useAppSelector((state) => Boolean(state.dovrelGrow.monthlyRoundupData?.length));
  // The remote switch comes before the data: with it off, neither a spinner nor a failure of the
  // roundup request is shown.
  if (!isOn) return null;
  // Months already in the store are shown even while the request is running or has failed. Without
  // them the load decides: a finished one means there is nothing to show, and otherwise
  // PendingCard shows the progress or offers a retry.
  if (!hasMonths) {
    return hasLoaded(roundup) ? null : (
      <PendingCard icon="icon-monthly-roundup" title={tab.yourMonthly} load={roundup} />
    );
  }
  const open = () => dispatch(push('/dovrel-grow/monthly-roundup'));
  return (
    <TapArea onPress={open} style={[styles.strip, styles.roundup]}>
      <FontIcon name="icon-monthly-roundup" size={24} color={theme.white} />
      <P bold style={[styles.textBlock, styles.white]}>
        {tab.yourMonthly}
      </P>
      <Pill look="outline" text={buttons.view} about={tab.yourMonthly} onPress={open} />
    </TapArea>
  );
};

/** The top of the tab: the next step and, with Premium, the credit score and the monthly roundup. */
export const CreditScoreCard = ({ loads }: CardProps) => {
  const isPremium = useAppSelector(selectIsPremium);
  // The dial waits for the status request, because a status that hasn't arrived could pass for one
  // that was never started. The isFresh flag goes along so that a score view is logged for data of
  // this visit.
  return (
    <>
      <NextStepUI loads={loads} />
      {isPremium && (
        <>
          {hasLoaded(loads.status) ? (
            <ScoreDial isFresh={loads.status.isFresh} />
          ) : (
            <PendingCard icon="icons-heart-card" title={creditProfileCard.title} load={loads.status} />
          )}
          <MonthlyRoundUpTile loads={loads} />
        </>
      )}
    </>
  );
};
