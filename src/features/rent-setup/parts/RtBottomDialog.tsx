import { Image, View } from 'react-native';
import lockBar from '@/assets/pictures/rent-setup/lock-bar.png';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { createStyles } from '@/ui/theme';
import { upgrade as texts } from '../guidedTexts';

type Props = { isVisible: boolean; onChoose: (isUpgrade: boolean) => void };

const useStyles = createStyles(() => ({
  content: { alignItems: 'center', gap: 12, marginBottom: 20 },
  picture: { width: 200, height: 130 },
}));

/** Offers the free plan an upgrade before the setup is submitted. Only its buttons close it. */
export const RtBottomDialog = ({ isVisible, onChoose }: Props) => {
  const styles = useStyles();
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      label={texts.upgradeToReport}
      buttons={[
        { text: texts.upgradeToReport, fontSize: 16, onPress: () => onChoose(true) },
        { text: texts.reportToExperian, type: 'tertiary', onPress: () => onChoose(false) },
      ]}
    >
      <View style={styles.content}>
        <Image source={lockBar} alt="" style={styles.picture} />
        <Heading level={2} as={Subtitle} align="center">
          {texts.lastChanceToReport}
          <Subtitle bold>{texts.equifaxTransUnion}</Subtitle>
          {texts.asWell}
        </Heading>
        <P align="center">
          {texts.lastChanceToReport}
          <P bold>{texts.boostYourCredit}</P>
          {texts.byReportingTo}
        </P>
      </View>
    </ConfirmationDialog>
  );
};
