import { View } from 'react-native';
import picture from '@/assets/pictures/email-sent/email-sent-header.png';
import { log } from '@/core/events/logs';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { ErrorText, LinkText, P, Subtitle, TextDivider } from '@/ui/Text';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { createStyles } from '@/ui/theme';
import type { EmailSentTexts } from '../texts';

type Props = {
  isVisible: boolean;
  texts: EmailSentTexts;
  /** The recipient. */
  email: string;
  /** The error from resending. */
  error?: string;
  helpLink: string;
  /** Analytics event names, by button. */
  events: { change: string; help: string; resend: string };
  closeModal: () => void;
  /** The button is busy while the returned promise is pending. */
  onResend: () => unknown;
  isResendLocked?: boolean;
};

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, paddingVertical: 20 },
  title: { fontSize: 30, lineHeight: 32, marginBottom: 12 },
  change: { marginTop: 12 },
  subtitle: { fontSize: 20, lineHeight: 24, marginBottom: 12 },
  hint: { flexDirection: 'row', gap: 12, marginBottom: 8 },
  text: { color: theme.blackLight },
  help: { marginTop: 12 },
  error: { marginTop: 20 },
}));

const Content = ({ texts, email, error, helpLink, events, closeModal }: Props) => {
  const styles = useStyles();
  const change = () => {
    log(events.change);
    closeModal();
  };
  return (
    <View style={styles.content}>
      <Heading level={1} bold style={styles.title}>
        {texts.title}
      </Heading>
      <P>{texts.text}</P>
      <P bold black>
        {email}
      </P>
      <LinkText onPress={change} style={styles.change}>
        {CTA.changeEmailAddress}
      </LinkText>
      <TextDivider mt={24} mb={24} />
      <Heading level={2} as={Subtitle} bold style={styles.subtitle}>
        {texts.subtitle}
      </Heading>
      <View role="list">
        {texts.list.map((hint, index) => (
          <View key={hint} role="listitem" style={styles.hint}>
            <P bold black>
              {index + 1}
            </P>
            <P style={styles.text}>{hint}</P>
          </View>
        ))}
      </View>
      <LinkText href={helpLink} onPress={() => log(events.help)} style={styles.help}>
        {texts.helpCenter}
      </LinkText>
      {error ? (
        <ErrorText role="alert" style={styles.error}>
          {error}
        </ErrorText>
      ) : null}
    </View>
  );
};

/** Confirms that an e-mail was sent, with help in case it doesn't arrive. */
export const VerifyEmailDialog = (props: Props) => {
  const { isVisible, texts, events, closeModal, onResend, isResendLocked } = props;
  const resend = () => {
    log(events.resend);
    return onResend();
  };
  return (
    <FullpageDialog
      isVisible={isVisible}
      label={texts.title}
      onClose={closeModal}
      withoutPaddingTop
      withCustomHeader={<HeaderWithImage source={picture} height={180} onLeftBtnPress={closeModal} />}
      content={<Content {...props} />}
      pageFooter={<Button text={CTA.resendEmail} disabled={isResendLocked} onPress={resend} />}
    />
  );
};
