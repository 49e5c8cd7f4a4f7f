import { Pressable } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { useLocation } from '@/core/navigation/query';
import { GROW_TAB, LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { isWeb } from '@/platform/os';
import { FontIcon } from '@/ui/FontIcon';
import { MAX_FONT_SCALE, StyledText } from '@/ui/Text';
import { BottomBar } from '@/ui/page/BottomBar';
import { linkProps } from '@/ui/linkProps';
import { createStyles, useTheme } from '@/ui/theme';
import { tabPages } from '../texts';

type Tab = { route: string; name: string; icon: IconName; iconActive: IconName; testID: string; event: string };

const tabs: readonly Tab[] = [
  {
    route: '/home',
    name: tabPages.home.pageTitle,
    icon: 'nav-home',
    iconActive: 'nav-home',
    testID: 'menu_footer_home',
    event: 'navHomeTap',
  },
  {
    route: LEASECARD_TAB,
    name: tabPages.myPassport.pageTitle,
    icon: 'nav-passport-empty',
    iconActive: 'nav-passport-fill',
    testID: 'menu_footer_leasecard',
    event: 'navLcTap',
  },
  {
    route: GROW_TAB,
    name: tabPages.dovrelGrow.pageTitle,
    icon: 'nav-grow',
    iconActive: 'nav-grow',
    testID: 'menu_footer_rent_tracking',
    event: 'navHwTap',
  },
  {
    route: '/home/services',
    name: tabPages.services.pageTitle,
    icon: 'nav-offers',
    iconActive: 'nav-offers',
    testID: 'menu_footer_services',
    event: 'navOffersTap',
  },
];

const useStyles = createStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: theme.divider,
    backgroundColor: theme.white,
  },
  tab: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 1 },
  pressed: { backgroundColor: theme.cream },
  name: { maxWidth: '100%', color: theme.textColor, fontSize: 12, lineHeight: 15 },
  active: { color: theme.black },
}));

/** Phones use the tab role; browsers use links with `aria-current`. */
const roleOf = (isActive: boolean) =>
  isWeb
    ? { role: 'link' as const, 'aria-current': isActive ? 'page' : undefined }
    : { role: 'tab' as const, 'aria-selected': isActive };

const TabBarItem = ({ route, name, icon, iconActive, testID, active, onPress }: ItemProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Pressable
      {...linkProps({ href: route, onPress: active ? undefined : onPress })}
      {...roleOf(active)}
      aria-label={name}
      testID={testID}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      <FontIcon name={active ? iconActive : icon} color={active ? theme.primary : theme.grey} />
      <StyledText
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_SCALE.label}
        style={[styles.name, active && styles.active]}
      >
        {name}
      </StyledText>
    </Pressable>
  );
};

type ItemProps = Pick<Tab, 'route' | 'icon' | 'iconActive' | 'name' | 'testID'> & {
  active: boolean;
  onPress: () => void;
};

/** The main tab bar. */
export const TabBar = () => {
  const styles = useStyles();
  const { pathname } = useLocation();
  return (
    <BottomBar role={isWeb ? 'navigation' : 'tablist'} aria-label="Main" style={styles.bar}>
      {tabs.map(({ event, ...tab }) => (
        <TabBarItem
          key={tab.route}
          {...tab}
          active={pathname === tab.route}
          onPress={() => void Analytics.logEvent(event)}
        />
      ))}
    </BottomBar>
  );
};
