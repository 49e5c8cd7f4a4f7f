/*
 * Explains the finance score and shows which banks feed it, with links to the tutorial and to the
 * bank settings. The page loads the connections, and the box of bank logos then reads them from
 * the store. Only that box depends on the load, so the texts, the picture and the links are there
 * from the start. The picture takes whatever room is left.
 */
import { Image, View } from 'react-native';
import picture from '@/assets/pictures/premium-tools/edu-finance.png';
import logo from '@/assets/pictures/premium-tools/premium-logo.png';
import { useLoad } from '@/core/api/useLoad';
import { getConnections } from '@/state/shared/banks/connections';
import { usePremiumReportSelect } from '@/state/shared/premium/selectors';
import { BankLogo } from '@/ui/BankLogo';
import { FontIcon } from '@/ui/FontIcon';
import { Message } from '@/ui/Message';
import { LinkText, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Loadable } from '@/ui/loading/Loadable';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { StepPage } from '@/ui/page/StepPage';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { DataProvidedBy } from '../DataProvidedBy';
import { banksPath, FINANCE_ABOUT_PATH, FINANCE_TUTORIAL_PATH, useBack } from '../navigation';
import { finance as texts } from '../texts';

/**
 * In box, the spread of cardFrame comes before borderRadius and backgroundColor, so these two win
 * over the frame's values. The warning is positioned against the View round its logo and sticks
 * out 4 beyond the lower right corner.
 */
const useStyles = createStyles((theme) => ({
  logo: { width: 160, height: 26, marginLeft: 8 },
  body: { flexGrow: 1, gap: 32, paddingTop: 12 },
  banks: { flexGrow: 1, gap: 12 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    ...cardFrame(theme),
    borderRadius: 12,
    backgroundColor: theme.white,
  },
  label: { flexShrink: 1, color: theme.primaryText },
  logos: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  bank: { borderWidth: 1, borderColor: theme.border06 },
  warning: { position: 'absolute', right: -4, bottom: -4, borderRadius: 8, backgroundColor: theme.white },
}));

/**
 * The whole box is one link, so its label has to say in words what the logos and warning icons
 * show. It hands over this page's own path, which makes the back button of the bank settings
 * return here.
 */
const ConnectedAccounts = () => {
  const styles = useStyles();
  const theme = useTheme();
  const { connections } = usePremiumReportSelect();
  // filter keeps the same objects, and the includes check below compares by reference; mapping the
  // connections to copies here would make the warnings disappear. With three banks, one of them
  // EXPIRED, the label uses bankCount(3, 1) and one logo gets the icon.
  const expired = connections.filter(({ status }) => status === 'EXPIRED');
  return (
    <Touchable
      label={`${texts.yourConnectedBank}: ${texts.bankCount(connections.length, expired.length)}`}
      href={banksPath(FINANCE_ABOUT_PATH)}
      style={styles.box}
    >
      <P small bold style={styles.label}>
        {texts.yourConnectedBank}
      </P>
      <View style={styles.logos}>
        {connections.map((connection) => (
          <View key={connection.id}>
            <BankLogo logo={connection.logo} size={28} style={styles.bank} />
            {expired.includes(connection) && (
              <View style={styles.warning}>
                <FontIcon name="rt-error" size={14} color={theme.error} />
              </View>
            )}
          </View>
        ))}
        <FontIcon name="add-circle" size={28} color={theme.primary} />
      </View>
    </Touchable>
  );
};

export default function FinanceAbout() {
  const styles = useStyles();
  const back = useBack();
  // Loadable wraps only ConnectedAccounts, so a slow or failed load leaves the rest of the page
  // usable.
  const banks = useLoad(getConnections);
  const image = <Image source={logo} alt="" style={styles.logo} />;
  return (
    <StepPage
      whiteBackground
      header={{ whiteHeader: true, withHelp: false, onLeftBtnPress: back, image }}
      pageContent={{ title: texts.aboutYourFinancial, subTitle: texts.basedOnYourTransaction }}
    >
      <View style={styles.body}>
        <LinkText bold href={FINANCE_TUTORIAL_PATH}>
          {texts.learnMoreAbout}
        </LinkText>
        <View style={styles.banks}>
          <Message text={texts.connectAllAccounts} mt={0} mb={0} />
          <Loadable {...banks}>
            <ConnectedAccounts />
          </Loadable>
          <PictureSpace>
            {(space) => {
              // The picture is drawn twice as wide as it is high, so half the width also limits
              // the height. A space 300 wide and 200 high gives 150 by 300 (height by width); one
              // 400 wide and 100 high gives 100 by 200. It fits both ways without distortion.
              const height = Math.min(space.height, space.width / 2);
              return <Image source={picture} alt="" style={{ height, width: height * 2 }} />;
            }}
          </PictureSpace>
        </View>
        <DataProvidedBy />
      </View>
    </StepPage>
  );
}
