import { use, useState } from 'react';
import type { ReactNode } from 'react';
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native';
import { constants } from '@/core/theme';
import { WindowInset } from '@/ui/page/bottomInset';
import { createStyles } from '@/ui/theme';
import { Carousel } from './Carousel';
import type { Slide } from './Carousel';
import { StoryHeader } from './StoryHeader';
import { StoryProgressBarView } from './StoryProgressBarView';
import { useStoryHold } from './useStoryHold';

type StorySlide = Slide & {
  /** A light page gets a dark header. */
  isLight?: boolean;
};

type Props = {
  /** The header covers the top `STORY_HEADER_HEIGHT` points of each. */
  slides: readonly StorySlide[];
  /** The number of bars; one per slide by default. */
  noOfIndex?: number;
  headingText?: string;
  /** Called by the close button, and when the last page's time is up. */
  onClosePress: () => unknown;
  hasDots?: boolean;
  /** For tall pages: the story has a minimum height and scrolls. Otherwise it fills the screen. */
  isScrollable?: boolean;
};

export const STORY_HEADER_HEIGHT = constants.statusbarHeight + 62;

const TALL_PAGE_HEIGHT = 821;

const useStyles = createStyles((theme) => ({
  story: { flex: 1, width: '100%', backgroundColor: theme.cream },
  pages: { flex: 1 },
}));

const Scrolling = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  const screen = useWindowDimensions().height + (Platform.OS === 'android' ? 62 : 0);
  const height = Math.max(TALL_PAGE_HEIGHT, screen > constants.maxScreenHeight ? 1058 : screen);
  return (
    <ScrollView style={styles.story} contentContainerStyle={{ flexGrow: 1, minHeight: height }}>
      {children}
    </ScrollView>
  );
};

/** A full-screen story: each page shows for seven seconds, longer while it is held, and the last one closes it. */
export const CarouselStory = (props: Props) => {
  const { slides, noOfIndex, headingText, onClosePress, hasDots, isScrollable } = props;
  const styles = useStyles();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const [isClosed, setClosed] = useState(false);
  const inset = use(WindowInset);
  const { isHeld, pageProps, headerProps } = useStoryHold();
  const barCount = Math.max(noOfIndex ?? slides.length, 1);
  const pages = slides.slice(0, barCount);
  const count = Math.max(pages.length, 1);
  const isLight = pages[selectedIndex]?.isLight;

  const turnTo = (index: number) => setSelectedIndex(Math.min(Math.max(index, 0), count - 1));
  const close = () => {
    // The caller may take a while to navigate away: the running bar must not close the story again.
    setClosed(true);
    return onClosePress();
  };

  const story = (
    <View style={styles.story}>
      <View {...pageProps} testID="story-pages" style={styles.pages}>
        <Carousel
          slides={pages}
          autoplay={false}
          loop={false}
          isIndexEnabled
          selectedIndex={selectedIndex}
          onPageChanged={turnTo}
          dotsType="primary"
          dotsBottomPosition={inset + 10}
          dotsBottomOpacity={hasDots ? 1 : 0}
        />
      </View>
      <StoryHeader
        headingText={headingText}
        isLight={isLight}
        onClosePress={close}
        index={selectedIndex}
        count={count}
        onTurn={turnTo}
        headerProps={headerProps}
      >
        {Array.from({ length: barCount }, (_, viewIndex) => (
          <StoryProgressBarView
            key={viewIndex}
            viewIndex={viewIndex}
            selectedIndex={selectedIndex}
            isAnimationActive={!isHeld && !isClosed}
            onSlideComplete={(index) => (index >= count - 1 ? void close() : turnTo(index + 1))}
            isLight={isLight}
          />
        ))}
      </StoryHeader>
    </View>
  );
  return isScrollable ? <Scrolling>{story}</Scrolling> : story;
};
