import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { DimensionValue, ImageSourcePropType } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { P } from '@/ui/Text';
import { EducationPage } from '@/ui/carousel/EducationPage';
import { Background, SecondSlideWrapper, TextContent } from '@/ui/carousel/slideBoxes';
import { PreTitle, SlideDescription, SlideTitle } from '@/ui/carousel/slideTexts';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { Page } from '@/ui/page/Page';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';
import { useFirstTimeRenderDetector } from './useFirstTimeRenderDetector';

/** In a lower box, "cover" would crop the scene's heads and feet; in a higher one, the sides of its subject. */
const sceneBounds = (width: number) => ({ minHeight: (width * 390) / 625, maxHeight: width * 1.1 });

const useStyles = createStyles((theme) => ({
  opening: { flexGrow: 1, justifyContent: 'space-between', backgroundColor: theme.blueLight },
  detail: { gap: 12 },
  spot: { width: 220, flexBasis: 180, flexShrink: 1, marginVertical: 'auto' },
}));

type WalkthroughProps = {
  onMountEventName: string;
  onCloseFirebaseEvent?: string;
  /** The button of a first showing, and where it leads. */
  begin: { text: string; path: string; state?: object };
  slides: ReactNode[];
};

/** A walkthrough that the renter swipes through. */
export const WalkthroughSlides = ({ onMountEventName, onCloseFirebaseEvent, begin, slides }: WalkthroughProps) => {
  const dispatch = useAppDispatch();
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

type OpeningProps = {
  preTitle?: string;
  title: string;
  titleSize?: number;
  description: string;
  maxTextWidth?: DimensionValue;
  picture: ImageSourcePropType;
  /** Follows the description. */
  children?: ReactNode;
};

/** A large title above a scene. It scrolls only if the window has no room for both. */
export const OpeningSlide = (props: OpeningProps) => {
  const { preTitle, title, titleSize, description, maxTextWidth, picture, children } = props;
  const { setTextFontSize: size, viewWith } = useEducationSliderDimensions();
  return (
    <Page scrollable withPH={false}>
      <View style={useStyles().opening}>
        <TextContent maxWidth={maxTextWidth}>
          {preTitle ? <PreTitle>{preTitle}</PreTitle> : null}
          <SlideTitle fs={titleSize ?? size.title}>{title}</SlideTitle>
          <SlideDescription fs={size.text}>{description}</SlideDescription>
          {children}
        </TextContent>
        <Background alt="" source={picture} style={sceneBounds(viewWith)} />
      </View>
    </Page>
  );
};

type DetailProps = { title: string; description: string; picture: ImageSourcePropType; children: ReactNode };

/** An explanation, with a small picture below it if there is room. */
export const DetailSlide = ({ title, description, picture, children }: DetailProps) => {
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
