import { Image, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType, ImageStyle } from 'react-native';
import guarantor from '@/assets/pictures/welcome/gFirst.png';
import fifth from '@/assets/pictures/welcome/lc-fifth.png';
import first from '@/assets/pictures/welcome/lc-first.png';
import fourth from '@/assets/pictures/welcome/lc-fourth.png';
import second from '@/assets/pictures/welcome/lc-second.png';
import third from '@/assets/pictures/welcome/lc-third.png';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Carousel } from '@/ui/carousel/Carousel';
import { createStyles } from '@/ui/theme';

type Look = { source: ImageSourcePropType; beyond?: ImageStyle; beyondInMedium?: ImageStyle };

/** Two pictures are wider than a slide, and overflow on their empty side. */
const looks = {
  first: { source: first, beyond: { right: '-35%' } },
  second: { source: second, beyond: { left: '-67%' }, beyondInMedium: { left: '-47%' } },
  third: { source: third },
  fourth: { source: fourth },
  fifth: { source: fifth },
  gFirst: { source: guarantor },
} satisfies Record<string, Look>;

export type SlideEntry = { key: keyof typeof looks; title: string; subTitle: string };

/** The window's size class, which limits the text. */
export const windowClass = ({ width, height }: { width: number; height: number }) => {
  if (width <= 540) return 'mobile';
  if (height > 950) return 'big';
  return height > 500 && height < 950 ? 'medium' : 'other';
};

const useStyles = createStyles((theme) => ({
  slider: { flex: 1, backgroundColor: theme.primaryDark },
  slide: { flex: 1, width: '100%', overflow: 'hidden' },
  texts: { paddingHorizontal: constants.safeArea, paddingTop: constants.statusbarHeight + 40, zIndex: 1 },
  mobile: { paddingBottom: 60 },
  medium: { paddingBottom: 20 },
  big: { paddingBottom: '20%' },
  other: { paddingBottom: 40 },
  subTitle: { color: theme.white, fontSize: 22, lineHeight: 25, marginBottom: 6 },
  title: { color: theme.white, fontSize: 34, lineHeight: 38 },
  bigSubTitle: { fontSize: 32, lineHeight: 36 },
  bigTitle: { fontSize: 54, lineHeight: 60 },
  place: { flex: 1 },
  // The pictures' ground colour continues behind the dots.
  ground: { height: 40, backgroundColor: theme.primaryHeader },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: 'auto', height: 'auto' },
}));

const IntroSlide = ({ slide }: { slide: SlideEntry }) => {
  const styles = useStyles();
  const size = windowClass(useWindowDimensions());
  const hasLargeType = size === 'big' || size === 'other';
  const { source, beyond, beyondInMedium }: Look = looks[slide.key];
  return (
    <View style={styles.slide}>
      <View style={[styles.texts, styles[size]]}>
        <P style={[styles.subTitle, hasLargeType && styles.bigSubTitle]}>{slide.subTitle}</P>
        <Heading level={1} bold style={[styles.title, hasLargeType && styles.bigTitle]}>
          {slide.title}
        </Heading>
      </View>
      <View style={styles.place}>
        <Image
          alt=""
          source={source}
          resizeMode="cover"
          style={[styles.picture, size === 'medium' ? beyondInMedium : beyond]}
        />
      </View>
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
