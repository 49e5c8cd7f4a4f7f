import { Image, View } from 'react-native';
import picture from '@/assets/pictures/budget/open-banking.png';
import { LEARN_MORE_RA_LINK } from '@/core/links';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { LightButton } from '@/ui/Button';
import { EncryptionNote } from '@/ui/EncryptionNote';
import { Heading } from '@/ui/Heading';
import { LinkText, P } from '@/ui/Text';
import { DialogHeader } from '@/ui/headers/DialogHeader';
import { Page } from '@/ui/page/Page';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles, useTheme } from '@/ui/theme';
import { introTexts } from '../texts';

const useStyles = createStyles((theme) => ({
  text: { gap: 12, paddingVertical: 20, alignItems: 'flex-start' },
  title: { color: theme.primaryText },
  picture: { width: '100%', height: '100%', maxHeight: 280 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: -constants.safeArea,
    paddingHorizontal: constants.safeArea,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.cream,
  },
  note: { flex: 1 },
  buttons: { paddingTop: 10 },
}));

export const ConnectBank = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const leave = () => dispatch(backTo(GROW_TAB));
  return (
    <>
      <DialogHeader title={introTexts.connectTitle} options={{ onClose: true }} onClose={leave} />
      <Page scrollable whiteBackground>
        <View style={styles.text}>
          <Heading level={2} bold style={styles.title}>
            {introTexts.connectTitle}
          </Heading>
          <P>{introTexts.connectText}</P>
          <LinkText href={LEARN_MORE_RA_LINK}>{CTA.learnMore}</LinkText>
        </View>
        <PictureSpace>
          {() => <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}
        </PictureSpace>
        <View style={styles.strip}>
          <EncryptionNote iconColor={theme.primary} style={styles.note} />
        </View>
        <View style={styles.buttons}>
          <OpenBankingConnector
            type="primary"
            text={introTexts.connectButton}
            testID="verify-income-add-bank-account"
            successUrl={GROW_TAB}
          />
          <LightButton text={CTA.notNow} onPress={leave} />
        </View>
      </Page>
    </>
  );
};
