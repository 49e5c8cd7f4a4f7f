import { Image, View } from 'react-native';
import thumbsDown from '@/assets/pictures/rt-data-capture/thumbs-down.png';
import thumbsUp from '@/assets/pictures/rt-data-capture/thumbs-up.png';
import { openURL } from '@/core/addresses';
import { DOVREL_RENT_CONTACT_US } from '@/core/links';
import { CTA } from '@/core/texts/CTA';
import type { PartnerErrorCode } from '@/state/auth';
import { Button } from '@/ui/Button';
import { LinkText, P, TextDivider, Title } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Dialog } from '@/ui/layers/Dialog';
import { createStyles } from '@/ui/theme';
import { offerCode as texts } from '../texts';

/** What became of an offer code: it is in use already, or the sign-up refused it. */
export type OfferResult = 'active' | Exclude<PartnerErrorCode, 'SIGNUP_PARTNER_200'>;

const incorrect = { title: texts.incorrectCode, text: texts.thisIsntValid };
const wordings: Record<OfferResult, { title: string; text: string }> = {
  active: { title: texts.offerActive, text: texts.youHaveAlready },
  SIGNUP_PARTNER_400: incorrect,
  SIGNUP_PARTNER_403: { title: texts.codeAlreadyredeemed, text: texts.thisUniqueOffer },
  SIGNUP_PARTNER_404: incorrect,
};

const useStyles = createStyles((theme) => ({
  panel: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '95%',
    maxWidth: 400,
    padding: 20,
    gap: 12,
    borderRadius: 15,
    backgroundColor: theme.white,
  },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  picture: { width: 105, height: 100, marginTop: 12 },
  title: { fontSize: 24, lineHeight: 28 },
  text: { fontSize: 14, lineHeight: 20 },
  divider: { width: '100%' },
}));

type Props = { result?: OfferResult; onClose: () => void };

/** Tells what became of a partner's offer code. Without a result it is closed. */
export const SignUpPartnerCodeDialog = ({ result, onClose }: Props) => {
  const styles = useStyles();
  const isActive = result === 'active';
  const { title, text } = wordings[result ?? 'active'];
  return (
    <Dialog isVisible={result !== undefined} label={title} withCustomContainer centerInScreen onRequestClose={onClose}>
      <View style={styles.panel}>
        <TouchableIcon
          label={CTA.close}
          icon="bigclose"
          size={16}
          ph={20}
          pv={20}
          testID="dialog-x-btn"
          onPress={onClose}
          style={styles.close}
        />
        <Image alt="" source={isActive ? thumbsUp : thumbsDown} style={styles.picture} />
        <Title role="heading" bold align="center" style={styles.title}>
          {title}
        </Title>
        <P align="center" style={styles.text}>
          {text}
          {!isActive && (
            <LinkText small onPress={() => openURL(DOVREL_RENT_CONTACT_US)}>
              {texts.helpTeam}
            </LinkText>
          )}
        </P>
        <View style={styles.divider}>
          <TextDivider mt={4} mb={4} />
          <Button
            fontSize={16}
            testID="view-credit-score-btn"
            text={isActive ? texts.goToDovrelGrow : CTA.close}
            onPress={onClose}
          />
        </View>
      </View>
    </Dialog>
  );
};
