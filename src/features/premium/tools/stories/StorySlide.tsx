import type { ReactNode } from 'react';
import { Image, ScrollView, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { blueTheme, constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { STORY_HEADER_HEIGHT } from '@/ui/carousel/CarouselStory';
import { css } from '@/ui/css';
import { BottomBar } from '@/ui/page/BottomBar';
import { PictureSpace } from '@/ui/page/PictureSpace';
import { createStyles, ThemeProvider } from '@/ui/theme';

type Props = {
  children: ReactNode;
  /** Stands on the footer, in the space that the text leaves. */
  picture?: ImageSourcePropType;
  /** Without one, the band at the bottom is left to the story's dots. */
  footer?: ReactNode;
  /** The darker of the two gradients. */
  isDeep?: boolean;
};

const PICTURE_RATIO = 360 / 280;

const useStyles = createStyles((theme) => ({
  slide: {
    flex: 1,
    width: '100%',
    paddingTop: STORY_HEADER_HEIGHT + 8,
    backgroundColor: theme.gradientDarkBlue01,
    backgroundImage: `linear-gradient(${theme.gradientDarkBlue01}, ${theme.primaryDark} 78%, ${theme.gradientDarkBlue03} 90%)`,
  },
  deep: { backgroundImage: `linear-gradient(${theme.gradientDarkBlue01}, ${theme.gradientDarkBlue02})` },
  scroll: { flex: 1, outlineOffset: -3 },
  // A scroll area would otherwise take the sideways swipes that turn the page.
  swipeable: isWeb ? css({ touchAction: 'pan-y' }) : {},
  content: { flexGrow: 1 },
  textBlock: { gap: 20, paddingVertical: 16, paddingHorizontal: constants.safeArea },
  ground: {
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.darkBlue,
  },
  footer: { minHeight: 40 },
}));

/** A dark page of a story. Its text scrolls where the window is too low for it. */
export const StorySlide = ({ children, picture, footer, isDeep }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.slide, isDeep && styles.deep]}>
      <ThemeProvider theme={blueTheme}>
        <ScrollView tabIndex={0} style={[styles.scroll, styles.swipeable]} contentContainerStyle={styles.content}>
          <View style={styles.textBlock}>{children}</View>
          {picture ? (
            <PictureSpace>
              {(space) => {
                const height = Math.min(space.height, space.width / PICTURE_RATIO);
                return <Image source={picture} alt="" style={{ height, width: height * PICTURE_RATIO }} />;
              }}
            </PictureSpace>
          ) : null}
        </ScrollView>
        <BottomBar style={styles.ground}>
          <View style={styles.footer}>{footer}</View>
        </BottomBar>
      </ThemeProvider>
    </View>
  );
};
