/*
 * Cards for the credit report, finance score, score simulator and Kestrum Credit. Each reads the
 * plan and its data from the store, while the loads passed in tell how far the requests have come.
 * Premium and a finished setup together decide whether a press opens the tool itself or its
 * introduction, and openTool gets the chosen path. Once there is something to show, a summary, a
 * preview or a few figures appears inside the card.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import simulator from '@/assets/pictures/dovrel-grow/simulator.png';
import { joinLoads } from '@/core/api/useLoad';
import { DOVREL_PREM_EVENTS as events } from '@/core/events/premium';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isPremium as selectIsPremium } from '@/state/shared/plans/selectors';
import { calculateFinanceGrade } from '@/state/shared/premium/grades';
import { FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import { isProfileComplete } from '@/state/shared/premium/selectors';
import { P } from '@/ui/Text';
import { Dial } from '@/ui/dial/Dial';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { openTool } from '../actions';
import { hasKestrumCredit } from '../nextStep';
import { creditIntroPath, financeIntroPath, kestrumIntroPath, SIMULATOR_PATH, simulatorIntroPath } from '../paths';
import { buttons, toolCards as texts } from '../tabTexts';
import { financeCardOf, smallDialBand, toolButtonText } from '../toolCards';
import { Figures, GrowCard } from './GrowCard';
import { hasLoaded } from './useTabLoads';
import type { CardProps } from './useTabLoads';

const useStyles = createStyles((theme) => ({
  summary: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rest: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  stacked: { paddingVertical: 8 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.divider },
  small: { color: theme.black, fontSize: 13, lineHeight: 18 },
  pitch: { gap: 4 },
  banner: { gap: 20, padding: 16, borderRadius: 8, backgroundColor: theme.primaryVeryLight },
  bars: { gap: 14 },
  gauge: { width: 96, height: 64 },
}));

/**
 * Discards the result, so a press never waits for analytics before it navigates.
 */
const log = (event: string) => void Analytics.logEvent(event);

/**
 * What the cards have in common. The status may be undefined, so read its fields with optional
 * chaining.
 */
const useTool = () => ({
  dispatch: useAppDispatch(),
  isPremium: useAppSelector(selectIsPremium),
  status: useAppSelector((state) => state.dovrelPremium.dovrelStatus),
});

/**
 * A small dial beside labelled values. The labels serve as React keys, so they have to differ
 * within one summary.
 */
const ScoreSummary = ({ dial, rows }: { dial: ReactNode; rows: [label: string, value: string][] }) => {
  const styles = useStyles();
  const { isNarrow, hasLargeText } = useWindowFit();
  // Either a narrow window or large text puts each value below its label. Side by side, the label
  // stretches and pushes the value to the right edge.
  const isStacked = isNarrow || hasLargeText;
  return (
    <View style={styles.summary}>
      {dial}
      <View style={styles.rest}>
        {rows.map(([label, value], index) => (
          <View key={label} style={[isStacked ? styles.stacked : styles.line, index > 0 && styles.ruled]}>
            <P style={[styles.small, !isStacked && styles.rest]}>{label}</P>
            <P bold style={styles.small}>
              {value}
            </P>
          </View>
        ))}
      </View>
    </View>
  );
};

/** Only for renters without Premium: with it, the large dial leads to the report. */
export const CreditProfileCard = () => {
  const { dispatch, status } = useTool();
  // The fallback to 0 keeps the dial's props numeric. The dial itself is drawn only for a complete
  // profile.
  const score = status?.creditScore ?? 0;
  // The fixed false selects the introduction's NO_PREM variant, in keeping with the card's upgrade
  // button.
  const open = () => {
    log(events.DOVREL_PREM_FINANCIAL_TOOL_TAP);
    dispatch(openTool(creditIntroPath(false), 'CARD_CREDIT_REPORT'));
  };
  return (
    <GrowCard
      icon="icons-heart-card"
      title={texts.creditReport}
      btnText={buttons.upgrade}
      highlight
      onPress={open}
      testID="credit-profile"
    >
      {isProfileComplete(status) && (
        <ScoreSummary
          dial={<Dial kind="credit" size="small" score={score} grade={smallDialBand(score)} />}
          rows={[
            [texts.doingRight, texts.results(status?.insightsData?.doingGreat)],
            [texts.holdingBack, texts.results(status?.insightsData?.couldImprove)],
            [texts.toWatch, texts.results(status?.insightsData?.needsAttention)],
          ]}
        />
      )}
    </GrowCard>
  );
};

