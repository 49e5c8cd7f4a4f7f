/*
 * Promotes the moving-in checklist in one of three forms, which the movingCheck selector picks: an
 * invitation, a ready card, or a progress card. Starting from the invitation loads the date dialog
 * on demand and opens it. The other two forms are links to the checklist, and following one also
 * dispatches the card action with false, where dismissing dispatches it with true. A timestamp
 * taken on dismissal keeps a double tap from starting the checklist by accident.
 */
import { useRef, useState } from 'react';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { Image, Pressable, View, useWindowDimensions } from 'react-native';
import { shallowEqual } from 'react-redux';
import checklist from '@/assets/pictures/home/checklist.png';
import wideChecklist from '@/assets/pictures/home/checklist-web.png';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { movinChecklistLogs } from '@/core/events/homeCards';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type MoveInDateDialog from '@/features/moving-checklist/shared/MoveInDateDialog';
import { daysUntil, putMovingInCardAction } from '@/state/shared/moving/checklist';
import { P, StyledText, TextDivider } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { linkProps } from '@/ui/linkProps';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { checklistHeading } from '../rules';
import { movingCheck } from '../selectors';
import { cards } from '../texts';
import { CardBadge } from './HomeCard';

const texts = cards.moveInChecklistCard;

/**
 * The picture and the question each take half of the invitation, up to 180, so neither covers the
 * other. The wide picture replaces both limits with a fixed 360, which at its ratio gives a height
 * of 130, the same as the invitation's minimum.
 */
const useStyles = createStyles((theme) => ({
  invitation: {
    justifyContent: 'space-between',
    minHeight: 130,
    borderRadius: 8,
    backgroundColor: theme.primaryText,
    overflow: 'hidden',
  },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: '50%',
    maxWidth: 180,
    height: 'auto',
    aspectRatio: 180 / 130,
  },
  widePicture: { width: 360, maxWidth: 360, aspectRatio: 360 / 130 },
  question: { ...faces.bold, margin: 20, marginBottom: 4, color: theme.white, fontSize: 18, lineHeight: 23 },
  besidePicture: { width: '50%', maxWidth: 180 },
  dismiss: { position: 'absolute', left: 20, bottom: 16 },
  dismissText: { color: theme.white, textDecorationLine: 'underline', textDecorationColor: theme.white },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 59,
    minHeight: 30,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
  filled: { backgroundColor: theme.primaryText },
  filledText: { ...faces.medium, color: theme.white, fontSize: 14 },
  // In the flow, so that it also keeps the row of "Dismiss" free.
  start: {
    alignSelf: 'flex-end',
    minWidth: 86,
    minHeight: 35,
    marginRight: '9%',
    marginBottom: 12,
    backgroundColor: theme.white,
  },
  startText: { ...faces.medium, color: theme.primaryText, fontSize: 14 },
  card: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.skyBlueLighten,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  content: { padding: 20, paddingTop: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { ...faces.bold, flexShrink: 1, color: theme.black, fontSize: 18, lineHeight: 23 },
  fact: { ...faces.medium, color: theme.black, fontSize: 18, lineHeight: 24 },
}));

/**
 * Without `onDismiss` the invitation has no "Dismiss" link.
 */
type InvitationProps = { onStart: () => void; onDismiss?: () => unknown };

const Invitation = ({ onStart, onDismiss }: InvitationProps) => {
  const styles = useStyles();
  // Picks the file and the style together, as the two pictures have different proportions.
  const isWide = useWindowDimensions().width > 600;
  const { hasLargeText } = useWindowFit();
  // "Dismiss" lies over the invitation as a sibling, not inside it, so pressing it doesn't also
  // run `onStart`. Its position is measured from the outer view, which has the invitation's size.
  return (
    <View>
      <Pressable role="button" onPress={onStart} style={styles.invitation}>
        {!hasLargeText && (
          <Image
            source={isWide ? wideChecklist : checklist}
            alt=""
            style={[styles.picture, isWide && styles.widePicture]}
          />
        )}
        <StyledText style={[styles.question, !hasLargeText && styles.besidePicture]}>{texts.getReadyToMove}</StyledText>
        <View style={[styles.pill, styles.start]}>
          <StyledText style={styles.startText}>{texts.start}</StyledText>
        </View>
      </Pressable>
      {onDismiss && (
        <Touchable label={texts.dismiss} hitSlop={12} onPress={onDismiss} style={styles.dismiss}>
          <P small style={styles.dismissText}>
            {texts.dismiss}
          </P>
        </Touchable>
      )}
    </View>
  );
};

/**
 * Only looks like a button: the Frame around it takes the press.
 */
const Pill = ({ text }: { text: string }) => {
  const styles = useStyles();
  return (
    <View style={[styles.pill, styles.filled]}>
      <StyledText style={styles.filledText}>{text}</StyledText>
    </View>
  );
};

const CHECKLIST_PATH = '/moving-in-checklist';

