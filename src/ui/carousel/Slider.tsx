import { View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { HeaderContent, RightLink } from '@/ui/headers/HeaderUtils';
import { createStyles } from '@/ui/theme';
import { Carousel } from './Carousel';
import type { CarouselProps } from './Carousel';

type Passed =
  | 'slides'
  | 'autoplay'
  | 'loop'
  | 'selectedIndex'
  | 'isIndexEnabled'
  | 'dotsBottomOpacity'
  | 'onPageChanged';

export type SliderProps = Pick<CarouselProps, Passed> & {
  /** Overlays a close button on the slides. */
  showHeader?: boolean;
  /** Puts the dots in a strip below the slides. */
  pagination?: boolean;
  /** Defaults to opening the Leasecard. */
  onClosePress?: () => unknown;
  /** Logged when the close link is pressed. */
  onCloseFirebaseEvent?: string;
};

const useStyles = createStyles((theme) => ({
  slider: { flex: 1, width: '100%' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: constants.statusbarHeight },
  // Keeps the close button legible over scrolling content.
  disc: {
    position: 'absolute',
    right: 10,
    top: 10,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: theme.white08,
  },
  strip: { height: 40, borderTopWidth: 1, borderTopColor: theme.divider, backgroundColor: theme.white },
}));

/** A carousel of education slides with a close button. */
export const Slider = (props: SliderProps) => {
  const {
    autoplay = false,
    showHeader = true,
    pagination = true,
    onClosePress,
    onCloseFirebaseEvent,
    ...slides
  } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = () => {
    if (onCloseFirebaseEvent) void Analytics.logEvent(onCloseFirebaseEvent);
    return onClosePress ? onClosePress() : dispatch(backTo(LEASECARD_TAB));
  };
  return (
    <View style={styles.slider}>
      <Carousel
        {...slides}
        autoplay={autoplay}
        dotsType="primary"
        dotsBottomPosition={10}
        foot={pagination && <View style={styles.strip} />}
      />
      {showHeader && (
        <View style={styles.header} pointerEvents="box-none">
          <HeaderContent>
            <View style={styles.disc} />
            <RightLink iconName="bigclose" testID="header-close-button" onPress={close} />
          </HeaderContent>
        </View>
      )}
    </View>
  );
};
