/*
 * Covers the finance page when there is no score to show: transactions still loading, a
 * disconnected bank, or too few transactions. Each view fills a `DarkPanel` with the same
 * scoreless dial, changing its icon, colours and text, and adds its own explanation. The two views
 * the user can act on push the banks page, each with a different path as argument; the loading
 * view has no button.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { ColorName } from '@/core/theme';
import { CREDIT_DASHBOARD_PATH, FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { MAX_FONT_SCALE, P, PrimaryText } from '@/ui/Text';
import { ButtonAnim } from '@/ui/dial/ButtonAnim';
import { Dial } from '@/ui/dial/Dial';
import { Pulse } from '@/ui/loading/Pulse';
import { createStyles, useTheme } from '@/ui/theme';
import { banksPath } from '../navigation';
import { finance as texts } from '../texts';
import { DarkPanel } from './DarkPanel';

/**
 * `state` is narrow because its text sits inside the dial. `darkText` is for the pale notice box,
 * where the white used elsewhere on the panel couldn't be read.
 */
const useStyles = createStyles((theme) => ({
  textBlock: { gap: 8, maxWidth: 340 },
  state: { maxWidth: 116, color: theme.white },
  white: { color: theme.white },
  soft: { color: theme.white08 },
  notice: { gap: 4, maxWidth: 340, padding: 16, borderRadius: 12, backgroundColor: theme.lightestPink01 },
  noticeHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  darkText: { flexShrink: 1, color: theme.primaryHeader },
}));

type DialProps = { icon: IconName; color: ColorName; iconColor?: ColorName; text: string };

/**
 * `iconColor` falls back to `color`, so the arc and the icon match unless told otherwise. Only
 * `NoScoreView` sets both, with 'primary08' for the arc and 'periwinkle' for the icon.
 */
const EmptyDial = ({ icon, color, iconColor = color, text }: DialProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const symbol = (
    <Pulse>
      <FontIcon name={icon} size={48} color={theme[iconColor]} />
    </Pulse>
  );
  // No score is passed, so the arc takes its colour from `emptyArcColor`. The font scale is capped
  // to keep enlarged text within the dial.
  return (
    <Dial kind="finance" emptyArcColor={theme[color]} symbol={symbol}>
      <P small bold align="center" maxFontSizeMultiplier={MAX_FONT_SCALE.label} style={styles.state}>
        {text}
      </P>
    </Dial>
  );
};

/**
 * Takes no props and starts no request: whoever renders it has to swap it for another view when
 * the data arrives. On the web, `role="status"` makes the text a live region.
 */
export const InProgress = () => {
  const styles = useStyles();
  return (
    <DarkPanel isFull>
      <EmptyDial icon="rt-clock" color="lightGrayPremium" text={texts.loadingTransactions} />
      <View role="status" style={styles.textBlock}>
        <Heading level={2} as={PrimaryText} bold align="center" style={styles.white}>
          {texts.wereFindingYourFinancial}
        </Heading>
        <P small align="center" style={styles.soft}>
          {texts.thisMayTakeAFewMinutes}
        </P>
      </View>
    </DarkPanel>
  );
};

export const BankDisconnect = () => {
  const styles = useStyles();
  // Read outside `DarkPanel`, so these colours come from the surrounding theme. `EmptyDial` is
  // rendered inside the panel and gets the blue one instead.
  const theme = useTheme();
  const dispatch = useAppDispatch();
  return (
    <DarkPanel isFull>
      <EmptyDial icon="icon-disconnect" color="warmPink2" text={texts.bankDisconnected} />
      <View style={styles.notice}>
        <View style={styles.noticeHead}>
          <FontIcon name="icon-disconnect" size={16} color={theme.ruby} />
          <Heading level={2} as={P} bold style={styles.darkText}>
            {texts.bankDisconnected}
          </Heading>
        </View>
        <P small style={styles.darkText}>
          {texts.yourBankIsDisconnected}
        </P>
      </View>
      <ButtonAnim
        text={texts.bankSetting}
        testID="bank-settings-btn"
        onPress={() => dispatch(push(banksPath(FINANCE_SCORE_PATH)))}
      />
    </DarkPanel>
  );
};

/**
 * The remedy offered is to connect more accounts, so the button opens the banks page. `push` keeps
 * this page in the history, and going back returns to it.
 */
export const NoScoreView = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <DarkPanel isFull>
      <EmptyDial icon="help" color="primary08" iconColor="periwinkle" text={texts.insufficentTransactions} />
      <Heading level={2} as={PrimaryText} bold align="center" style={styles.white}>
        {texts.connectMoreAccount}
      </Heading>
      <ButtonAnim
        text={texts.addBankAccounts}
        testID="learn-btn"
        onPress={() => dispatch(push(banksPath(CREDIT_DASHBOARD_PATH)))}
      />
    </DarkPanel>
  );
};
