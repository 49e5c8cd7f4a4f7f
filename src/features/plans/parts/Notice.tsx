import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';

const useStyles = createStyles(() => ({
  block: { alignItems: 'center', gap: 12, marginVertical: 'auto', paddingVertical: 24 },
  picture: { width: 240, height: 170 },
  text: { maxWidth: 400 },
  actions: { alignSelf: 'stretch', alignItems: 'center', marginTop: 12 },
}));

type Props = { picture: ImageSourcePropType; title: string; text: string; level?: 1 | 2; children?: ReactNode };

/** A picture, a title and a sentence in the middle of a page, above any buttons. */
export const Notice = ({ picture, title, text, level = 2, children }: Props) => {
  const styles = useStyles();
  const { isLow } = useWindowFit();
  return (
    <View style={styles.block}>
      {!isLow && <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />}
      <Heading level={level} as={Subtitle} bold align="center">
        {title}
      </Heading>
      <P align="center" style={styles.text}>
        {text}
      </P>
      {children ? <View style={styles.actions}>{children}</View> : null}
    </View>
  );
};
