import { Image, View } from 'react-native';
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { LinkText, P, PrimaryText } from '@/ui/Text';
import { List } from '@/ui/lists/List';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { beginWizard } from '../actions';
import { TrackerFrame } from '../parts/TrackerFrame';
import { education as texts, pageTitle } from '../texts';

const useStyles = createStyles((theme) => ({
  agency: {
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.cream,
  },
  logo: { width: 160, height: 23 },
  block: { gap: 12, paddingVertical: 24 },
}));

export default function RentTrackingEducation() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The wizard's warning about a credit check in review reads them.
  const page = useLoad(requestGetPassportStatuses);
  return (
    <TrackerFrame page={page} onClose={() => dispatch(backTo(GROW_TAB))}>
      <ProgressBar progress={5} label={pageTitle} />
      <View style={styles.agency}>
        <Image source={experian} accessible aria-label="Experian" style={styles.logo} />
      </View>
      <Page scrollable whiteBackground>
        <View style={styles.block}>
          <Heading level={1} bold>
            {texts.title}
          </Heading>
          <P>{texts.text}</P>
          <LinkText href="/help" testID="rent-tracking-info">
            {texts.learnMore}
          </LinkText>
        </View>
        <Divider />
        <View style={styles.block}>
          <Heading level={2} as={PrimaryText} dark>
            {texts.needsTitle}
          </Heading>
          <List items={texts.needs} small={false} mt={0} />
        </View>
        <Divider />
        <View style={styles.block}>
          <P>{texts.time}</P>
        </View>
      </Page>
      <PageFooter>
        <Button text={CTA.begin} testID="rent-tracking-begin" onPress={() => dispatch(beginWizard())} />
      </PageFooter>
    </TrackerFrame>
  );
}
