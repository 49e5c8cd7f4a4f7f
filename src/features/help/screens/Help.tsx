import { StatusBar, View } from 'react-native';
import header from '@/assets/pictures/help/header-help.png';
import { supportEmail, supportPhone } from '@/core/config';
import { HELP_CENTRE_LINK } from '@/core/links';
import { goBack } from '@/core/navigation/actions';
import { openGenericURL, openURL } from '@/core/navigation/openUrl';
import { useNavigationState } from '@/core/navigation/query';
import { maskTokens } from '@/core/navigation/maskTokens';
import { ZendeskChat } from '@/core/services/ZendeskChat';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { isNative, isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P, Subtitle, UppercaseTitle } from '@/ui/Text';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { ContactRow } from '../parts/ContactRow';
import { LiveChat } from '../parts/LiveChat';
import { useChat } from '../parts/useChat';
import { helpCentre as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  body: { paddingTop: 24, paddingBottom: 32 },
  lead: { marginTop: 4, marginBottom: 12 },
  hours: { gap: 4 },
  hoursTitle: { marginBottom: 8, color: theme.black },
}));

/** The help centre. Its events name the page that opened it. */
export default function Help() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { isLow } = useWindowFit();
  const { pathname } = useNavigationState<{ pathname: string }>();
  const log = (event: string) =>
    void Analytics.logEvent(event, pathname ? { previousPathname: maskTokens(pathname) } : {});
  useOnMount(() => {
    if (pathname) log('helpTapped');
  });
  const chatPage = useChat();

  const openFaq = () => {
    if (pathname) log('helpFaqTapped');
    openURL(HELP_CENTRE_LINK);
  };
  const startChat = () => {
    log('helpStartChatTapped');
    void ZendeskChat.startChat();
  };
  const mail = () => {
    log('helpEmailTapped');
    return openGenericURL(`mailto:${supportEmail}`);
  };
  const call = () => {
    log('helpPhoneTapped');
    // Some systems refuse a number with spaces.
    openURL(`tel:${supportPhone.replaceAll(' ', '')}`);
  };
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <HeaderWithImage source={header} height={isLow ? 110 : 192} onPress={() => dispatch(goBack())} />
      <Page scrollable>
        <View style={styles.body}>
          <Heading level={1} bold>
            {texts.needHelp}
          </Heading>
          <P style={styles.lead}>{texts.forAnswers}</P>
          <Button text={texts.visitFAGs} onPress={openFaq} />
          <Divider mt={34} mb={27} />
          <Heading level={2} as={Subtitle} bold>
            {texts.contactSupport}
          </Heading>
          <P style={styles.lead}>{texts.needToContact}</P>
          {isNative && chatPage ? <LiveChat url={chatPage} onStart={startChat} /> : null}
          <ContactRow icon="email_fill" label={texts.email} value={supportEmail} onPress={mail} />
          <ContactRow icon="fill-phone" label={texts.phone} value={supportPhone} onPress={call} />
          <Divider mt={10} mb={20} />
          <View style={styles.hours}>
            <Heading level={2} as={UppercaseTitle} style={styles.hoursTitle}>
              {texts.openHours}
            </Heading>
            {texts.hours.map((line) => (
              <P key={line} small>
                {line}
              </P>
            ))}
          </View>
        </View>
      </Page>
      {isWeb && chatPage ? <LiveChat url={chatPage} /> : null}
    </>
  );
}
