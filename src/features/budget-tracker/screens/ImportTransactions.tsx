/*
 * Shows the progress of a bank transaction import, with a pair of fact slides to look at meanwhile
 * and a dialog if it fails. The useImport hook owns the process; this screen turns its state into
 * the bar and the dialog and hands its retry and cancel to the buttons. The bar runs on an
 * expected time from the store, not on a measured share of the work.
 */
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import energy from '@/assets/pictures/budget/energy.png';
import openBanking from '@/assets/pictures/budget/open-banking.png';
import { budgetTrackerLogs } from '@/core/events/budgetTracker';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { Slider } from '@/ui/carousel/Slider';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { Page } from '@/ui/page/Page';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';
import { HeaderCancel } from '../parts/pieces';
import { useImport } from '../parts/useImport';
import { importTexts } from '../texts';

const useStyles = createStyles(() => ({
  header: { gap: 8, paddingHorizontal: constants.safeArea, paddingBottom: 24 },
  bar: { marginTop: 8 },
  fact: { gap: 12, paddingBottom: 12 },
  picture: { width: '100%', height: '100%', maxHeight: 340 },
}));

/**
 * One slide: a heading and a note above a picture. The picture is passed as a function, so
 * PictureSpace decides when to render it, and its height is capped at 340.
 */
const Fact = ({ title, note, picture }: { title: string; note: string; picture: ImageSourcePropType }) => {
  const styles = useStyles();
  return (
    <Page scrollable whiteBackground>
      <View style={styles.fact}>
        <Heading level={2} as={PrimaryText} bold black>
          {title}
        </Heading>
        <P small>{note}</P>
      </View>
      <PictureSpace>{() => <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}</PictureSpace>
    </Page>
  );
};

/**
 * Built once at module level, so the slider gets the same array and elements on each render while
 * the import state changes around it.
 */
const importSlides = [
  { node: <Fact {...importTexts.energy} picture={energy} /> },
  { node: <Fact {...importTexts.openBanking} picture={openBanking} /> },
];

/**
 * The keys are the values that failure can take in useImport, so a new kind of failure needs an
 * entry here.
 */
const failureTexts = {
  failed: { title: importTexts.transactionsImportFailed, text: importTexts.transactionsImportError },
  unconfirmed: importTexts.unconfirmed,
};

export default function ImportTransactions() {
  const styles = useStyles();
  // Held in seconds, while the bar is given milliseconds: 30 becomes 30000.
  const seconds = useAppSelector((state) => state.budgetTracker.totalProgressBarTime);
  // A new attempt value changes the bar's key, which remounts it so that a retry starts from the
  // beginning. The bar is paused whenever polling is not running, and on completion its duration
  // is dropped so that it no longer follows the expected time.
  const { attempt, isPolling, failure, isComplete, retry, cancel } = useImport();
  // The dialog is open exactly while failure is defined. Its texts are looked up even when it is
  // hidden, so 'failed' stands in for undefined and the spread always has an entry to read.
  return (
    <Page whiteBackground withPH={false}>
      <HeaderCancel
        onClosePress={() => {
          // Only the header's cancel is logged; the dialog's cancel button calls the same function
          // without this event.
          budgetTrackerLogs.cancelImportTransactions();
          return cancel();
        }}
      />
      <View style={styles.header}>
        <Heading level={1} bold>
          {importTexts.importTransactions}
        </Heading>
        <P small>{importTexts.fewMoments}</P>
        <ProgressBar
          key={attempt}
          label={importTexts.importTransactions}
          progress={100}
          duration={isComplete ? undefined : seconds * 1000}
          isPaused={!isPolling}
          height={6}
          isRounded
          style={styles.bar}
        />
      </View>
      <Slider slides={importSlides} autoplay loop showHeader={false} />
      <ConfirmationDialog
        isVisible={failure !== undefined}
        {...failureTexts[failure ?? 'failed']}
        withDivider
        buttons={[
          { text: CTA.retry, onPress: retry },
          { text: CTA.cancel, type: 'tertiary', onPress: cancel },
        ]}
      />
    </Page>
  );
}
