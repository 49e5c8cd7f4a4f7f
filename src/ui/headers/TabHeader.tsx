/*
 * Draws the header row of the main tabs and ties it to the current location. The pathname from
 * `useLocation` decides which logo `TabLogo` takes from the table and whether the info icon is
 * asked for, and it travels along as `from` when the account link is pressed. The user's names
 * come from the store and go to the account circle. A press on the info icon dispatches a push to
 * the education page.
 */
import { Image, Pressable, StatusBar, View } from 'react-native';
import growLogo from '@/assets/pictures/tab-header/dovrel-grow.png';
import dovrelLogo from '@/assets/pictures/tab-header/dovrel.png';
import leasecardLogo from '@/assets/pictures/tab-header/leasecard.png';
import marketplaceLogo from '@/assets/pictures/tab-header/marketplace.png';
import { push } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { GROW_TAB, LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { HelpIcon } from '@/ui/HelpIcon';
import { InfoIcon } from '@/ui/InfoIcon';
import { UserCircle } from '@/ui/UserCircle';
import { useDocumentTitle } from '@/ui/documentTitle';
import { linkProps } from '@/ui/linkProps';
import { createStyles, useTheme } from '@/ui/theme';

/** The tab logos and their widths, keyed by a path fragment. The first match wins. */
const logos = [
  { path: LEASECARD_TAB, name: 'Leasecard', source: leasecardLogo, width: 166 },
  { path: GROW_TAB, name: 'DovrelGrow', source: growLogo, width: 182 },
  { path: '/home/services', name: 'Marketplace', source: marketplaceLogo, width: 172 },
  { path: '', name: 'Dovrel', source: dovrelLogo, width: 112 },
];

/**
 * `logo` may shrink and `picture` is capped at its parent's width, so even the 182 wide logo can
 * narrow on a small screen; `contain` then keeps its proportions.
 */
const useStyles = createStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: constants.statusbarHeight + 17,
    paddingBottom: 14,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.cream,
  },
  tab: { flex: 1 },
  logo: { flexShrink: 1 },
  picture: { height: 30, maxWidth: '100%' },
}));

const TabLogo = ({ pathname }: { pathname: string }) => {
  const styles = useStyles();
  // A fragment may stand anywhere in the pathname: '/home/services/list' gives the Marketplace
  // logo unless one of the two entries above it matches too. The `!` relies on some entry
  // matching, because destructuring `undefined` would throw while rendering.
  const { name, source, width } = logos.find(({ path }) => pathname.includes(path))!;
  useDocumentTitle();
  return (
    <View accessible role="heading" aria-level={1} aria-label={name} style={styles.logo}>
      <Image source={source} resizeMode="contain" style={[styles.picture, { width }]} />
    </View>
  );
};

/** The header of the four main tabs: the tab's logo, help and the account button. */
export const TabHeader = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  const lastName = useAppSelector((state) => state.auth.user.lastName);
  // The second argument ends up as the state of the new location, which the header test reads
  // after a press.
  const openEducation = () => dispatch(push('/education/leasecard', { logEvent: 'lcWalkthruStart', isRedirect: true }));
  return (
    <View style={styles.header}>
      <StatusBar barStyle="dark-content" />
      <InfoIcon
        shouldRenderIcon={pathname.includes('/my-passport')}
        label="About Leasecard"
        testID="tab-header-education"
        iconSize={22}
        iconColor={theme.greyPrimary}
        onPress={openEducation}
        styles={styles.tab}
      >
        <TabLogo pathname={pathname} />
      </InfoIcon>
      <HelpIcon />
      <Pressable {...linkProps({ href: '/account', state: { from: pathname } })} aria-label="Your account">
        <UserCircle dark firstName={firstName} lastName={lastName} testID="id-profile-icon" />
      </Pressable>
    </View>
  );
};
