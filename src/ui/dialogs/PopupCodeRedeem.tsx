import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { DOVREL_RENT_CONTACT_US } from '@/core/links';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LinkText, P, TextDivider } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { createStyles } from '@/ui/theme';
import { CentredCard } from './CentredCard';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';

const useStyles = createStyles(() => ({
  card: { borderRadius: 15 },
  panel: { alignItems: 'center', padding: 20, gap: 12 },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  picture: { width: 105, height: 100, marginTop: 12 },
  title: { fontSize: 24, lineHeight: 28 },
  text: { fontSize: 14, lineHeight: 20 },
  buttons: { width: '100%' },
}));

type Props = Pick<DialogProps, 'isVisible' | 'isQueued'> & {
  imageThumb: ImageSourcePropType;
  title: string;
  subTitle: string;
  /** Appended to the text as a link to support. */
  helpText?: string;
  /** Handles the close button, and Escape in the browser. */
  goBackButton: () => void;
  buttons: readonly ButtonProps[];
};

/** Shows the result of redeeming an offer code. The backdrop doesn't dismiss it. */
export const PopupCodeRedeem = (props: Props) => {
  const { isVisible, isQueued, imageThumb, title, subTitle, helpText, goBackButton, buttons } = props;
  const styles = useStyles();
  return (
    <Dialog
      isVisible={isVisible}
      isQueued={isQueued}
      label={title}
      withCustomContainer
      onRequestClose={isWeb ? goBackButton : undefined}
    >
      <CentredCard
        header={<CloseIcon testID="dialog-x-btn" onPress={goBackButton} style={styles.close} />}
        style={styles.card}
      >
        <View style={styles.panel}>
          <Image alt="" source={imageThumb} style={styles.picture} />
          <Heading level={2} bold align="center" style={styles.title}>
            {title}
          </Heading>
          <P align="center" style={styles.text}>
            {subTitle}
            {helpText ? (
              <LinkText small href={DOVREL_RENT_CONTACT_US}>
                {helpText}
              </LinkText>
            ) : null}
          </P>
          <View style={styles.buttons}>
            <TextDivider mt={4} mb={4} />
            {buttons.map((button) => (
              <Button key={button.text} fontSize={16} {...button} />
            ))}
          </View>
        </View>
      </CentredCard>
    </Dialog>
  );
};
