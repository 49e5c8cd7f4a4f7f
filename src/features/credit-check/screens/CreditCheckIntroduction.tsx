import { StyleSheet, View } from 'react-native';
import picture from '@/assets/pictures/credit_check/introduction.png';
import { backTo, push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { StepFormButton } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { List } from '@/ui/lists/List';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { ExperianLogo } from '../parts/PageContainer';
import { PagePicture } from '../parts/PagePicture';
import { introduction as texts } from '../texts';

const styles = StyleSheet.create({
  logo: { alignItems: 'center', paddingVertical: 28 },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: constants.safeArea, paddingBottom: 24 },
});

const options = { onClose: () => backTo('/home') };

export default function CreditCheckIntroduction() {
  const dispatch = useAppDispatch();
  const begin = () => {
    void Analytics.logEvent('psptCreditCheckStart');
    dispatch(push('/account-details'));
  };
  return (
    <>
      <ConnectedDialogHeader title={texts.pageTitle} options={options} withHelpIcon />
      <Page scrollable whiteBackground withPH={false}>
        <ProgressBar progress={5} label={texts.pageTitle} />
        <View style={styles.logo}>
          <ExperianLogo />
        </View>
        <View style={styles.content}>
          <Heading level={2} bold>
            {texts.title}
          </Heading>
          <P>{texts.text}</P>
          <Divider />
          <PrimaryText dark>{texts.subtitle}</PrimaryText>
          <List items={texts.items} mt={0} />
          <PagePicture source={picture} />
        </View>
      </Page>
      <PageFooter>
        <StepFormButton text={CTA.begin} testID="credit-check-begin" onPress={begin} />
      </PageFooter>
    </>
  );
}
