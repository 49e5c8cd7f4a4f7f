import { StyleSheet, View } from 'react-native';
import picture from '@/assets/pictures/bank/connect-bank-footer.png';
import { backTo, goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { P, PrimaryText } from '@/ui/Text';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { FootPicture } from '@/ui/page/FootPicture';
import { StepPage } from '@/ui/page/StepPage';
import { connectBankHelp as texts } from '../texts';

const styles = StyleSheet.create({ block: { gap: 10, marginTop: 30 } });

export default function ConnectBankHelp() {
  const dispatch = useAppDispatch();
  return (
    <StepPage
      header={{ withHelp: false, onCloseBtnPress: () => dispatch(goBack()) }}
      pageContent={{ title: texts.title }}
      withPaddingBottom={false}
      preFooter={<PrivateSecure />}
    >
      {texts.textBlocks.map(({ title, text }) => (
        <View key={title} style={styles.block}>
          <Heading level={2} as={PrimaryText} dark>
            {title}
          </Heading>
          {text.map((paragraph) => (
            <P key={paragraph} small>
              {paragraph}
            </P>
          ))}
        </View>
      ))}
      <View style={styles.block}>
        <VerifyCard title={texts.bankCard.title}>
          <OpenBankingConnector testID="add-bank-account" text={texts.bankCard.btnTextAccount} successUrl="/home" />
        </VerifyCard>
        <Button type="tertiary" text={CTA.notNow} onPress={() => dispatch(backTo('/home'))} />
      </View>
      <FootPicture source={picture} height={220} />
    </StepPage>
  );
}
