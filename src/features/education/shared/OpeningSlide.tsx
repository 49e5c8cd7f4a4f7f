import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DimensionValue, ImageSourcePropType } from 'react-native';
import { Background, TextContent } from '@/ui/carousel/slideBoxes';
import { PreTitle, SlideDescription, SlideTitle } from '@/ui/carousel/slideTexts';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';

/** In a lower box, "cover" would crop the scene's heads and feet; in a higher one, the sides of its subject. */
const sceneBounds = (width: number) => ({ minHeight: (width * 390) / 625, maxHeight: width * 1.1 });

const useStyles = createStyles((theme) => ({
  opening: { flexGrow: 1, justifyContent: 'space-between', backgroundColor: theme.blueLight },
}));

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
