/*
 * Shows what the saved deposit could be spent on, as a carousel of a title and a picture per
 * slide. The content is fixed: each entry in slides wraps an Idea element, and the screen hands
 * the array to Carousel without any state of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import boat from '@/assets/pictures/dfi/boat.png';
import car from '@/assets/pictures/dfi/car.png';
import { constants } from '@/core/theme';
import { Carousel } from '@/ui/carousel/Carousel';
import { Heading } from '@/ui/Heading';
import { Page } from '@/ui/page/Page';
import { Subtitle } from '@/ui/Text';
import { InfoHeader } from '../parts/layout';
import { spendIdeaSlider as texts } from '../quoteTexts';

/**
 * The picture may shrink below its height of 300, so on a short screen it gives way before the
 * title does.
 */
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 32,
    width: '100%',
    maxWidth: 475,
    paddingHorizontal: constants.safeArea,
    paddingTop: 24,
    paddingBottom: 64,
  },
  picture: { flexShrink: 1, width: '100%', maxWidth: 320, height: 300 },
});

/**
 * The empty alt marks the picture as decoration, because the title already says what it shows.
 */
const Idea = ({ title, picture }: { title: string; picture: typeof boat }) => (
  <View style={styles.slide}>
    <Heading level={1} as={Subtitle} bold align="center">
      {title}
    </Heading>
    <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * Built once when the module loads, so Carousel gets the same array on every render. A new idea
 * needs just another entry here.
 */
const slides = [
  { node: <Idea title={texts.holiday} picture={boat} /> },
  { node: <Idea title={texts.car} picture={car} /> },
];

export default function SpendIdeaSlider() {
  return (
    <>
      <InfoHeader title={texts.title} />
      <Page whiteBackground withPH={false}>
        <Carousel slides={slides} dotsType="primary" />
      </Page>
    </>
  );
}
