/*
 * Confirms that the account is gone, as the last page of the deletion. It loads nothing and reads
 * no user data from the store, so it can render without a session. Its one action leads to
 * `/welcome`, outside the account pages.
 */
import { Image, StatusBar, View } from 'react-native';
import picture from '@/assets/pictures/delete-user/delete-complete.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';

const texts = {
  header: 'Your account has been deleted',
  text: 'Your Dovrel account has now been removed and can no longer be accessed',
  subtitle: 'Thank you for using Dovrel.',
};

/**
 * The dark band starts at the very top of the screen, behind the status bar, whose height is
 * therefore added to the padding: the title stays 40 below it on any device. The light status bar
 * content depends on this dark background.
 */
const useStyles = createStyles((theme) => ({
  band: {
    alignItems: 'center',
    minHeight: 295,
    paddingTop: constants.statusbarHeight + 40,
    backgroundColor: theme.primaryDark,
  },
  title: { maxWidth: 270, color: theme.white, fontSize: 30, lineHeight: 36 },
  picture: { width: '100%', height: 240 },
  body: { gap: 16, paddingVertical: 32, paddingHorizontal: constants.safeArea },
  subtitle: { color: theme.black, fontSize: 18, lineHeight: 24 },
}));

/** Public, since the session has ended by now. */
export default function DeleteComplete() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The footer is a sibling of the scrollable page, not its child, so the close button doesn't
  // scroll away with the text.
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Page scrollable withPH={false}>
        <View style={styles.band}>
          <Heading level={1} bold align="center" style={styles.title}>
            {texts.header}
          </Heading>
          <Image source={picture} alt="" resizeMode="cover" style={styles.picture} />
        </View>
        <View style={styles.body}>
          <P align="center">{texts.text}</P>
          <P bold align="center" style={styles.subtitle}>
            {texts.subtitle}
          </P>
        </View>
      </Page>
      <PageFooter>
        <Button text={CTA.close} onPress={() => dispatch(push('/welcome'))} />
      </PageFooter>
    </>
  );
}
