import { memo } from 'react';
import { View } from 'react-native';
import type { BankConnectionStatus } from '@/state/plaidConnections';
import { BankLogo } from '@/ui/BankLogo';
import { FontIcon } from '@/ui/FontIcon';
import { ErrorText, P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { bankList as texts } from '../texts';

type Props = {
  title: string;
  /** A Base64 PNG; may be empty. */
  image: string;
  sortCode?: string;
  bic?: string;
  status: BankConnectionStatus;
  /** Shown under the name unless the connection is ACTIVE. */
  error: string;
  proceedText: string;
  /** A tap on an ACTIVE card. */
  onPress: () => unknown;
  /** The edit control, the strip, and a tap on any other card. */
  onEdit: () => unknown;
  noMargin?: boolean;
  /** The strip under the card. */
  rtText: string;
  rtTextShow: boolean;
};

const useStyles = createStyles((theme) => ({
  card: { ...cardFrame(theme), backgroundColor: theme.white },
  spaced: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 88, padding: 12, borderRadius: 8 },
  centred: { alignSelf: 'center' },
  lines: { flex: 1, alignSelf: 'center', gap: 2 },
  pending: { color: theme.primaryText },
  // Keeps the lower corner free for the edit control.
  end: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32, marginBottom: 28 },
  edit: { position: 'absolute', right: 0, bottom: 0, transform: [{ rotate: '90deg' }] },
  strip: {
    padding: 12,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: theme.primaryVeryLight,
  },
}));

const StatusMark = ({ status, proceedText }: Pick<Props, 'status' | 'proceedText'>) => {
  const styles = useStyles();
  const theme = useTheme();
  const { hasLargeText } = useWindowFit();
  if (status === 'INITIAL') return <FontIcon name="clock" color={theme.primary} />;
  if (status !== 'ACTIVE') return <FontIcon name="error" color={theme.error} />;
  return (
    <>
      {!hasLargeText && (
        <P small bold style={styles.pending}>
          {proceedText}
        </P>
      )}
      <FontIcon name="chevron-right" size={14} color={theme.primary} />
    </>
  );
};

/** One bank connection. The edit control is beside the row, not in it: buttons can't be nested. */
export const BankCard = memo((props: Props) => {
  const { title, image, sortCode, bic, status, error, proceedText, onPress, onEdit, noMargin, rtText } = props;
  const styles = useStyles();
  const { isNarrow, hasLargeText } = useWindowFit();
  const isActive = status === 'ACTIVE';
  const details = sortCode || bic ? `${sortCode ?? ''} ${bic ?? ''}` : '';
  const Notice = status === 'INITIAL' ? P : ErrorText;
  return (
    <View testID="connected-bank" style={[styles.card, !noMargin && styles.spaced]}>
      <View>
        <Touchable
          label={[title, details, isActive ? proceedText : error].filter(Boolean).join(', ')}
          onPress={isActive ? onPress : onEdit}
          style={styles.row}
        >
          {!hasLargeText && <BankLogo logo={image} size={isNarrow ? 40 : 55} style={styles.centred} />}
          <View style={styles.lines}>
            <P bold testID="connected-bank-name" black>
              {title}
            </P>
            {details ? <P small>{details}</P> : null}
            {!isActive && (
              <Notice small style={status === 'INITIAL' && styles.pending}>
                {error}
              </Notice>
            )}
          </View>
          <View style={styles.end}>
            <StatusMark status={status} proceedText={proceedText} />
          </View>
        </Touchable>
        <TouchableIcon
          label={texts.settings(title)}
          testID="connected-bank-settings"
          icon="dot-3"
          size={16}
          ph={14}
          pv={14}
          onPress={onEdit}
          style={styles.edit}
        />
      </View>
      {props.rtTextShow && (
        <Touchable label={rtText} testID="connected-bank-settings" onPress={onEdit} style={styles.strip}>
          <P small style={styles.pending}>
            {rtText}
          </P>
        </Touchable>
      )}
    </View>
  );
});
