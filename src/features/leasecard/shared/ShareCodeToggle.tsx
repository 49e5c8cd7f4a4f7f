/*
 * Shows a switch for a renter's public link and, beneath it, a row that copies the link. The
 * parent owns the state: a flip of the switch only calls `onChange`, and the row follows `enabled`
 * and `shareCodeURL` from the props. The copied text carries tracking parameters that the visible
 * address doesn't show.
 */
import { View } from 'react-native';
import { ToastController } from '@/core/toasts';
import { errors } from '@/core/texts/errors';
import { Clipboard } from '@/platform/clipboard';
import { FontIcon } from '@/ui/FontIcon';
import { Loader } from '@/ui/loading/Loader';
import { P, Subtitle } from '@/ui/Text';
import { ToggleSwitch } from '@/ui/ToggleSwitch';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  block: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  wait: { alignItems: 'center', marginVertical: 20 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 44,
    marginVertical: 20,
    padding: 10,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: theme.border,
    backgroundColor: theme.primary01,
  },
  address: { color: theme.primaryText, wordBreak: 'break-all' },
}));

/** Adds tracking parameters to a copied link. */
const tracked = (link: string) => `${link}${link.includes('?') ? '&' : '?'}utm_source=vosta&utm_campaign=shareCode`;

type LinkProps = {
  shareCodeURL?: string;
  /**
   * Locks the switch and puts a loader in the link's place.
   */
  loading: boolean;
  /** The toast shown after copying. */
  copyNotificationText: string;
};

const ShareCode = ({ shareCodeURL = '', loading, copyNotificationText }: LinkProps) => {
  const styles = useStyles();
  const theme = useTheme();
  if (loading) return <Loader size={30} style={styles.wait} />;
  // Copies `tracked(shareCodeURL)`, not the text on screen: a link that already has a query gets
  // `&utm_source=…`, one without gets `?utm_source=…`. The error handler is the second argument of
  // `then`, so it answers only a failed copy and not an error thrown by the success toast.
  const copy = () =>
    Clipboard.copyToClipboard(tracked(shareCodeURL)).then(
      () => ToastController.showSuccess({ title: copyNotificationText }),
      () => ToastController.showError({ title: errors.unknownError }),
    );
  return (
    <Touchable label={`Copy ${shareCodeURL}`} onPress={copy} style={styles.link}>
      <P small style={styles.address}>
        {shareCodeURL}
      </P>
      <FontIcon name="copy" size={16} color={theme.primary} />
    </Touchable>
  );
};

type Props = LinkProps & { title: string; enabled: boolean; onChange: (enabled: boolean) => unknown };

/** Switches the renter's public link on and off, and copies it. */
export const ShareCodeToggle = ({ title, enabled, onChange, ...link }: Props) => {
  const styles = useStyles();
  // The row needs both the switch on and a non-empty link. While the first link is still loading
  // there is no URL, so nothing appears under the switch; the loader shows only when an earlier
  // link is present.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Subtitle style={styles.title}>{title}</Subtitle>
        <ToggleSwitch label={title} enabled={enabled} disabled={link.loading} onChange={onChange} />
      </View>
      {enabled && link.shareCodeURL ? <ShareCode {...link} /> : null}
    </View>
  );
};
