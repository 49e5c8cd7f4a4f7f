/*
 * Lists the renter's saved bills as tiles, or explains why to add them when there are none yet. It
 * just reads the store; every press leads to the bills page, where the amounts are changed. The
 * stored flag, not the number of entries, decides between the two views and also sets the button's
 * text, icon and log.
 */
import { View } from 'react-native';
import { rentAffordabilityLogs as logs } from '@/core/events/rentAffordability';
import { formatPaymentLegacy } from '@/core/formatters';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { LightButton } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LottieView } from '@/ui/LottieView';
import { P, PrimaryText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { CardsScrollWrapper } from '@/ui/carousel/CardsScrollWrapper';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { createStyles } from '@/ui/theme';
import { BILLS_PATH } from '../constants';
import type { BillKind } from '../rules';
import { bills as texts } from '../texts';
import { billKinds } from './billKinds';

const useStyles = createStyles((theme) => ({
  block: { gap: 10, padding: constants.safeArea, paddingBottom: 8, backgroundColor: theme.white },
  tile: { minWidth: 131, minHeight: 60, padding: 10, borderRadius: 8, backgroundColor: theme.lightPurple },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  icon: { width: 20, height: 20 },
  button: { alignSelf: 'flex-end' },
}));

/**
 * Takes any string as kind, because the tiles are built from the keys of a stored object, which
 * TypeScript gives as plain strings.
 */
const BillTile = ({ kind, amount, onPress }: { kind: string; amount: number; onPress: () => void }) => {
  const styles = useStyles();
  // A kind without an entry is shown as other instead of failing on a missing name. Object.hasOwn
  // rather than the in operator keeps inherited keys such as toString from passing as a kind.
  const { name, animation } = billKinds[Object.hasOwn(billKinds, kind) ? (kind as BillKind) : 'other'];
  // An amount below zero is shown as zero, so -1 never appears as a bill.
  const text = formatPaymentLegacy(Math.max(amount, 0));
  return (
    <Touchable label={`${name} ${text}`} onPress={onPress} style={styles.tile}>
      <View style={styles.head}>
        <P small>{name}</P>
        <LottieView source={animation} animationStatus="end" contentStyles={styles.icon} />
      </View>
      <P black>{text}</P>
    </Touchable>
  );
};

export const YourBills = () => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const billInfo = useAppSelector((state) => state.rentAffordability.billInfo);
  const isBillInitiated = useAppSelector((state) => state.rentAffordability.isBillInitiated);
  // The total is stored next to the single bills. Left in, it would get a tile of its own,
  // labelled as other.
  const bills = Object.entries(billInfo).filter(([kind]) => kind !== 'total');

  // Takes the log call and returns the press handler, so the two handlers below differ in nothing
  // but what they log. The page is replaced, so the bills page takes its place in the history.
  const goToAddBills = (log: () => void) => () => {
    log();
    dispatch(replace(BILLS_PATH));
  };
  // Serves the tiles and the explanation, and the button while there are no bills; edit is for the
  // button once there are.
  const add = goToAddBills(logs.navigateAddBills);
  const edit = goToAddBills(logs.navigateEditBills);

  return (
    <View style={styles.block}>
      <Heading level={2} as={PrimaryText} black>
        {texts.yourBills}
      </Heading>
      {isBillInitiated ? (
        <CardsScrollWrapper length={bills.length} gap={12}>
          {bills.map(([kind, amount]) => (
            <BillTile key={kind} kind={kind} amount={amount} onPress={add} />
          ))}
        </CardsScrollWrapper>
      ) : (
        <Touchable label={texts.why} onPress={add}>
          <ExplanationBlock text={texts.why} mt={0} />
        </Touchable>
      )}
      <LightButton
        text={isBillInitiated ? texts.edit : texts.add}
        icon={isBillInitiated ? 'edit' : 'add-circle'}
        onPress={isBillInitiated ? edit : add}
        fontSize={13}
        iconSize={18}
        shouldGrow={false}
        style={styles.button}
      />
    </View>
  );
};
