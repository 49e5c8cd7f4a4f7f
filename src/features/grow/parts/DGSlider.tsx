/*
 * Shows a titled strip of tiles that scrolls sideways, and opens a tile's link in the page that
 * suits its type. The content comes from the store, and without its show flag the section is
 * absent. The scroll position lives in refs shared by onScroll and scrollBy, so scrolling causes
 * no render.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { updateSliderBlogLink } from '@/state/dovrelGrow';
import { DG_SLIDER_PAGE_TYPE } from '@/state/shared/grow/constants';
import { Heading } from '@/ui/Heading';
import { Caption, P, Subtitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { BannerImage } from '@/ui/offers/BannerImage';
import { createStyles } from '@/ui/theme';
import { openArticle } from '@/ui/web/openArticle';
import { tab as texts } from '../tabTexts';

/**
 * Distance of one arrow press in layout units. It is less than a tile's width of 260, so a press
 * never skips a tile.
 */
const ARROW_STEP = 100;

/**
 * The strip's negative margin and the tiles' padding cancel out. With a safe area of 16, the strip
 * starts 16 further left and its first tile 16 further in, so the tile lines up with the heading
 * while others scroll to the screen's edge. Change both together.
 */
const useStyles = createStyles((theme) => ({
  section: { gap: 8, paddingVertical: 8 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1, color: theme.black },
  strip: { marginHorizontal: -constants.safeArea },
  tiles: { gap: 16, paddingHorizontal: constants.safeArea, paddingVertical: 4 },
  tile: { width: 260, gap: 4 },
  picture: { overflow: 'hidden', marginBottom: 4, borderRadius: 8, backgroundColor: theme.primaryVeryLight },
  link: { color: theme.primaryText, textDecorationLine: 'underline' },
}));

const Tile = ({ title, image, link, type }: { title: string; image: string; link: string; type: string }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const open = () => {
    // The link goes into the store before openArticle is dispatched, so it is already there when
    // the page opens. A type other than SLIDER_WEB leads to the video page.
    dispatch(updateSliderBlogLink(link));
    dispatch(
      openArticle(link, type === DG_SLIDER_PAGE_TYPE.SLIDER_WEB ? '/dovrel-grow/webview' : '/dovrel-grow/video'),
    );
  };
  return (
    <Touchable role="link" label={`${title}. ${texts.readMore}`} onPress={open} style={styles.tile}>
      <View style={styles.picture}>
        <BannerImage uri={image ?? ''} height={115} />
      </View>
      <P small bold black>
        {title}
      </P>
      <Caption style={styles.link}>{texts.readMore}</Caption>
    </Touchable>
  );
};

/** Articles and videos from remote config. Browsers get arrows, since a mouse can't swipe. */
export const DGSlider = () => {
  const styles = useStyles();
  const blog = useAppSelector((state) => state.dovrelGrow.firebaseBlogData);
  const strip = useRef<ScrollViewInstance>(null);
  // The target of the latest arrow press. Presses add up here even while an animation is still
  // running: three quick ones to the right from the start ask for 300.
  const offset = useRef(0);
  const isAtEnd = useRef(false);
  // Must stay below the hooks, since React needs the same hooks to run whether or not the section
  // is shown.
  if (!blog?.show) return null;

  // Keeps isAtEnd current for scrollBy. With content 1000 wide and a view of 400, an offset of
  // 599.5 gives 1000 <= 1000.5, which counts as the end.
  const onScroll: ScrollViewProps['onScroll'] = ({
    nativeEvent: { contentSize, layoutMeasurement, contentOffset },
  }) => {
    // Zoomed browsers stop a fraction short of the end.
    isAtEnd.current = contentSize.width <= layoutMeasurement.width + contentOffset.x + 1;
  };
  const scrollBy = (step: number) => {
    // Stops the target from growing past the content; otherwise as many presses to the left would
    // be needed before the strip moved again. Steps to the left aren't held back here but stop at
    // 0 below.
    if (step > 0 && isAtEnd.current) return;
    offset.current = Math.max(offset.current + step, 0);
    strip.current?.scrollTo({ x: offset.current, animated: true });
  };
  const arrow = { ph: 10, pv: 10, size: 24 };

  // Tiles are keyed by position, so two entries with the same title or link don't clash. A missing
  // blogList leaves the heading above an empty strip.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Heading level={2} as={Subtitle} bold style={styles.title}>
          {blog.title}
        </Heading>
        {isWeb && (
          <>
            <TouchableIcon
              {...arrow}
              icon="keyboard_arrow_left"
              label={texts.previous}
              onPress={() => scrollBy(-ARROW_STEP)}
            />
            <TouchableIcon
              {...arrow}
              icon="keyboard_arrow_right"
              label={texts.next}
              onPress={() => scrollBy(ARROW_STEP)}
            />
          </>
        )}
      </View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
      >
        {blog.blogList?.map((entry, index) => (
          <Tile key={`scroll-id-${index}`} {...entry} />
        ))}
      </ScrollView>
    </View>
  );
};