/**
 * Navigation comes from the `href`, so `onPress` is just for side effects and needn't open
 * anything.
 */
const Frame = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <Pressable {...linkProps({ href: CHECKLIST_PATH, onPress })} style={styles.card}>
      <CardBadge text={texts.movingChecklist} />
      <View style={styles.content}>{children}</View>
    </Pressable>
  );
};

/**
 * The styles hook is called within the markup, which is fine as long as the call stays
 * unconditional.
 */
const Fact = ({ name, value }: { name: string; value: string | number }) => (
  <View>
    <P small>{name}</P>
    <StyledText style={useStyles().fact}>{value}</StyledText>
  </View>
);

/**
 * Undefined means that no date is known, while 0 is a real count. Anything below 2 takes the
 * singular text, so 1 gets `texts.day` and 2 gets `texts.days`.
 */
const inDays = (days?: number) =>
  days === undefined ? texts.dontKnow : `${days} ${days < 2 ? texts.day : texts.days}`;

/**
 * Built from a type-only import, which leaves nothing in the bundle, so the dialog's code still
 * arrives only through the dynamic import.
 */
type DateDialog = ComponentType<ComponentProps<typeof MoveInDateDialog>>;

// The home screen's chunk has no room for the calendar.
const loadDateDialog = async () => (await import('@/features/moving-checklist/shared/MoveInDateDialog')).default;

/** After "Dismiss" the card takes the button's place, so taps within this many milliseconds count as a double tap. */
const DOUBLE_TAP_MS = 600;

/** Promotes the moving-in checklist and shows its progress. */
export const MovingCheckCard = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { allOffersCount, checkListPosition, movingDate } = useAppSelector((state) => state.movingInCheckList);
  // The shallow comparison avoids a render when the selector returns a new object with the same
  // form and steps.
  const { form, stepsLeft } = useAppSelector(movingCheck, shallowEqual);
  // A ref, because the time is only read in a later tap and shouldn't cause a render. Starting at
  // 0 lets the first tap through.
  const dismissedAt = useRef(0);
  const [DateDialog, setDateDialog] = useState<DateDialog>();
  // Kept apart from the loaded component, so closing the dialog only hides it and opening it again
  // needs no new state for the component.
  const [isAskingDate, setAskingDate] = useState(false);

  const start = () => {
    // With a dismissal at 10,000, a tap at 10,400 is 400 later and is ignored, while one at 10,700
    // goes on. The check comes before the log, so ignored taps aren't counted.
    if (Date.now() - dismissedAt.current < DOUBLE_TAP_MS) return;
    movinChecklistLogs.movinCheckStartMoving();
    setAskingDate(true);
    // The component is wrapped in a function because a state setter calls any function it
    // receives, and would otherwise run the component as an updater. Since the dialog was already
    // asked for, it shows as soon as the code arrives. If loading fails, the renter sees the
    // failure and another tap tries again.
    loadDateDialog().then((loaded) => setDateDialog(() => loaded), showFailure);
  };
  const goOn = () => {
    movinChecklistLogs.movinCheckContinueMoving();
    // Not awaited, so the link opens the checklist without waiting, and a failure is only
    // reported.
    dispatch(putMovingInCardAction(false)).catch(reportUnexpected);
  };
  const dismiss = () => {
    // Taken before the dispatch, which can already move the card under the renter's finger.
    dismissedAt.current = Date.now();
    movinChecklistLogs.movinCheckDismissMoving();
    dispatch(putMovingInCardAction(true)).catch(reportUnexpected);
  };

  // Without a form there is nothing to promote. The check sits below the hooks, which must run in
  // any case.
  if (!form) return null;
  if (form === 'invitation') {
    // Only the card in the top position can be dismissed. The dialog is a sibling of the
    // invitation, so presses in it don't reach the invitation.
    return (
      <>
        <Invitation onStart={start} onDismiss={checkListPosition === 'TOP' ? dismiss : undefined} />
        {DateDialog && <DateDialog isHomePage isVisible={isAskingDate} onClose={() => setAskingDate(false)} />}
      </>
    );
  }
  if (form === 'ready') {
    return (
      <Frame onPress={goOn}>
        <View style={styles.row}>
          <StyledText style={styles.title}>{texts.youAreReady}</StyledText>
          <Pill text={texts.view} />
        </View>
      </Frame>
    );
  }
  // The remaining form shows progress. checklistHeading returns a key of the texts, chosen from
  // the number of offers and the steps left, so each key it can return needs an entry there.
  return (
    <Frame onPress={goOn}>
      <StyledText style={styles.title}>{texts[checklistHeading(allOffersCount, stepsLeft)]}</StyledText>
      <TextDivider mt={12} mb={12} />
      <View style={styles.row}>
        <Fact name={texts.stepsLeft} value={stepsLeft} />
        <Fact name={texts.moveIn} value={inDays(daysUntil(movingDate))} />
        <Pill text={texts.go} />
      </View>
    </Frame>
  );
};
