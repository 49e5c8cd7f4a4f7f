/*
 * Draws the two answers of a quiz question, or a closing thank-you card, and moves them along with
 * the quiz's clock. All motion is computed from the elapsed milliseconds and the picked side, so
 * nothing here keeps animation state. Without a pick the row rises into place; after one the tiles
 * react first and then the row leaves upwards. The timings need elapsed to count from 0 again at
 * the pick.
 */
import { Image, Pressable, View } from 'react-native';
import thanks from '@/assets/pictures/aff_interest/tile_final.png';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { discovery as texts } from '../texts';
import { pictureOf } from './quizPictures';
import { RISE_MS } from './useQuiz';
import type { Side, useQuiz } from './useQuiz';

/**
 * Both a layout size and the base of the scale in tileMotion, where growth is given in the same
 * units.
 */
const TILE = 150;

/**
 * The badge starts at the middle of the row, and its margin of -20, half of its minimum width of
 * 40, centres it there.
 */
const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginVertical: 'auto' },
  card: { minHeight: TILE, padding: 12, borderRadius: 8, backgroundColor: theme.white },
  tile: { flex: 1, maxWidth: TILE, justifyContent: 'space-between', gap: 4 },
  thanks: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
  picture: { width: 72, height: 72 },
  thanksPicture: { width: 100, height: 100 },
  text: { flexShrink: 1, color: theme.black },
  badge: {
    position: 'absolute',
    top: 36,
    left: '50%',
    justifyContent: 'center',
    minWidth: 40,
    minHeight: 30,
    marginLeft: -20,
    borderRadius: 15,
    backgroundColor: theme.skyBlueDark,
  },
  or: { color: theme.primaryDark },
}));

/** How far a movement that begins at `start` has come, from 0 to 1. */
const eased = (elapsed: number, start: number, duration: number) =>
  1 - Math.cos((Math.PI / 2) * Math.min(Math.max((elapsed - start) / duration, 0), 1)) ** 3;

const rowMotion = (elapsed: number, isLeaving: boolean) => {
  // Leaving runs from 1050 to 1800 ms and entering from 0 to RISE_MS. Here 1 means in place and 0
  // means gone.
  const shown = isLeaving ? 1 - eased(elapsed, 1050, 750) : eased(elapsed, 0, RISE_MS);
  // The row enters from 180 below and leaves to 120 above: halfway out, with shown at 0.5, it
  // stands at -60.
  return { opacity: shown, transform: [{ translateY: (1 - shown) * (isLeaving ? -120 : 180) }] };
};

/** The picked tile swells and settles; the other one shrinks and fades. */
const tileMotion = (elapsed: number, isPicked: boolean) => {
  const settled = eased(elapsed, 300, 500);
  // For the picked tile this climbs to 10 at 300 ms, a scale of 1 + 10 / 150 or about 1.07, and is
  // back at 0 by 800 ms. The other one goes to -5, about 0.97, and stays there.
  const growth = isPicked ? 10 * (eased(elapsed, 0, 300) - settled) : -5 * settled;
  // The other tile is down to half its opacity at 1050 ms, just when the row begins to leave.
  return { opacity: isPicked ? 1 : 1 - eased(elapsed, 300, 750) / 2, transform: [{ scale: 1 + growth / TILE }] };
};

const SIDES: Side[] = [0, 1];

export const QuizTiles = ({ isComplete, options, picked, elapsed, pick }: ReturnType<typeof useQuiz>) => {
  const styles = useStyles();
  // Compared with undefined because side 0 is a valid pick and falsy.
  const isLeaving = picked !== undefined;
  // Presses are ignored while the row rises and after a pick, so a second tap can't answer the
  // same question twice. The tiles are marked busy meanwhile.
  const isMoving = isLeaving || elapsed < RISE_MS;
  return (
    <View style={[styles.row, rowMotion(elapsed, isLeaving)]}>
      {isComplete ? (
        <View style={[styles.card, styles.thanks]}>
          <P bold style={styles.text}>
            {texts.promise}
          </P>
          <Image source={thanks} alt="" style={styles.thanksPicture} />
        </View>
      ) : (
        <>
          {SIDES.map((side) => (
            <Pressable
              key={side}
              role="button"
              aria-busy={isMoving}
              onPress={() => void (isMoving || pick(side))}
              style={[styles.card, styles.tile, isLeaving && tileMotion(elapsed, side === picked)]}
            >
              <Image source={pictureOf(side, options[side].customId)} alt="" style={styles.picture} />
              <P small bold style={styles.text}>
                {options[side].optionText}
              </P>
            </Pressable>
          ))}
          <View aria-hidden pointerEvents="none" style={styles.badge}>
            <P bold align="center" style={styles.or}>
              {texts.or}
            </P>
          </View>
        </>
      )}
    </View>
  );
};
