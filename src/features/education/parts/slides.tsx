/*
 * Supplies the swiped form of a walkthrough and the layout of its explanatory slides.
 * `WalkthroughSlides` logs the showing, hands the slides to `EducationPage` and opens the section
 * when the button is pressed. `DetailSlide` is one such slide, with its text first and a picture
 * in the space that is left.
 */
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { P } from '@/ui/Text';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { SecondSlideWrapper } from '@/ui/carousel/slideBoxes';
import { SlideTitle } from '@/ui/carousel/slideTexts';
import { Page } from '@/ui/page/Page';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';
import { useFirstTimeRenderDetector } from './useFirstTimeRenderDetector';

/**
 * The picture may shrink below its basis of 180 when space is short, and the automatic margins
 * centre it vertically when there is some to spare.
 */
const useStyles = createStyles(() => ({
  detail: { gap: 12 },
  spot: { width: 220, flexBasis: 180, flexShrink: 1, marginVertical: 'auto' },
}));

type WalkthroughProps = {
  onMountEventName: string;
  /**
   * Passed through untouched to `EducationPage`; the event for the showing itself is logged here
   * by the hook.
   */
  onCloseFirebaseEvent?: string;
  /** The button of a first showing, and where it leads. */
  begin: { text: string; path: string; state?: object };
  /**
   * Complete elements in swipe order; each is wrapped as `{ node }` for the carousel.
   */
  slides: ReactNode[];
};

/** A walkthrough that the renter swipes through. */
export const WalkthroughSlides = ({ onMountEventName, onCloseFirebaseEvent, begin, slides }: WalkthroughProps) => {
  const dispatch = useAppDispatch();
  // Fixed at the first render, so the carousel does not change its form when the location changes
  // on leaving.
  const isFirstShowing = useFirstTimeRenderDetector({ onMountEventName });
  return (
    <EducationPage
      slides={slides.map((node) => ({ node }))}
      isFirstShowing={isFirstShowing}
      btnText={begin.text}
      btnTestID="begin"
      onPress={() => dispatch(push(begin.path, begin.state))}
      onCloseFirebaseEvent={onCloseFirebaseEvent}
    />
  );
};

type DetailProps = { title: string; description: string; picture: ImageSourcePropType; children: ReactNode };

/** An explanation, with a small picture below it if there is room. */
export const DetailSlide = ({ title, description, picture, children }: DetailProps) => {
  // The picture is given as a function, which leaves it to `PictureSpace` whether to render it.
  const styles = useStyles();
  return (
    <Page scrollable whiteBackground>
      <SecondSlideWrapper style={styles.detail}>
        <SlideTitle fs={30}>{title}</SlideTitle>
        <P small>{description}</P>
        {children}
      </SecondSlideWrapper>
      <PictureSpace>{() => <Image alt="" source={picture} resizeMode="contain" style={styles.spot} />}</PictureSpace>
    </Page>
  );
};
