/*
 * Supplies the two blocks of the confirmation page: a row for one personal detail and a card for
 * the address. Their data comes in through props, so the page decides what counts as missing. The
 * row navigates by itself through `href`, whereas the card only calls back, because a tap on it
 * opens a menu that the page owns.
 */
import { View } from 'react-native';
import { formatAddressDate } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import { CTA } from '@/core/texts/CTA';
import { months } from '@/core/texts/months';
import type { Address } from '@/state/types/address';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { addressChoice } from '@/ui/address/texts';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { LabelledValue } from '@/ui/forms/rows/LabelledValue';
import { CardContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';
import { confirmation as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
  value: { flexShrink: 1, color: theme.black },
  box: { paddingHorizontal: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  lines: { flex: 1, gap: 4 },
  date: { textTransform: 'capitalize' },
}));

/**
 * An empty `content` means that there is nothing usable to show, and the label then falls back to
 * the placeholder: title "Name", content "" and placeholder "Not added" give "Name, Not added".
 */
type RowProps = { title: string; content: string; placeHolder: string; nav: string };

/** A personal detail, which opens its form at `nav`. */
export const ContentView = ({ title, content, placeHolder, nav }: RowProps) => {
  const styles = useStyles();
  return (
    <Touchable label={`${title}, ${content || placeHolder}`} href={nav} style={styles.row}>
      <LabelledValue label={title} value={content} placeholder={placeHolder} />
      <ArrowIcon />
    </Touchable>
  );
};

/**
 * Only one of the two callbacks can be reached at a time: `onAdd` while `address` is undefined,
 * `onPress` once there is one.
 */
type BoxProps = { address?: Address; onPress: () => unknown; onAdd: () => unknown };

/**
 * The heading stays in both states and the rest follows from `address`. Without it the card adds a
 * hint and the Add button; with it, a touchable row whose label is built from the same string as
 * the visible text. The date line is worded as lasting until now, so the caller is expected to
 * pass the current address.
 */
export const AddressView = ({ address, onPress, onAdd }: BoxProps) => {
  const styles = useStyles();
  return (
    <CardContainer style={styles.box}>
      <View style={styles.head}>
        <View style={styles.lines}>
          <Heading level={2} as={P} bold style={styles.value}>
            {texts.address}
          </Heading>
          {!address && <P small>{texts.noAddress}</P>}
        </View>
        {!address && (
          <Button text={CTA.add} height="medium" fontSize={14} shouldGrow={false} testID="add-btn" onPress={onAdd} />
        )}
      </View>
      {address && (
        <Touchable label={addressChoice.options(addressToString(address))} onPress={onPress} style={styles.row}>
          <View style={styles.lines}>
            <P>{addressToString(address)}</P>
            <P small style={styles.date}>
              {texts.untilNow(formatAddressDate(address, months.short))}
            </P>
          </View>
          <ArrowIcon />
        </Touchable>
      )}
    </CardContainer>
  );
};
