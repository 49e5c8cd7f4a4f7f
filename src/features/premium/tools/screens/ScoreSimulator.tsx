/*
 * Lets the user move sliders for parts of their credit profile and see how the score might change.
 * Two loads fill the store: the simulator's characteristics and the status that holds the real
 * score. The choices live in the screen, keyed by the position of each row; the sliders change
 * them, Reset empties them, and the graph receives the score simulated from them. The graph stays
 * above the scrolling page, and only the part with the sliders waits for the loads.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { openURL } from '@/core/navigation/openUrl';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { getCreditScoreSimulatorAPI, getDovrelPremStatusApi } from '@/state/shared/premium/actions';
import { usePremiumToolSelect } from '@/state/shared/premium/selectors';
import type { SimulatorCharacteristic } from '@/state/types/premiumRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { DovrelPremiumDialog } from '../../parts/DovrelPremiumDialog';
import { ToneIcon } from '../../parts/tones';
import { DataProvidedBy } from '../DataProvidedBy';
import { useBack } from '../navigation';
import { CreditScoreGraph } from '../simulator/CreditScoreGraph';
import { CreditScoreSlider } from '../simulator/CreditScoreSlider';
import { simulateScore, usableCharacteristics } from '../simulator/rules';
import type { Choices } from '../simulator/rules';
import { simulator as texts } from '../texts';

/**
 * The page follows the top panel in the tree and would be painted over its shadow without the
 * zIndex.
 */
const useStyles = createStyles((theme) => ({
  screen: { flex: 1 },
  top: {
    zIndex: 1,
    paddingTop: constants.statusbarHeight,
    paddingBottom: 8,
    backgroundColor: theme.white,
    boxShadow: '0 4px 12px rgba(26, 16, 84, 0.08)',
  },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  reset: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: constants.safeArea,
  },
  resetText: { color: theme.primaryText, textDecorationLine: 'underline' },
  inset: { paddingHorizontal: constants.safeArea },
  introduction: { gap: 8 },
  title: { fontSize: 24, lineHeight: 30, color: theme.black },
  body: { flexGrow: 1, gap: 20, paddingTop: 20, paddingBottom: 32 },
  sliders: { gap: 12 },
  notAvailable: { alignItems: 'center', gap: 16, paddingVertical: 20 },
}));

const Toolbar = ({ onReset }: { onReset: () => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  const back = useBack();
  return (
    <View style={styles.bar}>
      <TouchableIcon
        label={CTA.goBack}
        testID="back-button"
        icon="keyboard_arrow_left"
        size={22}
        ph={15}
        pv={15}
        onPress={back}
      />
      <Touchable label={texts.reset} testID="reset-button" onPress={onReset} style={styles.reset}>
        <FontIcon name="nav-history" size={16} color={theme.primary} />
        <P small bold style={styles.resetText}>
          {texts.reset}
        </P>
      </Touchable>
    </View>
  );
};

/**
 * The top panel has no side padding of its own, so the introduction needs isInset there, but not
 * inside the page's body.
 */
const Introduction = ({ isInset }: { isInset?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={[styles.introduction, isInset && styles.inset]}>
      <Heading level={1} bold style={styles.title}>
        {texts.title}
      </Heading>
      <P small>{texts.introduction}</P>
    </View>
  );
};

/**
 * A choice belongs to a row only through its index, so rows has to keep its order for as long as
 * the choices are kept.
 */
type SlidersProps = { rows: SimulatorCharacteristic[]; choices: Choices; onChange: (choices: Choices) => void };

const Sliders = ({ rows, choices, onChange }: SlidersProps) => {
  const styles = useStyles();
  // Holds the texts of the open dialog and doubles as its open flag: setting it to undefined
  // closes the dialog, and a row without popupData opens nothing. One dialog serves all rows.
  const [info, setInfo] = useState<SimulatorCharacteristic['popupData']>();
  // Each change passes on a new object with one entry replaced. If choices is { 0: 2 } and the
  // second slider moves to segment 1, the parent gets { 0: 2, 1: 1 }. The dialog gets a link text
  // only when the row also has a linkUrl.
  return (
    <>
      <View style={styles.sliders}>
        {rows.map((row, index) => (
          <CreditScoreSlider
            key={index}
            data={row}
            sliderIndex={index}
            choice={choices[index]}
            onChange={(segment) => onChange({ ...choices, [index]: segment })}
            onInfoPress={() => setInfo(row.popupData)}
          />
        ))}
      </View>
      <Caption>{texts.disclaimer}</Caption>
      <DataProvidedBy />
      <DovrelPremiumDialog
        isVisible={Boolean(info)}
        title={info?.title ?? ''}
        content={info?.body}
        linkText={info?.linkUrl ? info.linkText : undefined}
        onLinkTextClick={() => openURL(info?.linkUrl ?? '')}
        withDivider
        buttons={[{ text: texts.gotIt, onPress: () => setInfo(undefined) }]}
      />
    </>
  );
};

/**
 * Takes the place of the sliders for any simulator type but 'A', also when the store has no
 * simulator data.
 */
const NotAvailable = () => (
  <View style={useStyles().notAvailable}>
    <ToneIcon />
    <P align="center">{texts.notAvailable}</P>
  </View>
);

export default function ScoreSimulator() {
  const styles = useStyles();
  const simulator = useLoad(getCreditScoreSimulatorAPI);
  const status = useLoad(getDovrelPremStatusApi);
  const { dovrelStatus, creditScoreSimulator } = usePremiumToolSelect();
  // Kept here and not in Sliders, because the toolbar resets it and the graph needs it. An empty
  // object means that nothing is being simulated.
  const [choices, setChoices] = useState<Choices>({});
  // The graph stays in view while the sliders scroll; in a low window the introduction scrolls with them.
  const { hasLargeText } = useWindowFit();
  // A window 700 high with normal text counts as roomy; one of 699, or one with large text, moves
  // the introduction into the scrolling page so that the graph leaves room for the sliders.
  const isRoomy = useWindowDimensions().height >= 700 && !hasLargeText;

  // While the status loads or after it fails, an earlier score in the store is ignored. A null
  // score becomes undefined, but a score of 0 would be kept, as ?? replaces only null and
  // undefined.
  const score = status.isLoading || status.error ? undefined : (dovrelStatus?.creditScore ?? undefined);
  // The sliders and simulateScore must get this same filtered list. If row 0 of the raw data were
  // dropped, the raw row 1 would be index 0 here, and mixing the two lists would apply choices to
  // the wrong rows.
  const rows = usableCharacteristics(creditScoreSimulator?.data);
  // Any entry counts, whatever segment it holds, so after a first move the adjusted score stays
  // until Reset. The check for undefined also lets the compiler accept score as a number below.
  const isSimulating = score !== undefined && Object.keys(choices).length > 0;
  // The graph sits outside Loadable and is drawn even without a score, so the top panel is present
  // from the start.
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <Toolbar onReset={() => setChoices({})} />
        {isRoomy && <Introduction isInset />}
        <CreditScoreGraph
          score={score}
          adjustedScore={isSimulating ? simulateScore(score, rows, choices) : undefined}
        />
      </View>
      <Page scrollable>
        <View style={styles.body}>
          {!isRoomy && <Introduction />}
          <Loadable {...joinLoads(simulator, status)}>
            {creditScoreSimulator?.type === 'A' ? (
              <Sliders rows={rows} choices={choices} onChange={setChoices} />
            ) : (
              <NotAvailable />
            )}
          </Loadable>
        </View>
      </Page>
    </View>
  );
}
