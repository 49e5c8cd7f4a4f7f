/*
 * Draws the header that the account pages share and places their content below it. The name and
 * initials come from the store, the links from the props and the navigation state.
 * `CollapsingPage` supplies the scroll offset, and each `HeaderLayer` maps it to one movement, so
 * the sizes here and the numbers in `motions` must be changed together.
 */
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { makeFullName } from '@/core/domain/fullName';
import { backTo, goBack } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { blueTheme, constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { MAX_FONT_SCALE, PrimaryText } from '@/ui/Text';
import { formatLetters } from '@/ui/UserCircle';
import { HeaderContent, LeftLink, RightLink } from '@/ui/headers/HeaderUtils';
import { ThemeProvider, createStyles } from '@/ui/theme';
import { CollapsingPage, HeaderLayer } from './CollapsingPage';
import { HEADER_HEIGHT, HEADER_TARGET_HEIGHT, SCROLL_RANGE, motions } from './headerMotion';

type Props = {
  /** Names the page in the browser, whose heading is the renter's name. */
  documentTitle: string;
  children?: ReactNode;
  /**
   * Without it no back link is drawn, and `options.onBack` has no effect.
   */
  hasBackIcon?: boolean;
  /** `onBack` replaces the back link's one step back. */
  options?: { onBack?: () => unknown };
  /** The close link goes one step back, instead of to `from` of the navigation state. */
  goBackOnClose?: boolean;
  userNameTestID?: string;
  backButtonTestID?: string;
  closeButtonTestID?: string;
};

const { statusbarHeight, safeArea } = constants;
/**
 * The identity starts at 58, so the disc's centre lies 58 + 116 / 2 = 116 below the status bar.
 * The collapsed shift of -78 takes it to 38, the middle of the 76 high bar.
 */
const DISC_SIZE = 116;
/**
 * Shared by the layers that span the screen. The links override its `zIndex` with 2, to stay above
 * the header and keep receiving presses.
 */
const across = { position: 'absolute', left: 0, right: 0, zIndex: 1 } as const;

/**
 * The background is 190 taller than the header and starts that much higher, to cover the gap when
 * the page is pulled down. At rest its shift is the status bar's height, which puts its lower edge
 * at 270 below the status bar. At an offset of 190 the shift is 194 less, and the edge ends at 76,
 * the height of the bar.
 */
const useStyles = createStyles((theme) => ({
  // Touches pass through, so that dragging the header scrolls the page.
  header: { ...across, top: 0, height: statusbarHeight + HEADER_HEIGHT, pointerEvents: 'none' },
  background: {
    ...across,
    top: -(statusbarHeight + SCROLL_RANGE),
    height: statusbarHeight + HEADER_HEIGHT + SCROLL_RANGE,
    backgroundColor: theme.primaryDark,
  },
  // A fixed top, so that the disc ends up in the bar however many lines the name has.
  identity: { ...across, top: statusbarHeight + 58, alignItems: 'center', gap: 13, paddingHorizontal: safeArea },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    backgroundColor: theme.white,
  },
  initials: { color: theme.primaryText, fontSize: 36, lineHeight: 44 },
  nameBox: { maxWidth: '100%' },
  name: { color: theme.white },
  links: { ...across, top: statusbarHeight, height: HEADER_TARGET_HEIGHT, zIndex: 2, pointerEvents: 'box-none' },
  content: { flexGrow: 1, marginTop: statusbarHeight + HEADER_HEIGHT },
}));

/**
 * The layers are nested, so their motions add up: the initials scale by 0.35 × 1.5 = 0.525 in the
 * end, which makes 36 look like about 19. The name has faded by an offset of 100, well before the
 * bar is reached at 190. The initials ignore the system's font size, as their disc has a fixed
 * size, and are hidden from screen readers, which get the full name from the heading.
 */
const Identity = ({ documentTitle, nameTestID }: { documentTitle: string; nameTestID?: string }) => {
  const styles = useStyles();
  const user = useAppSelector((state) => state.auth.user);
  return (
    <View style={styles.header}>
      <HeaderLayer motion={motions.background} style={styles.background} />
      <HeaderLayer motion={motions.identity} style={styles.identity}>
        <HeaderLayer motion={motions.disc} style={styles.disc}>
          <HeaderLayer motion={motions.initials}>
            <PrimaryText aria-hidden allowFontScaling={false} style={styles.initials}>
              {formatLetters(user.firstName, user.lastName)}
            </PrimaryText>
          </HeaderLayer>
        </HeaderLayer>
        <HeaderLayer motion={motions.name} style={styles.nameBox}>
          <Heading
            level={1}
            documentTitle={documentTitle}
            as={PrimaryText}
            align="center"
            numberOfLines={2}
            maxFontSizeMultiplier={MAX_FONT_SCALE.title}
            testID={nameTestID}
            style={styles.name}
          >
            {makeFullName(user)}
          </Heading>
        </HeaderLayer>
      </HeaderLayer>
    </View>
  );
};

/** The frame of the account pages: they scroll under a header with the renter's name, which collapses to a bar. */
export const UserProfileHeader = (props: Props) => {
  const {
    documentTitle,
    children,
    hasBackIcon,
    options,
    goBackOnClose,
    userNameTestID,
    backButtonTestID,
    closeButtonTestID,
  } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { from } = useNavigationState<{ from: string }>();
  const back = () => dispatch(goBack());
  // A missing or empty `from`, as after opening the page by a link, leads to `/home`.
  const close = goBackOnClose ? back : () => dispatch(backTo(from || '/home'));
  // Only the links get the blue theme; `Identity` stays outside the provider and takes its colours
  // from the surrounding one.
  const header = (
    <>
      <StatusBar barStyle="light-content" />
      <ThemeProvider theme={blueTheme}>
        <HeaderContent style={styles.links}>
          {hasBackIcon && (
            <LeftLink iconName="arrow_forward" testID={backButtonTestID} onPress={options?.onBack ?? back} />
          )}
          <RightLink iconName="bigclose" testID={closeButtonTestID} onPress={close} />
        </HeaderContent>
      </ThemeProvider>
      <Identity documentTitle={documentTitle} nameTestID={userNameTestID} />
    </>
  );
  // The header lies over the page and takes up no room in it, so the content's top margin equals
  // the expanded header's height. Without it the first rows would start underneath.
  return (
    <CollapsingPage header={header}>
      <View style={styles.content}>{children}</View>
    </CollapsingPage>
  );
};
