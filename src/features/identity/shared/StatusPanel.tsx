import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

export type PanelContent = { picture?: ImageSourcePropType; title?: string; message?: string };

export const pendingTexts = { title: 'Your Photo ID is being verified', message: 'This can take up to 4 hours' };
export const errorTexts = {
  title: 'There was a problem verifying your Photo ID',
  message: 'This is usually because of a bad photo. Please try again',
};
export const againTexts = { title: 'Please verify your Photo ID again' };

const useStyles = createStyles((theme) => ({
  panel: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  picture: { width: 160, height: 150 },
  title: { marginTop: 8, color: theme.black },
}));

/** A check's state as a centred picture, with words if the picture isn't enough. */
export const StatusPanel = ({ picture, title, message }: PanelContent) => {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {picture ? <Image source={picture} alt="" style={styles.picture} /> : null}
      {title ? (
        <Heading level={2} as={Subtitle} bold align="center" style={styles.title}>
          {title}
        </Heading>
      ) : null}
      {message ? <P align="center">{message}</P> : null}
    </View>
  );
};
