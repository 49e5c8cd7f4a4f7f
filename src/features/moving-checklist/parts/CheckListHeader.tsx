/*
 * Draws the top of the moving checklist, with the title, the progress, a close button that leads
 * back to the home page and the band for the move date. The parent passes the progress in, and it
 * drives both the written count and the dots. Nothing here changes it.
 */
import { StatusBar, View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { LiveRegion } from '@/ui/LiveRegion';
import { P } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles, useTheme } from '@/ui/theme';
import { texts } from '../texts';
import { MoveDateBand } from './MoveDateBand';

type Progress = { done: number; total: number };

/**
 * `progress` has a minimum height that keeps its place while there is nothing to show, so the band
 * below moves less when the count arrives. `close` is positioned absolutely and takes no room in
 * the layout.
 */
const useStyles = createStyles((theme) => ({
  header: {
    paddingTop: constants.statusbarHeight,
    backgroundColor: theme.gradientDarkBlue02,
    backgroundImage: `linear-gradient(90deg, ${theme.gradientDarkBlue01}, ${theme.gradientDarkBlue02}, ${theme.gradientDarkBlue03})`,
  },
  close: { position: 'absolute', top: constants.statusbarHeight, right: 0 },
  content: { gap: 12, padding: constants.safeArea, paddingTop: 48 },
  white: { color: theme.white },
  progress: { gap: 8, minHeight: 42 },
  dots: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  dot: { width: 11, height: 11, borderRadius: 6, backgroundColor: theme.textColorDark },
  complete: { backgroundColor: theme.periwinkle },
  success: { backgroundColor: theme.success },
}));

/**
 * The step between one dot and the next: the first is given 30 ms and the tenth 300 ms.
 */
const DOT_STAGGER_MS = 30;

/**
 * Hidden from screen readers, as the text beside it gives the same count. With 3 of 5 done, the
 * first three dots get `complete`; at 5 of 5 they all get `success` too, which wins because it
 * comes last in the style array. A total of 0 draws no dots.
 */
const Dots = ({ done, total }: Progress) => {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({ length: total }, (_, index) => (
        <Entrance key={index} after={DOT_STAGGER_MS * (index + 1)}>
          <View style={[styles.dot, index < done && styles.complete, done === total && styles.success]} />
        </Entrance>
      ))}
    </View>
  );
};

/** `progress` is absent until the tasks have loaded. */
export const CheckListHeader = ({ progress }: { progress?: Progress }) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.header}>
      <StatusBar barStyle="light-content" />
      <View style={styles.content}>
        <Heading level={1} bold style={styles.white}>
          {texts.title}
        </Heading>
        <LiveRegion style={styles.progress}>
          {progress && (
            <>
              <P style={styles.white}>{`${progress.done}/${progress.total} ${CTA.completed}`}</P>
              <Dots {...progress} />
            </>
          )}
        </LiveRegion>
      </View>
      <CloseIcon iconColor={theme.white} onPress={() => dispatch(backTo('/home'))} style={styles.close} />
      <MoveDateBand />
    </View>
  );
};
