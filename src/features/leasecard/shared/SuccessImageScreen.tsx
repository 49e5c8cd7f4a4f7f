/*
 * Renders the closing page of a flow: texts, a picture with reminder offers, and a button to
 * whatever is next. The next path is worked out from the statuses in the store and the step just
 * finished, while the offers depend on `section`. Loading comes before failure, and failure before
 * the page itself. Callers can add a callback to closing or continuing, or replace the action
 * altogether, in which case the matching callback isn't run.
 */
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { ReminderOffers, useReminderOffers } from '@/features/reminders/shared/ReminderOffers';
import { getRedirectPathAndModalTranslations } from '@/state/shared/statuses/nextStep';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LoadFailure } from '@/ui/loading/Loadable';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { P, PrimaryTitle } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { HeaderContent, RightLink } from '@/ui/headers/HeaderUtils';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles } from '@/ui/theme';

/**
 * An empty string counts as absent, so its element isn't rendered.
 */
type Texts = {
  preTitle?: string;
  secondaryTitle?: string;
  /** A custom title element. */
  customTitle?: ReactNode;
  title?: string;
  bigDescription?: string;
  description?: string;
  smallDescription?: string;
};

type Props = Texts & {
  /** The picture, or other art, under the texts. */
  background: ReactNode;
  buttonProps: { text: string };
  children?: ReactNode;
  /** Under the main button. */
  additionalButtons?: ReactNode;
  /**
   * Comes on top of the status bar's height plus 40, which keeps the texts clear of the floating
   * header.
   */
  additionalPaddingTop?: number;
  backgroundType?: 'light' | 'white';
  /** The step just finished, which decides on the next one. */
  currentStep?: string;
  /** The part of the Leasecard whose offers the back end has: "income", "rent_payments", … Without it there are none. */
  section?: string;
  /**
   * Concerns the loaded page only: the failure page has a close button in any case, and the
   * loading state has none.
   */
  withClose?: boolean;
  /** Replaces the close button's action. */
  goCloseCustom?: () => unknown;
  /**
   * Runs before going back to the Leasecard, but not when `goCloseCustom` is given.
   */
  onCloseCallback?: () => void;
  /** Replaces navigating to the next step. */
  goNextCustom?: () => unknown;
  /**
   * Runs before navigating on, but not when `goNextCustom` is given.
   */
  nextCallback?: () => void;
  /**
   * Passed to the main button alone; the rest of the page stays as it is.
   */
  isBtnLoading?: boolean;
  /**
   * Replaces the whole page, header and button included, with a loader.
   */
  isLoading?: boolean;
  /** Why the page's data is missing, as `useLoad` gives it. It is shown in place of the page, with a retry. */
  error?: string;
  /**
   * `error` takes effect only together with this; without it the normal page is rendered.
   */
  onRetry?: () => unknown;
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.white },
  content: { flexGrow: 1, backgroundColor: theme.white },
  light: { backgroundColor: theme.blueLight },
  header: { position: 'absolute', top: constants.statusbarHeight, left: 0, right: 0, zIndex: 1 },
  texts: { gap: 10, paddingHorizontal: constants.safeArea, paddingBottom: 20 },
  preTitle: { fontSize: 24, lineHeight: 30 },
  secondaryTitle: { ...faces.regular, fontSize: 28, lineHeight: 35, color: theme.black },
  title: { fontSize: 44, lineHeight: 48 },
  big: { maxWidth: '75%', fontSize: 25, lineHeight: 32, color: theme.blackDark },
  description: { fontSize: 18, lineHeight: 26 },
  small: { paddingTop: 10, fontSize: 18, lineHeight: 24 },
  // Render the picture together with the offers, which take some of its space.
  rest: { flexGrow: 1 },
  offers: { paddingHorizontal: constants.safeArea, backgroundColor: theme.pictureGround },
  // The page ends with the picture's ground.
  footer: { flexDirection: 'column', gap: 0, borderTopWidth: 0, backgroundColor: theme.pictureGround },
}));

/**
 * Gives the three text headings one level and base look, so that they differ only in style and
 * test ID.
 */
const PageHeading = (props: AlignedTextProps) => <Heading level={1} as={PrimaryTitle} {...props} />;

/** The page's texts, all optional. */
const SuccessTexts = (props: Texts & { paddingTop: number }) => {
  const { preTitle, secondaryTitle, customTitle, title, bigDescription, description, smallDescription } = props;
  const styles = useStyles();
  // Pairs each text with its style in display order. The list has a fixed length and order, which
  // makes the index a stable key even when some texts are absent. All of them share one test ID,
  // so a test may find several.
  const descriptions = [
    [bigDescription, styles.big],
    [description, styles.description],
    [smallDescription, styles.small],
  ] as const;
  return (
    <View style={[styles.texts, { paddingTop: props.paddingTop }]}>
      {preTitle ? (
        <PageHeading testID="complete-preTitle" style={styles.preTitle}>
          {preTitle}
        </PageHeading>
      ) : null}
      {secondaryTitle ? (
        <PageHeading testID="complete-secondaryTitle" style={styles.secondaryTitle}>
          {secondaryTitle}
        </PageHeading>
      ) : null}
      {customTitle}
      {title ? (
        <PageHeading testID="complete-title" style={styles.title}>
          {title}
        </PageHeading>
      ) : null}
      {descriptions.map(([text, style], index) =>
        text ? (
          <P key={index} testID="complete-description" style={style}>
            {text}
          </P>
        ) : null,
      )}
    </View>
  );
};

