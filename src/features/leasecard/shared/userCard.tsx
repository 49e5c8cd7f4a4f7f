/*
 * Supplies the pieces of a dark blue card, which a screen nests itself, and works out the status
 * word that goes with it. Body, row, label and value pass on the props of the element they wrap
 * and put the caller's `style` last, so a caller can override a default. The size isn't shared
 * through a context: the caller has to give the same `isBig` to the body, the labels and the
 * values, or their sizes won't match. The selector stands apart from the components and only reads
 * the store.
 */
import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import type { RootState } from '@/core/store';
import { Caption, P } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { cardShadow, createStyles } from '@/ui/theme';

/* The renter's own card on the home screen. `isBig` is for windows wider than 414 points. */

type Big = { isBig: boolean };

/**
 * The footer is pulled up by 20 points and padded by 36, so right under a card its content starts
 * 16 points below the card's edge. Change one of the two numbers and the other has to follow.
 */
const useStyles = createStyles((theme) => ({
  card: {
    marginTop: 20,
    paddingTop: 25,
    paddingHorizontal: 20,
    paddingBottom: 27,
    borderRadius: 10,
    backgroundColor: theme.darkBlue,
    backgroundImage: `linear-gradient(140deg, ${theme.primaryDark}, ${theme.darkBlue})`,
    boxShadow: cardShadow,
  },
  bigCard: { paddingTop: 32, paddingBottom: 33 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, marginTop: 24 },
  head: { alignItems: 'flex-start', marginTop: 0, marginBottom: -3 },
  label: { color: theme.white075, fontSize: 12, lineHeight: 18, letterSpacing: 0.4 },
  bigLabel: { fontSize: 13, lineHeight: 24 },
  value: { color: theme.white, fontSize: 18, lineHeight: 22 },
  bigValue: { fontSize: 20, lineHeight: 24 },
  main: { fontSize: 22, lineHeight: 26 },
  bigMain: { fontSize: 24, lineHeight: 28 },
  // Peeks out from behind the card.
  footer: {
    marginTop: -20,
    paddingTop: 36,
    paddingHorizontal: 20,
    paddingBottom: 15,
    borderRadius: 10,
    backgroundColor: theme.primaryDark,
    zIndex: -1,
  },
}));

export const CardBody = ({ isBig, style, ...props }: ViewProps & Big) => {
  const styles = useStyles();
  return <View {...props} style={[styles.card, isBig && styles.bigCard, style]} />;
};

/**
 * A head row drops the top margin of 24 and, with its bottom margin of -3, draws whatever follows
 * it closer.
 */
export const CardRow = ({ isHead, style, ...props }: ViewProps & { isHead?: boolean }) => {
  const styles = useStyles();
  return <View {...props} style={[styles.row, isHead && styles.head, style]} />;
};

export const CardLabel = ({ isBig, style, ...props }: AlignedTextProps & Big) => {
  const styles = useStyles();
  return <Caption {...props} style={[styles.label, isBig && styles.bigLabel, style]} />;
};

export const CardValue = ({ isBig, isMain, style, ...props }: AlignedTextProps & Big & { isMain?: boolean }) => {
  const styles = useStyles();
  const size = isBig ? styles.bigValue : styles.value;
  // Comes after `size` in the list, so a main value on a big card ends at 24/28 rather than 20/24.
  // The size variants set no colour, which is why `value` stays in the list for both sizes.
  const mainSize = isBig ? styles.bigMain : styles.main;
  return <P {...props} style={[styles.value, size, isMain && mainSize, style]} />;
};

/** The panel under the card that holds the next step. */
export const CardFooter = ({ style, ...props }: ViewProps) => <View {...props} style={[useStyles().footer, style]} />;

/** The status shown on the card. An unanswered invitation keeps it from completing. */
export const cardStatusSelector = ({ statuses: { passport }, auth }: RootState) => {
  // A guarantor waits for the renters they guarantee, and anyone else for their own guarantors.
  const others = passport.isGuarantor ? passport.guaranteedRentersState : passport.guarantorsState;
  // The full check counts only when full referencing is on; otherwise its state is ignored,
  // whatever it says.
  const screenings = [
    passport.leasecardInstantState,
    ...(passport.fullReferencing ? [passport.leasecardFullState] : []),
  ];
  // Comes before the self-certified case, so an open check wins: an instant `PASS` with a full
  // check at `FAIL` still gives `IN_PROGRESS`. The other party holds the card back only while
  // `PENDING`.
  if (others.status === 'PENDING' || screenings.some(({ status }) => status !== 'PASS')) return 'IN_PROGRESS';
  return auth.user.selfCertified ? 'SELF_CERTIFIED' : 'PASS';
};
