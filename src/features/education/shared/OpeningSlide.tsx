import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { DimensionValue, ImageSourcePropType } from 'react-native';
import { TextContent } from '@/ui/carousel/slideBoxes';
import { PreTitle, SlideDescription, SlideTitle } from '@/ui/carousel/slideTexts';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { Page } from '@/ui/page/Page';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles } from '@/ui/theme';

/** Width by height. */
const SCENE_RATIO = 625 / 390;

/** A lower space would cut off the scene's heads, a higher one the sides of its subject. */
const sceneBounds = (width: number) => ({ minHeight: (0.8 * width) / SCENE_RATIO, maxHeight: width * 1.1 });

const useStyles = createStyles((theme) => ({
  opening: { flexGrow: 1, justifyContent: 'space-between', backgroundColor: theme.blueLight },
}));

type OpeningProps = {
  preTitle?: string;
  title: string;
  titleSize?: number;
  description: string;
  maxTextWidth?: DimensionValue;
  /** 625 × 390. */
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
        <PictureSpace style={sceneBounds(viewWith)}>
          {(space) => {
            // Stands on the lower edge, so that only sky is cut off.
            const width = Math.max(space.width, space.height * SCENE_RATIO);
            return <Image alt="" source={picture} style={{ width, height: width / SCENE_RATIO }} />;
          }}
        </PictureSpace>
      </View>
    </Page>
  );
};