export const FinancialCard = ({ loads }: CardProps) => {
  const { dispatch, isPremium, status } = useTool();
  const banks = useAppSelector((state) => state.plaidConnections.data);
  const finance = useAppSelector((state) => state.dovrelPremium.fhiData);
  // One state for three requests, because the card combines banks, finance data and status.
  const load = joinLoads(loads.banks, loads.finance, loads.status);
  // Until all three requests have succeeded, the banks count as none. That stops stored
  // connections from being judged against data that is still loading or has failed. With Premium
  // and an empty list, financeCardOf answers "Get setup" and isFHIdone false, so no dial is drawn.
  const card = financeCardOf({ isPremium, banks: hasLoaded(load) ? banks : [], status, finance });
  const open = () => {
    log(events.DOVREL_PREM_FHI_DASHBOARD_TAP);
    if (isPremium && isProfileComplete(status)) log(events.SUBS_FHI_SCORE_SCREEN_VIEW);
    // The score screen needs Premium as well as a finished score. Otherwise the press leads to the
    // introduction, in the variant that fits the plan: a renter with Premium but no score yet gets
    // PREM, one without Premium gets NO_PREM.
    const target = isPremium && card.isFHIdone ? FINANCE_SCORE_PATH : financeIntroPath(isPremium);
    dispatch(openTool(target, 'CARD_FINANCE_SCORE'));
  };
  return (
    <GrowCard
      icon="dg-finance"
      title={texts.financeScore}
      // The offer to upgrade needs no data.
      load={isPremium ? load : undefined}
      btnText={card.buttonText}
      isAlarming={card.isDisconnected}
      highlight={!isPremium}
      onPress={open}
      testID="credit-profile"
    >
      {card.isFHIdone && (
        <ScoreSummary
          dial={
            <Dial kind="finance" size="small" score={card.score} grade={calculateFinanceGrade(card.score)?.title} />
          }
          rows={[
            [texts.doingRight, card.doingRight],
            [texts.holdingBack, card.holdingBack],
          ]}
        />
      )}
    </GrowCard>
  );
};

/**
 * A fixed preview, not the renter's figures. The bars are therefore hidden from screen readers,
 * and the words above them carry the meaning.
 */
const ScoreSimulatorCardContent = () => {
  const styles = useStyles();
  const theme = useTheme();
  // The progress value is also the key of its bar, so keep the three values different.
  const bars = [
    { progress: 80, color: theme.success },
    { progress: 45, color: theme.fair },
    { progress: 65, color: theme.primary },
  ];
  return (
    <>
      <View style={styles.pitch}>
        <P bold black>
          {texts.simulate}
        </P>
        <P small>{texts.visualise}</P>
      </View>
      <View aria-hidden style={[styles.summary, styles.banner]}>
        <View style={[styles.rest, styles.bars]}>
          {bars.map((bar) => (
            <ProgressBar key={bar.progress} {...bar} height={8} trackColor={theme.white} isRounded isGrowing />
          ))}
        </View>
        <Image source={simulator} alt="" style={styles.gauge} />
      </View>
    </>
  );
};

export const ScoreSimulatorCard = ({ loads }: CardProps) => {
  const { dispatch, isPremium, status } = useTool();
  // A complete profile is what counts as set up here. It brings in the preview, even without
  // Premium, but the simulator opens only if Premium is there too.
  const isSetUp = isProfileComplete(status);
  const open = () => {
    log(events.DOVREL_PREM_SCORE_SIMULATOR_TAP);
    dispatch(openTool(isPremium && isSetUp ? SIMULATOR_PATH : simulatorIntroPath(isPremium), 'CARD_SCORE_SIMULATOR'));
  };
  return (
    <GrowCard
      icon="dg-simulator"
      title={texts.scoreSimulator}
      load={loads.status}
      btnText={toolButtonText(isPremium, isSetUp)}
      highlight={!isPremium}
      onPress={open}
      testID="credit-profile"
    >
      {isSetUp && <ScoreSimulatorCardContent />}
    </GrowCard>
  );
};

export const KestrumCreditCard = ({ loads }: CardProps) => {
  const { dispatch, isPremium } = useTool();
  // Read without a null check, so the store has to hold a record object even before the first
  // load.
  const record = useAppSelector((state) => state.kestrumCredit.kestrumCreditData);
  // Any other status counts as not active. The button then takes its setup wording, the press
  // leads to the introduction, and an existing record shows the reactivate text in place of the
  // days to the next submission.
  const isActive = record.status === 'ACTIVE';
  return (
    <GrowCard
      icon="hw-kestrum-credit"
      title={texts.kestrumCredit}
      load={isPremium ? loads.kestrumCredit : undefined}
      btnText={toolButtonText(isPremium, isActive)}
      highlight={!isPremium}
      onPress={() => dispatch(openTool(isPremium && isActive ? '/kestrum-credit' : kestrumIntroPath(isPremium)))}
      testID="kestrum-credit"
    >
      {isPremium && hasKestrumCredit(record) && (
        <Figures
          figures={[
            [texts.nextSubmission, isActive ? texts.days(record.reportedInDays) : texts.reactivate],
            [texts.tracked, texts.months(record.trackedCount)],
          ]}
        />
      )}
    </GrowCard>
  );
};
