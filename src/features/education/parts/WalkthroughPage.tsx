/*
 * Lays out a walkthrough as one page: a header with a close button, a coloured introduction, the
 * caller's sections and a footer button. The introduction's props are gathered by a rest pattern
 * and passed on whole to `Subheader`. Whether this is a first showing is settled on mount and
 * decides where the close button leads. The footer button leaves through `navigate` with the path
 * from `begin`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { backTo, goBack, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { BicycletteTitle, MAX_FONT_SCALE } from '@/ui/Text';
import { SubheaderBackground } from '@/ui/carousel/slideBoxes';
import { SlideDescription } from '@/ui/carousel/slideTexts';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles, useTheme } from '@/ui/theme';
import { TimeNote } from './content';
import { useFirstTimeRenderDetector } from './useFirstTimeRenderDetector';

type IntroProps = {
  title: string;
  intro: ReactNode;
  /**
   * Without it the whole row is left out, and `logo` with it.
   */
  minutes?: string;
  /** At the right end of the time note's row. */
  logo?: ReactNode;
  picture: ImageSourcePropType;
};

type Props = IntroProps & {
  /**
   * The default event name; a string `logEvent` in the navigation state takes its place.
   */
  onMountEventName: string;
  /** The footer's button, and the path that it opens. */
  begin: Pick<ButtonProps, 'text' | 'testID' | 'height' | 'fontSize'> & { path: string };
  /** How the button leaves: `replace` keeps the walkthrough out of the history. */
  navigate?: typeof push;
  children: ReactNode;
};

/**
 * The header is given the same `blueLight` as `band`, so the two read as one area. Side padding is
 * set on `info` and `sections` because the page's own is switched off, which lets the band and its
 * picture run to the edges.
 */
const useStyles = createStyles((theme) => ({
  screen: { flex: 1 },
  band: { backgroundColor: theme.blueLight },
  info: { gap: 12, paddingHorizontal: constants.safeArea },
  title: { color: theme.black },
  time: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  sections: { paddingHorizontal: constants.safeArea },
}));

const Subheader = ({ title, intro, minutes, logo, picture }: IntroProps) => {
  const styles = useStyles();
  // The font sizes come from the slider's dimensions, so titles and texts here match those on
  // slides. The line height follows the size: a title of 30 gets 36.
  const { setTextFontSize: size } = useEducationSliderDimensions();
  return (
    <View style={styles.band}>
      <View style={styles.info}>
        <Heading
          level={1}
          as={BicycletteTitle}
          maxFontSizeMultiplier={MAX_FONT_SCALE.label}
          style={[styles.title, { fontSize: size.title, lineHeight: size.title * 1.2 }]}
        >
          {title}
        </Heading>
        <SlideDescription fs={size.text}>{intro}</SlideDescription>
        {minutes ? (
          <View style={styles.time}>
            <TimeNote>{minutes}</TimeNote>
            {logo}
          </View>
        ) : null}
      </View>
      <SubheaderBackground noMargin alt="" source={picture} />
    </View>
  );
};

/** A walkthrough on one scrolling page: an introduction with a picture, sections, and the button that begins. */
export const WalkthroughPage = ({ onMountEventName, begin, navigate = push, children, ...intro }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const isFirstShowing = useFirstTimeRenderDetector({ onMountEventName });
  // `path` is taken out so that what remains can be spread onto the button as its props.
  const { path, ...button } = begin;
  // On a first showing the renter is taken to the Leasecard tab, whatever screen came before. On a
  // reread, going back returns them to the section they opened it from.
  const close = () => dispatch(isFirstShowing ? backTo(LEASECARD_TAB) : goBack());
  return (
    <View style={styles.screen}>
      <ModalHeader noBorder color={theme.blueLight} onClosePress={close} />
      <Page scrollable whiteBackground withPH={false}>
        <Subheader {...intro} />
        <View style={styles.sections}>{children}</View>
      </Page>
      <PageFooter>
        <Button {...button} onPress={() => dispatch(navigate(path))} />
      </PageFooter>
    </View>
  );
};
