/*
 * Presents four slides in a looping carousel, each made by one shared component from a text entry
 * and a picture. Opening the page records in the store that it was shown, so neither way out has
 * to: the main button leads to the plan list and the close button to home. Both replace the page,
 * so Back does not lead to it again.
 */
import { Image, ScrollView, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import agencies from '@/assets/pictures/dovrel-grow/agencies.png';
import logo from '@/assets/pictures/dovrel-grow/dovrel-grow.png';
import insights from '@/assets/pictures/dovrel-grow/slide-insights.png';
import points from '@/assets/pictures/dovrel-grow/slide-points.png';
import rent from '@/assets/pictures/dovrel-grow/slide-rent.png';
import score from '@/assets/pictures/dovrel-grow/slide-score.png';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { updateHasShownEduSubscription } from '@/state/dovrelGrow';
import { planListPath } from '@/state/shared/plans/paths';
import { Heading } from '@/ui/Heading';
import { BicycletteBold, P } from '@/ui/Text';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { createStyles } from '@/ui/theme';
import { educationSlider as texts, pageTitles } from '../texts';

/**
 * The content and its space both grow, so on a tall screen the picture area takes the height that
 * the text leaves, while on a short one the slide scrolls. The picture is positioned absolutely,
 * so its own size does not stretch that area.
 */
const useStyles = createStyles((theme) => ({
  slide: { flex: 1, width: '100%', backgroundColor: theme.primaryDark },
  content: { flexGrow: 1, paddingTop: constants.statusbarHeight + 16 },
  textBlock: { gap: 10, paddingHorizontal: constants.safeArea },
  logo: { width: 163, height: 25, marginBottom: 28 },
  title: { color: theme.white, fontSize: 30, lineHeight: 34, textTransform: 'uppercase' },
  green: { color: theme.greenMuted },
  white: { color: theme.white },
  point: { flexDirection: 'row', gap: 10 },
  dot: { width: 8, height: 8, marginTop: 9, borderRadius: 4, backgroundColor: theme.primary },
  pointText: { flex: 1, color: theme.white, lineHeight: 26, textTransform: 'uppercase' },
  agencies: { width: 240, height: 29 },
  space: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginVertical: 12 },
  // Shrinks with the space that the text leaves.
  picture: { position: 'absolute', height: '100%' },
}));

type SlideProps = {
  /**
   * Read by position as before, highlighted and after. The type does not enforce the three parts:
   * a missing one renders nothing, and a fourth would be dropped.
   */
  title: string[];
  subHeading?: string;
  /**
   * Each text also serves as its React key, so no two in one slide may be the same.
   */
  points: string[];
  picture: ImageSourcePropType;
  /**
   * Gives the slide the page's level 1 heading and the row of agency logos; the others get level 2
   * and no logos.
   */
  isFirst?: boolean;
};

const Slide = ({ title: [before, highlighted, after], subHeading, picture, isFirst, ...slide }: SlideProps) => {
  const styles = useStyles();
  const { viewWith } = useEducationSliderDimensions();
  // The picture is as wide as the view and at most two thirds of that high: a width of 390 caps
  // the height at 260.
  return (
    <ScrollView style={styles.slide} contentContainerStyle={styles.content}>
      <View style={styles.textBlock}>
        <Image source={logo} aria-label={pageTitles.brand} style={styles.logo} />
        <Heading level={isFirst ? 1 : 2} as={BicycletteBold} style={styles.title}>
          {before}
          <BicycletteBold style={[styles.title, styles.green]}>{highlighted}</BicycletteBold>
          {after}
        </Heading>
        {subHeading ? <P style={styles.white}>{subHeading}</P> : null}
        <View>
          {slide.points.map((point) => (
            <View key={point} style={styles.point}>
              <View style={styles.dot} />
              <P small style={styles.pointText}>
                {point}
              </P>
            </View>
          ))}
        </View>
        {isFirst && <Image source={agencies} aria-label="Experian, Equifax, TransUnion" style={styles.agencies} />}
      </View>
      <View style={styles.space}>
        <Image
          source={picture}
          alt=""
          resizeMode="contain"
          style={[styles.picture, { width: viewWith, maxHeight: (viewWith * 2) / 3 }]}
        />
      </View>
    </ScrollView>
  );
};

/**
 * The elements are created once, when the module loads, and the hooks inside Slide run when the
 * carousel renders them. The array order is the order of the slides.
 */
const slides = [
  { node: <Slide key="first" {...texts.first} picture={score} isFirst /> },
  { node: <Slide key="second" {...texts.second} picture={rent} /> },
  { node: <Slide key="third" {...texts.third} picture={points} /> },
  { node: <Slide key="forth" {...texts.forth} picture={insights} /> },
];

/** The pitch for renters without a plan. The tab opens it once for each run of the app. */
export default function EducationSlider() {
  const dispatch = useAppDispatch();
  // Recorded on opening rather than on leaving, so the pitch counts as shown however it is left.
  useOnMount(() => void dispatch(updateHasShownEduSubscription(true)));
  return (
    <EducationPage
      isDark
      isFirstShowing
      loop
      slides={slides}
      btnText={CTA.letGoTxt}
      btnTestID="btn-id"
      onPress={() => dispatch(replace(planListPath('HOME', 'NORMAL', 'PREM')))}
      onClosePress={() => dispatch(replace('/home'))}
    />
  );
}
