import type { ReactNode } from 'react';
import { Image, ImageBackground, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { CentredCard } from './CentredCard';
import { Dialog } from './Dialog';

type Props = {
  isVisible: boolean;
  title: string;
  titleFontSize?: number;
  description?: string;
  /** Replaces the description. */
  customDescription?: ReactNode;
  /** Above the title. */
  logo?: ImageSourcePropType;
  logoStyle?: StyleProp<ImageStyle>;
  /** The picture behind the button. */
  source: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: 'contain' | 'cover';
  btnText: string;
  btnFontWeight?: number;
  btnTestID?: string;
  onPress: () => unknown;
  onClose: () => unknown;
  /** Shows the button as busy, and blocks it and the close button. */
  loading?: boolean;
  /** Shows a loader instead of the card. */
  isLoading?: boolean;
};

const useStyles = createStyles((theme) => ({
  card: { maxWidth: 355, backgroundColor: theme.primaryVeryLight },
  close: { alignSelf: 'flex-end', height: 60 },
  closeAboveLogo: { height: 30 },
  logo: { marginLeft: constants.safeArea, marginBottom: 23 },
  texts: { gap: 10, paddingHorizontal: constants.safeArea },
  description: { fontSize: 18, lineHeight: 24 },
  picture: { width: '100%', minHeight: 360, marginTop: 10, justifyContent: 'flex-end' },
  // The button has its own ground here, so the one that the scene keeps free for it is cut off.
  shortPicture: { minHeight: 190, overflow: 'hidden' },
  shortImage: { top: 'auto', bottom: -50, height: 'auto', aspectRatio: 1 },
  ground: { backgroundColor: theme.pictureGround },
  // Without a size, browsers give it the file's own and leave a strip below it.
  image: { width: '100%', height: '100%', borderRadius: 10 },
  button: { paddingHorizontal: constants.safeArea, paddingVertical: 15 },
}));

const Card = (props: Props) => {
  const { title, titleFontSize = 45, description, customDescription, logo, logoStyle, source, imageStyle } = props;
  const { resizeMode = 'cover', btnText, btnFontWeight, btnTestID, onPress, onClose, loading } = props;
  const styles = useStyles();
  const { isLow } = useWindowFit();
  const isShort = useWindowDimensions().height < 660;
  const close = (
    <CloseIcon
      isLoading={loading}
      onPress={onClose}
      style={[styles.close, logo !== undefined && styles.closeAboveLogo]}
    />
  );
  const button = (
    <View style={[styles.button, isShort && !isLow && styles.ground]}>
      <Button text={btnText} fontWeight={btnFontWeight} testID={btnTestID} loading={loading} onPress={onPress} />
    </View>
  );
  return (
    <CentredCard header={close} footer={isShort && button} isLoading={props.isLoading} style={styles.card}>
      {logo ? <Image alt="" source={logo} style={[styles.logo, logoStyle]} /> : null}
      <View style={styles.texts}>
        <Heading level={2} bold style={{ fontSize: titleFontSize, lineHeight: titleFontSize + 2 }}>
          {title}
        </Heading>
        {customDescription ?? <P style={styles.description}>{description}</P>}
      </View>
      {!isLow && (
        <ImageBackground
          source={source}
          resizeMode={resizeMode}
          imageStyle={[styles.image, isShort && styles.shortImage, imageStyle]}
          style={[styles.picture, isShort && styles.shortPicture]}
        >
          {!isShort && button}
        </ImageBackground>
      )}
    </CentredCard>
  );
};

/** A centred card with a picture and one button. Only that button and the close button dismiss it. */
export const CentrallyImageDialog = (props: Props) => (
  <Dialog isVisible={props.isVisible} label={props.title} withCustomContainer>
    <Card {...props} />
  </Dialog>
);
