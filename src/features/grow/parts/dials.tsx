/*
 * Draws one of three dials, chosen by what cardCreditStatus makes of the stored status: a score
 * with its change, a connection to repair, or an invitation to begin. Each variant builds its dial
 * and its buttons and hands them to Tile, which makes the whole area pressable. The main button
 * repeats the tile's own action, so a tap beside it leads to the same place. Views of a score are
 * logged when it was loaded on this visit.
 */
import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import minus from '@/assets/pictures/dovrel-grow/img-minus.png';
import plus from '@/assets/pictures/dovrel-grow/img-plus.png';
import { DOVREL_PREM_EVENTS as events } from '@/core/events/premium';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { CIO } from '@/core/services/customerMessaging';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DG_CREDIT_SCORE_COLOR } from '@/state/shared/grow/constants';
import { DOVREL_PREMIUM_DASHBOARD } from '@/state/shared/premium/constants';
import { calculateGrade } from '@/state/shared/premium/grades';
import { CREDIT_DASHBOARD_PATH, creditReportPath, PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import { errorReasonOf, errorReasonTexts } from '@/state/shared/premium/selectors';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Dial } from '@/ui/dial/Dial';
import { createStyles, useTheme } from '@/ui/theme';
import { openTool } from '../actions';
import { cardCreditStatus } from '../nextStep';
import { creditIntroPath } from '../paths';
import { buttons, creditProfileCard as texts } from '../tabTexts';
import { Pill } from './Pill';
import { TapArea } from './TapArea';

// The palette's reds and violets are too dark for text on this tile, so the text takes their lighter tints.
const useStyles = createStyles((theme) => ({
  tile: { gap: 16, paddingTop: 8, paddingBottom: 20, borderRadius: 8, backgroundColor: theme.darkBlueTile },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  sign: { width: 14, height: 14 },
  POSITIVE: { color: theme.success },
  NEGATIVE: { color: theme.pink },
  NEUTRAL: { color: theme.white },
  unknown: { color: theme.periwinkle },
}));

/**
 * What ScoreDial passes to whichever variant it picks. DialReConnect uses just the status, and
 * DialNotStart neither.
 */
type Props = {
  status: PremiumStatus | null;
  /** Loaded on this visit to the tab. */
  isFresh: boolean;
};

const Tile = ({ onPress, dial, children }: { onPress: () => void; dial: ReactNode; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <TapArea onPress={onPress} testID="credit-score-dial" style={styles.tile}>
      {dial}
      <View style={styles.buttons}>{children}</View>
    </TapArea>
  );
};

/**
 * Splits the change into a sign and a size. A difference of -12 shows the minus picture, the
 * NEGATIVE colour and the text for 12 points. The picture is labelled because the text alone would
 * hide the direction from a screen reader.
 */
const Change = ({ difference }: { difference: number }) => {
  const styles = useStyles();
  const isUp = difference > 0;
  // These constants are used as style names below, so their values must match the keys in
  // useStyles.
  const { POSITIVE, NEGATIVE, NEUTRAL } = DG_CREDIT_SCORE_COLOR;
  const direction = isUp ? POSITIVE : NEGATIVE;
  return (
    <View style={styles.change}>
      {difference !== 0 && (
        <Image source={isUp ? plus : minus} accessible aria-label={isUp ? texts.up : texts.down} style={styles.sign} />
      )}
      <P small bold style={styles[difference ? direction : NEUTRAL]}>
        {texts.points(Math.abs(difference))}
      </P>
    </View>
  );
};

const DialComplete = ({ status, isFresh }: Props) => {
  const dispatch = useAppDispatch();
  const score = status?.creditScore;
  // Runs on mounting and when isFresh changes, so a new score during the same visit isn't logged
  // as another view. While the data is old it logs nothing, and it catches up once isFresh turns
  // true.
  useEffect(() => {
    if (!isFresh) return;
    void Analytics.logEvent(events.SUBS_CREDIT_SCORE_SCREEN_VIEW);
    void CIO.track('premium_credit_score_view');
  }, [isFresh]);
  // Logs the tap before navigating, with the area telling the two destinations apart.
  const open = (area: string, path: string) => {
    void Analytics.logEvent(events.DOVREL_PREM_CREDIT_SCORE_REPORT_TAP, { area });
    dispatch(push(path));
  };
  // Shared by the tile and the report button. The insights button has a path of its own and is the
  // one place on this tile that leads elsewhere.
  const openReport = () => open('Credit_report', creditReportPath(DOVREL_PREMIUM_DASHBOARD.HISTORY));
  // A missing score leaves the dial without a grade title, and a missing difference counts as 0,
  // which Change shows as neutral.
  const dial = (
    <Dial kind="credit" score={score} caption={texts.txt1000} grade={calculateGrade(score)?.title}>
      <Change difference={status?.creditScoreDifference ?? 0} />
    </Dial>
  );
  return (
    <Tile onPress={openReport} dial={dial}>
      <Pill icon="report-icon" text={texts.report} onPress={openReport} />
      <Pill
        icon="insights-icon"
        text={texts.insightsTxt}
        onPress={() => open('Credit_insights', CREDIT_DASHBOARD_PATH)}
      />
    </Tile>
  );
};

const DialReConnect = ({ status }: Pick<Props, 'status'>) => {
  const styles = useStyles();
  const { darkPink } = useTheme();
  const dispatch = useAppDispatch();
  const open = () => dispatch(openTool(PREMIUM_SETUP_PATH, 'CARD_DOVREL_GROW'));
  // The text names the reason that errorReasonOf finds in the status, so a new reason needs an
  // entry in errorReasonTexts. It takes the lighter pink of the NEGATIVE style, while the arc and
  // the icon keep the dark one.
  const dial = (
    <Dial kind="credit" emptyArcColor={darkPink} symbol={<FontIcon name="error" size={48} color={darkPink} />}>
      <P small bold align="center" style={styles.NEGATIVE}>
        {errorReasonTexts[errorReasonOf(status)]}
      </P>
    </Dial>
  );
  return (
    <Tile onPress={open} dial={dial}>
      <Pill look="error" text={buttons.resolveIssue} about={texts.title} onPress={open} />
    </Tile>
  );
};

const DialNotStart = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // Goes through openTool with the card as its origin, like the repair above, whereas the finished
  // dial pushes its paths directly.
  const open = () => dispatch(openTool(creditIntroPath(true), 'CARD_DOVREL_GROW'));
  const dial = (
    <Dial kind="credit" emptyArcColor={theme.primary}>
      <P small bold align="center" style={styles.unknown}>
        {texts.creditScoreUnknown}
      </P>
    </Dial>
  );
  return (
    <Tile onPress={open} dial={dial}>
      <Pill look="light" text={texts.accessCreditScore} onPress={open} />
    </Tile>
  );
};

/**
 * The keys must cover the results of cardCreditStatus, as there is no fallback for an unknown one.
 */
const dials = { COMPLETE: DialComplete, RE_CONNECT: DialReConnect, NOT_STARTED: DialNotStart };

/** The credit score, or why there is none. */
export const ScoreDial = ({ isFresh }: Pick<Props, 'isFresh'>) => {
  const status = useAppSelector((state) => state.dovrelPremium.dovrelStatus);
  const Shown = dials[cardCreditStatus(status)];
  // The variants are separate components, so a change of status unmounts one and mounts the next.
  // When a connection is completed during the visit, DialComplete therefore starts anew and its
  // view is logged if the data is fresh.
  return <Shown status={status} isFresh={isFresh} />;
};
