import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { closeApp } from '@/platform/closeApp';
import { requestLogout } from '@/state/shared/session/actions';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: theme.primaryDark,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    // The status bar overlaps the top of the window on phones.
    paddingTop: constants.statusbarHeight + 4,
    paddingBottom: 4,
    // The page below leaves room for the status bar too.
    marginBottom: -constants.statusbarHeight,
    zIndex: 1,
    paddingHorizontal: 20,
  },
  logo: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { color: theme.white },
}));

const Reminder = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.auth.isLoading);
  const texts = useAppSelector((state) => state.locale.translations.v2.pages.ghostMode);
  return (
    <>
      <StatusBar animated barStyle="dark-content" />
      <View style={styles.header}>
        <View style={styles.logo}>
          <FontIcon name="ghost" size={20} color={theme.white} />
          <P small style={styles.title}>
            {texts.title}
          </P>
        </View>
        <Button
          type="secondaryDark"
          height="small"
          fontSize={14}
          shouldGrow={false}
          testID="exit-ghost-mode"
          text={texts.exit}
          loading={isLoading}
          onPress={() => dispatch(requestLogout({ afterSuccess: closeApp }))}
        />
      </View>
    </>
  );
};

/** Shows a banner with an exit button while a member of staff is signed in as a renter. */
export const GhostModeContainer = ({ children }: { children: ReactNode }) => {
  const isGhost = useAppSelector((state) => Boolean(state.auth.ghostId));
  // `children` keeps its position in the tree, or it would remount during sign-in.
  return (
    <>
      {isGhost && <Reminder />}
      {children}
    </>
  );
};
