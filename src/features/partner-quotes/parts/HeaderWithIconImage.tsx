/*
 * Draws the bar at the top of a partner's quote pages, with a close button, the partner's logo
 * and, unless it is switched off, a back button. The logo, the name and the path handed to goBack
 * come from useThemeData, so one bar serves both partners. It keeps no state: the buttons dispatch
 * navigation actions and leave the rest to the navigation code.
 */
import { View } from 'react-native';
import { backTo, goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { PartnerLogo } from '@/features/marketplace/shared/PartnerPage';
import { CloseIcon, TouchableIcon } from '@/ui/TouchableIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { useThemeData } from '../partners';

/**
 * Both flags default to true, so a page that passes no header props gets the back button and the
 * divider.
 */
export type HeaderProps = { backBtnVisibility?: boolean; dividerVisible?: boolean };

/**
 * The status bar's height is in minHeight as well as in paddingTop, which leaves 60 for the
 * content: with a status bar of 20 the bar is at least 80 high.
 */
const useStyles = createStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60 + constants.statusbarHeight,
    paddingTop: constants.statusbarHeight,
    backgroundColor: theme.white,
  },
  line: { borderBottomWidth: 1, borderBottomColor: theme.divider },
  side: { width: 60, alignItems: 'center' },
}));

/** The partner's logo between back and close. */
export const HeaderWithIconImage = ({ backBtnVisibility = true, dividerVisible = true }: HeaderProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { name, partnerLogo, landingPath } = useThemeData();
  // Both sides keep their width of 60 even without a back button, otherwise the logo would slide
  // off centre.
  return (
    <View style={[styles.bar, dividerVisible && styles.line]}>
      <View style={styles.side}>
        {backBtnVisibility && (
          <TouchableIcon
            label={CTA.goBack}
            icon="keyboard_arrow_left"
            iconSize={22}
            iconColor={theme.textColor}
            ph={16}
            pv={16}
            onPress={() => dispatch(goBack(1, landingPath))}
          />
        )}
      </View>
      <PartnerLogo source={partnerLogo} name={name} width={138} height={25} />
      <View style={styles.side}>
        <CloseIcon ph={16} pv={16} onPress={() => dispatch(backTo('/home/services'))} />
      </View>
    </View>
  );
};
