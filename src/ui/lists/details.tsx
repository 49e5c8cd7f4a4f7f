/*
 * Two row layouts for details: a bank card and a set of labelled values. Both build on the same
 * `row` style and end with a divider unless the caller turns it off.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BankLogo } from '@/ui/BankLogo';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';

/**
 * `column` takes the free width of a card, which pushes the card's children to the end of the row.
 */
const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  centred: { alignItems: 'center' },
  line: { borderBottomWidth: 1, borderColor: theme.divider },
  wrapping: { flexWrap: 'wrap' },
  column: { flex: 1, gap: 4 },
  item: { gap: 4 },
}));

type CardProps = {
  /** A Base64 PNG. */
  logo?: string;
  title?: string;
  /**
   * Left out when empty, whereas the title's text element is rendered even without a title.
   */
  subTitle?: string;
  hasBorderBottom?: boolean;
  titleID?: string;
  subTitleID?: string;
  /** At the end of the row. */
  children?: ReactNode;
};

/** A bank's logo beside two lines of text. */
export const CardWithImage = (props: CardProps) => {
  const { logo, title, subTitle, hasBorderBottom = true, titleID, subTitleID, children } = props;
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.centred, hasBorderBottom && styles.line]}>
      <BankLogo logo={logo} size={50} />
      <View style={styles.column}>
        <P bold testID={titleID} black>
          {title}
        </P>
        {subTitle ? (
          <P small testID={subTitleID}>
            {subTitle}
          </P>
        ) : null}
      </View>
      {children}
    </View>
  );
};

/**
 * The label doubles as the React key, so labels must be unique within one row.
 */
type Item = { label: string; value?: string; testID?: string };

/** Labelled values side by side. An item without a value is left out, unless the value is ''. */
export const RowWithData = ({ items, divider = true }: { items: readonly Item[]; divider?: boolean }) => {
  const styles = useStyles();
  const column = useTextColumn();
  // Only undefined is dropped. Of Rent '£500', Fee undefined and Note '', the row shows Rent and
  // Note, the latter with a blank value.
  const shown = items.filter(({ value }) => value !== undefined);
  // Checked after the filter, so a row whose values are all undefined leaves no stray padding or
  // divider.
  if (shown.length === 0) return null;
  return (
    <View style={[styles.row, styles.wrapping, divider && styles.line]}>
      {shown.map(({ label, value, testID }) => (
        <View key={label} style={[styles.item, column(95)]}>
          <P small>{label}</P>
          <PrimaryText testID={testID} black>
            {value}
          </PrimaryText>
        </View>
      ))}
    </View>
  );
};
