import { useId } from 'react';
import { View } from 'react-native';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Choice } from '@/ui/forms/Choice';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { cardFrame, createStyles } from '@/ui/theme';
import { addressChoice as texts } from './texts';

/** What the selectors of `state/shared/addresses` give, with an optional title. */
export type AddressOption = { id: string; addressLine: string; addressDate?: string; title?: string };

type Props = {
  /** The accessible name of the group. */
  label: string;
  options: readonly AddressOption[];
  /** The id of the selected address. */
  value?: string | null;
  onChange: (id: string) => void;
  /** The button under the cards. */
  add?: { text: string; onPress: () => unknown; testID?: string };
  /** Gives each card an options button. */
  onOptionsPress?: (id: string) => unknown;
  cardTestID?: string;
  lineTestID?: string;
};

/** Titles a history, newest first, as current and previous addresses, and words its dates to match. */
export const asHistory = (options: readonly AddressOption[], { isNumbered = true } = {}): AddressOption[] =>
  options.map(({ addressDate, ...option }, index) => ({
    ...option,
    title: index === 0 ? texts.current : `${texts.previous}${isNumbered ? ` ${index}` : ''}`,
    addressDate: addressDate && (index === 0 ? texts.untilNow : texts.since)(addressDate),
  }));

const useStyles = createStyles((theme) => ({
  list: { gap: 12 },
  card: {
    gap: 8,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.primary },
  // Leaves room for the options button under the radio.
  withOptions: { minHeight: 96 },
  head: { flexDirection: 'row', gap: 12 },
  titled: { paddingBottom: 12, marginBottom: 4, borderBottomWidth: 1, borderBottomColor: theme.divider },
  heading: { flex: 1, color: theme.black },
  date: { paddingRight: 36, textTransform: 'capitalize' },
  options: { position: 'absolute', right: 7, bottom: 4, width: 44, height: 44 },
  add: { alignSelf: 'center' },
}));

type CardProps = Omit<Props, 'label' | 'options' | 'add'> & { option: AddressOption; group: string };

const AddressCard = ({ option, group, value, onChange, onOptionsPress, cardTestID, lineTestID }: CardProps) => {
  const { id, title, addressLine, addressDate } = option;
  const styles = useStyles();
  const isChosen = id === value;
  return (
    <View>
      <Choice
        kind="radio"
        group={group}
        isChosen={isChosen}
        label={isWeb ? undefined : [title, addressLine, addressDate].filter(Boolean).join(', ')}
        onPress={() => onChange(id)}
        testID={cardTestID}
        style={[styles.card, isChosen && styles.chosen, onOptionsPress && styles.withOptions]}
      >
        <View style={[styles.head, Boolean(title) && styles.titled]}>
          <P bold={Boolean(title)} testID={title ? undefined : lineTestID} style={styles.heading}>
            {title || addressLine}
          </P>
          <RadioCircle isChosen={isChosen} />
        </View>
        {title ? <P testID={lineTestID}>{addressLine}</P> : null}
        {addressDate ? (
          <P small style={styles.date}>
            {addressDate}
          </P>
        ) : null}
      </Choice>
      {onOptionsPress && (
        <TouchableIcon
          label={texts.options(addressLine)}
          icon="dot-3"
          iconSize={24}
          hitSlop={0}
          testID="address-settings"
          onPress={() => onOptionsPress(id)}
          style={styles.options}
        />
      )}
    </View>
  );
};

/** The renter's addresses as radio cards. */
export const AddressChoice = ({ label, options, add, ...card }: Props) => {
  const styles = useStyles();
  const group = useId();
  return (
    <View style={styles.list}>
      <View role="radiogroup" aria-label={label} style={styles.list}>
        {options.map((option) => (
          <AddressCard key={option.id} {...card} option={option} group={group} />
        ))}
      </View>
      {add && (
        <Button
          {...add}
          type="secondary"
          height="medium"
          fontSize={14}
          icon="add-circle"
          shouldGrow={false}
          style={styles.add}
        />
      )}
    </View>
  );
};
