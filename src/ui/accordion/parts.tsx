import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import type { ColorName } from '@/core/theme';
import { constants } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

export type StatusType = 'success' | 'dark';

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingVertical: 17,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.white,
  },
  boxed: { borderWidth: 1, marginBottom: 10 },
  // The right padding stays, or a long title would run under the arrow.
  flush: { paddingLeft: 0 },
  // Clear of the arrow.
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, paddingRight: 30 },
  text: { color: theme.black, fontSize: 14, lineHeight: 16 },
  success: { color: theme.successText },
  arrow: { position: 'absolute' },
  leasecard: { paddingHorizontal: 0, borderBottomWidth: 1, borderBottomColor: theme.divider },
  leasecardTitle: { fontSize: 18, lineHeight: 20 },
  leasecardStatus: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingRight: 28,
  },
}));

type Bordered = ViewProps & { borderColor?: ColorName };

/** A header row with a full border. */
export const MainWrapper = ({ borderColor = 'lightSteel049', style, ...props }: Bordered) => {
  const styles = useStyles();
  const theme = useTheme();
  return <View {...props} style={[styles.row, styles.boxed, { borderColor: theme[borderColor] }, style]} />;
};

type AllBordered = Bordered & { withPH?: boolean; withBorderBottom?: boolean; mb?: number };

/** A header row with top and bottom borders. */
export const MainAllBorderWrapper = (props: AllBordered) => {
  const { borderColor = 'lightSteel049', withPH = true, withBorderBottom = true, mb = 10, style, ...rest } = props;
  const styles = useStyles();
  const theme = useTheme();
  const lines = { borderTopWidth: 1, borderBottomWidth: withBorderBottom ? 1 : 0, borderColor: theme[borderColor] };
  return <View {...rest} style={[styles.row, !withPH && styles.flush, lines, { marginBottom: mb }, style]} />;
};

export const TitleStatusWrapper = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyles().title, style]} />
);

export const Title = ({ style, ...props }: AlignedTextProps) => <P {...props} style={[useStyles().text, style]} />;

export const StatusText = ({ statusType, style, ...props }: AlignedTextProps & { statusType?: StatusType }) => {
  const styles = useStyles();
  return <P {...props} style={[styles.text, statusType === 'success' && styles.success, style]} />;
};

type ArrowProps = { isOpen: boolean; right?: number };

/** Points up while the section is open. */
export const ArrowIcon = ({ isOpen, right = 16 }: ArrowProps) => {
  const theme = useTheme();
  return (
    <FontIcon
      name={isOpen ? 'chevron-up' : 'chevron-down'}
      size={24}
      color={theme.textColor}
      style={[useStyles().arrow, { right }]}
    />
  );
};

/** The header row of a section of the Leasecard. */
export const LeasecardHeaderWrapper = ({ style, ...props }: ViewProps) => {
  const styles = useStyles();
  return <View {...props} style={[styles.row, styles.leasecard, style]} />;
};

/** The title and status in that row. */
export const LCStatusWrapper = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyles().leasecardStatus, style]} />
);

export const LCTitle = ({ style, ...props }: AlignedTextProps) => (
  <Title {...props} style={[useStyles().leasecardTitle, style]} />
);