/**
 * Positioned absolutely, so it takes no room in the layout and the content under it has to bring
 * its own top padding.
 */
const CloseHeader = ({ onPress }: { onPress: () => unknown }) => (
  <HeaderContent style={useStyles().header}>
    <RightLink iconName="bigclose" testID="header-close-button" onPress={onPress} />
  </HeaderContent>
);

type FailedProps = { error: string; onRetry: () => unknown; onClose: () => unknown };

/**
 * Takes `onClose` out and hands the rest, `error` and `onRetry`, to the failure view. Keeping the
 * header here lets the user leave even if every retry fails.
 */
const FailedPage = ({ onClose, ...failure }: FailedProps) => (
  <View style={useStyles().page}>
    <CloseHeader onPress={onClose} />
    <LoadFailure {...failure} />
  </View>
);

/**
 * Stands in for the modal's texts, which the redirect helper takes but this screen doesn't use:
 * only `path` is read from the result.
 */
const noTexts = {};

/** The next step of the Leasecard after the one that was just finished. */
const useNextPath = (currentStep: string) =>
  useAppSelector(({ statuses, auth }) => {
    // Without the statuses every step would look unfinished.
    if (statuses.passport.leasecardCompleted === '') return LEASECARD_TAB;
    // Passed on because it is kept with the user and not among the statuses.
    const { selfCertified } = auth.user;
    return getRedirectPathAndModalTranslations({ statuses, modal: noTexts, currentStep, selfCertified }).path;
  });

/** The success page at the end of a flow, which leads to the next step. */
export const SuccessImageScreen = (props: Props) => {
  const { background, buttonProps, children, additionalButtons, additionalPaddingTop = 0, currentStep = '' } = props;
  // `section` has no default: undefined reaches the offers hook as it is and means that there are
  // none to ask for.
  const { section, backgroundType = 'white', withClose = true, isBtnLoading, isLoading, error, onRetry } = props;
  const { goCloseCustom, onCloseCallback, goNextCustom, nextCallback } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const nextPath = useNextPath(currentStep);
  // Like the other hooks, this must stay above the early returns, or the number of hooks would
  // change between renders. It also means that the offers are set up while the page itself is
  // still loading. `logTap` and `isSettled` are used here; the rest goes to `ReminderOffers`
  // unchanged.
  const { logTap, isSettled, ...offers } = useReminderOffers(section);

  const close = () => {
    // A custom action takes over completely: neither `onCloseCallback` nor the return to the
    // Leasecard follows.
    if (goCloseCustom) return goCloseCustom();
    onCloseCallback?.();
    return dispatch(backTo(LEASECARD_TAB));
  };
  const goOn = () => {
    // Comes first so that the tap is logged on every way out, also when `goNextCustom` takes over.
    logTap();
    if (goNextCustom) return goNextCustom();
    nextCallback?.();
    // The Leasecard normally lies further back in the history, so the screen returns to it. With
    // `/home/my-passport`, `/rent`, `/success/rent` in the history, `backTo` leaves just the
    // first, while `push` would add a second Leasecard on top. Other steps are new pages and are
    // pushed.
    return dispatch(nextPath === LEASECARD_TAB ? backTo(nextPath) : push(nextPath));
  };

  if (isLoading) {
    return (
      <View style={styles.middle}>
        <Loader size={25} />
      </View>
    );
  }
  if (error && onRetry) return <FailedPage error={error} onRetry={onRetry} onClose={close} />;
  // The picture and the offers enter together once the offers have settled, so late offers don't
  // shift a picture that is already visible. In the footer the button's own props come after the
  // spread of `buttonProps`, so a caller can't replace its press handler, loading state or test
  // ID.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <Page scrollable whiteBackground withPH={false}>
        <View style={[styles.content, backgroundType === 'light' && styles.light]}>
          {withClose && <CloseHeader onPress={close} />}
          <SuccessTexts {...props} paddingTop={constants.statusbarHeight + 40 + additionalPaddingTop} />
          {children}
          <Entrance isReady={isSettled} style={styles.rest}>
            {background}
            <View style={styles.offers}>
              <ReminderOffers {...offers} border />
            </View>
          </Entrance>
        </View>
      </Page>
      <PageFooter style={styles.footer}>
        <Button {...buttonProps} loading={isBtnLoading} testID="complete-continue-button" onPress={goOn} />
        {additionalButtons}
      </PageFooter>
    </View>
  );
};
