import { Image, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import guarantor from '@/assets/pictures/welcome/gFirst.png';
import fifth from '@/assets/pictures/welcome/lc-fifth.png';
import first from '@/assets/pictures/welcome/lc-first.png';
import fourth from '@/assets/pictures/welcome/lc-fourth.png';
import second from '@/assets/pictures/welcome/lc-second.png';
import third from '@/assets/pictures/welcome/lc-third.png';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { MAX_FONT_SCALE, P } from '@/ui/Text';
import { Carousel } from '@/ui/carousel/Carousel';
import { createStyles } from '@/ui/theme';
import { PictureSpace } from '@/ui/page/PictureSpace';

const pictures = { first, second, third, fourth, fifth, gFirst: guarantor };

type SlideEntry = { key: keyof typeof pictures; title: string; subTitle: string };

/** The window's size class, which limits the text. */
const windowClass = ({ width, height }: { width: number; height: number }) => {
  if (height < 620) return 'low';
  if (width <= 540) return 'mobile';
  return height >= 950 ? 'big' : 'medium';
};

const useStyles = createStyles((theme) => ({
  slider: { flex: 1, backgroundColor: theme.primaryDark },
  slide: { flex: 1, width: '100%', overflow: 'hidden' },
  texts: { paddingHorizontal: constants.safeArea, paddingTop: constants.statusbarHeight + 40, zIndex: 1 },
  mobile: { paddingBottom: 24 },
  medium: { paddingBottom: 20 },
  big: { paddingBottom: '20%' },
  low: { paddingTop: constants.statusbarHeight + 24, paddingBottom: 8 },
  subTitle: { color: theme.white, fontSize: 22, lineHeight: 25, marginBottom: 6 },
  title: { color: theme.white, fontSize: 34, lineHeight: 38 },
  bigSubTitle: { fontSize: 32, lineHeight: 36 },
  bigTitle: { fontSize: 54, lineHeight: 60 },
  lowSubTitle: { fontSize: 18, lineHeight: 22 },
  lowTitle: { fontSize: 28, lineHeight: 32 },
  sceneGround: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: theme.primaryHeader },
  // The pictures' ground colour continues behind the dots.
  ground: { height: 40, backgroundColor: theme.primaryHeader },
}));

/** Shares of a scene's width: its picture's size, the subject's height, and the ground's at the picture's ends. */
const SCENE = { width: 586 / 390, height: 360 / 390, subject: 328 / 390, ground: 48 / 390 };

const Scene = ({ source }: { source: ImageSourcePropType }) => {
  const styles = useStyles();
  return (
    <PictureSpace>
      {(space) => {
        const width = Math.min(space.width, space.height / SCENE.subject);
        return (
          <>
            <View style={[styles.sceneGround, { height: width * SCENE.ground }]} />
            <Image alt="" source={source} style={{ width: width * SCENE.width, height: width * SCENE.height }} />
          </>
        );
      }}
    </PictureSpace>
  );
};

const IntroSlide = ({ slide }: { slide: SlideEntry }) => {
  const styles = useStyles();
  const size = windowClass(useWindowDimensions());
  return (
    <View style={styles.slide}>
      <View style={[styles.texts, styles[size]]}>
        <P
          maxFontSizeMultiplier={MAX_FONT_SCALE.display}
          style={[styles.subTitle, size === 'big' && styles.bigSubTitle, size === 'low' && styles.lowSubTitle]}
        >
          {slide.subTitle}
        </P>
        <Heading
          level={1}
          bold
          maxFontSizeMultiplier={MAX_FONT_SCALE.display}
          style={[styles.title, size === 'big' && styles.bigTitle, size === 'low' && styles.lowTitle]}
        >
          {slide.title}
        </Heading>
      </View>
      <Scene source={pictures[slide.key]} />
      <View style={styles.ground} />
    </View>
  );
};

/** The auto-advancing welcome carousel. */
export const StartPageSlider = ({ slidesData }: { slidesData: readonly SlideEntry[] }) => (
  <View style={useStyles().slider}>
    <Carousel
      dotsType="light"
      firebaseEvent="introWalkthroughTap"
      slides={slidesData.map((slide) => ({ node: <IntroSlide slide={slide} /> }))}
    />
  </View>
);
