import { useState } from 'react';
import { StatusBar, View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { createStyles } from '@/ui/theme';
import { Dots } from './Carousel';
import { Slider } from './Slider';
import type { SliderProps } from './Slider';
import { ButtonBar } from './slideBoxes';

type Props = SliderProps & {
  /** False when the renter reopens the slides: every exit then goes back. */
  isFirstShowing: boolean;
  btnText: string;
  onPress: () => unknown;
  btnTestID?: string;
  /** Under the main button. */
  secondButton?: { text: string; onPress: () => unknown; testID?: string };
  closeBtnTestId?: string;
  showButtonBar?: boolean;
  /** For dark slides that the renter turns by hand: the button bar is dark too, and holds the dots. */
  isDark?: boolean;
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, width: '100%', backgroundColor: theme.white },
  dark: { backgroundColor: theme.primaryDark, borderTopColor: theme.white015 },
  dots: { marginBottom: 4 },
  buttons: { flex: 1 },
  second: { marginVertical: 0 },
}));

/** A full page of slides with a button under them. */
export const EducationPage = (props: Props) => {
  const { isFirstShowing, btnText, onPress, btnTestID, secondButton, closeBtnTestId, showButtonBar = true } = props;
  const { onClosePress, isDark, ...slider } = props;
  const [index, setIndex] = useState(0);
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const leave = () => dispatch(goBack());
  const ledByDots = isDark && {
    pagination: false,
    dotsBottomOpacity: 0,
    isIndexEnabled: true,
    selectedIndex: index,
    onPageChanged: (shown: number) => {
      setIndex(shown);
      slider.onPageChanged?.(shown);
    },
  };
  return (
    <View style={[styles.page, isDark && styles.dark]}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <Slider {...slider} {...ledByDots} onClosePress={isFirstShowing ? onClosePress : leave} />
      {showButtonBar && (
        <ButtonBar style={isDark && styles.dark}>
          <View style={styles.buttons}>
            {isDark && slider.slides.length > 1 && (
              <Dots count={slider.slides.length} current={index} onPress={setIndex} style={styles.dots} />
            )}
            {isFirstShowing ? (
              <>
                <Button text={btnText} onPress={onPress} testID={btnTestID} />
                {secondButton && <Button {...secondButton} type="tertiary" height="small" style={styles.second} />}
              </>
            ) : (
              <Button text={CTA.close} onPress={leave} testID={closeBtnTestId} />
            )}
          </View>
        </ButtonBar>
      )}
    </View>
  );
};
