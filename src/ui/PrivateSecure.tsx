/*
 * Renders a banner that is one large button: pressing it anywhere, not just on the "More" pill,
 * opens the open banking help page. The current pathname is passed along with the navigation, as
 * `HelpIcon` does for the general help page.
 */
import { Image, View } from 'react-native';
import plaid from '@/assets/pictures/plaid/plaid-logo.png';
import { push } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { P } from './Text';
import { Touchable } from './Touchable';
import { faces } from './fonts';
import { createStyles } from './theme';

const texts = {
  title: 'Secure Open Banking.',
  text: 'We are an agent of Plaid who powers this integration.',
  more: 'More',
};

type Props = {
  /** Extends over the page's side padding. */
  hasMargin?: boolean;
  /**
   * On unless false is passed. The shadow is offset by -2 vertically, so it falls above the
   * banner.
   */
  withShadow?: boolean;
};

/**
 * `wide` has a negative margin equal to the banner's own horizontal padding. The background then
 * reaches into the page's padding while the content stays in line with the rest of the page.
 */
const useStyles = createStyles((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: constants.safeArea,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
    backgroundColor: theme.white,
  },
  wide: { marginHorizontal: -constants.safeArea },
  raised: { boxShadow: `0 -2px 10px ${theme.shadowColor01}` },
  logo: { width: 34, height: 34 },
  text: { flex: 1, fontSize: 13, lineHeight: 18 },
  title: { ...faces.bold, color: theme.black },
  pill: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 14, borderWidth: 1, borderColor: theme.primary },
  more: { fontSize: 12, lineHeight: 16, color: theme.primaryText },
}));

/** A banner about the security of bank connections, linking to the details. */
export const PrivateSecure = ({ hasMargin, withShadow = true }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  // The label joins the same three texts that are drawn, so the spoken name follows any change to
  // them.
  return (
    <Touchable
      label={`${texts.title} ${texts.text} ${texts.more}`}
      testID="private-and-secure-button"
      onPress={() => dispatch(push('/help/open-banking', { pathname }))}
      style={[styles.banner, hasMargin && styles.wide, withShadow && styles.raised]}
    >
      <Image source={plaid} accessible={false} style={styles.logo} />
      <P style={styles.text}>
        <P style={[styles.text, styles.title]}>{texts.title}</P> {texts.text}
      </P>
      <View style={styles.pill}>
        <P style={styles.more}>{texts.more}</P>
      </View>
    </Touchable>
  );
};
