import { Image, StyleSheet } from 'react-native';
import logo from '@/assets/pictures/plaid/powered-by-plaid.png';
import { goBack } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { StepFormButton } from '@/ui/Button';
import { StepPage } from '@/ui/page/StepPage';
import { HelpAccordion } from '../parts/HelpAccordion';
import { openBankingHelp as texts } from '../texts';

const styles = StyleSheet.create({ logo: { width: 130, height: 20, marginVertical: 24 } });

export default function OpenBankingHelp() {
  const dispatch = useAppDispatch();
  useOnMount(() => void Analytics.logEvent('helpTapped', { previousPathname: '/help/open-banking' }));
  const close = () => dispatch(goBack());
  return (
    <StepPage
      whiteBackground
      header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: close }}
      pageContent={{ title: texts.title, text: texts.subTitle }}
      pageFooter={<StepFormButton text={CTA.close} onPress={close} />}
    >
      <Image source={logo} accessibilityLabel="Powered by Plaid" style={styles.logo} />
      {texts.accordions.map((entry, index, { length }) => (
        <HelpAccordion key={entry.title} {...entry} withBorderBottom={index === length - 1} />
      ))}
    </StepPage>
  );
}
