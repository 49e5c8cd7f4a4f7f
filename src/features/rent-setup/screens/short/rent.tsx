import { useState } from 'react';
import { View } from 'react-native';
import picture from '@/assets/pictures/rent-setup/rents.png';
import { PAYMENT_FREQUENCY, PAYMENT_FREQUENCY_DATA } from '@/core/domain/rentTracking';
import { rentTrackerLogs } from '@/core/events/rentTracking';
import { formatValue } from '@/core/formatters';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestCreateRent, requestCreateRentTracking, resetRentData } from '@/state/shared/tracking/shortSetup';
import { updateSelectedAccount } from '@/state/simplifiedRT';
import type { RentItem } from '@/state/types/rentRecords';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Redirect } from '@/ui/Routes';
import { UppercaseTitle } from '@/ui/Text';
import { FlowPage } from '@/ui/page/FlowPage';
import { createStyles, useTheme } from '@/ui/theme';
import { ChoiceCard } from '../../parts/ChoiceCard';
import { RentForm } from '../../parts/RentForm';
import { useFrame } from '../../parts/frames';
import { paymentFrequencyList, rent as texts } from '../../shortTexts';

const useStyles = createStyles((theme) => ({
  list: { gap: 12, marginBottom: 12 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.primaryVeryLight,
  },
}));

const frequencyKey = (rent: RentItem | null) => rent?.frequency && PAYMENT_FREQUENCY_DATA[rent.frequency];

const RentPaymentItem = ({ rent, ...choice }: { rent: RentItem; isChosen: boolean; onPress: () => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  const key = frequencyKey(rent);
  return (
    <ChoiceCard
      {...choice}
      icon={
        <View style={styles.badge}>
          <FontIcon name="key" size={20} color={theme.primary} />
        </View>
      }
      title={rent.name ?? ''}
      text={[formatValue(rent.amount, true), key && paymentFrequencyList[key]].filter(Boolean).join(' / ')}
    />
  );
};

/** A rent that the renter has told us before is tracked at once. */
export const UnusedRentList = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const frame = useFrame('/simplified-rt/property-list');
  const rents = useAppSelector((state) => state.simplifiedRT.unUsedRentData);
  const addressId = useAppSelector((state) => state.simplifiedRT.selectedAddress?.id);
  const [rentId, setRentId] = useState('');
  if (!addressId) return <Redirect to="/simplified-rt/select-address" />;

  const track = () => {
    rentTrackerLogs.rtSelectRentPayment();
    return dispatch(requestCreateRentTracking({ addressId, rentIds: [rentId] }));
  };
  const addAnother = async () => {
    await dispatch(resetRentData());
    dispatch(replace('/simplified-rt/tell-payment'));
  };
  return (
    <FlowPage
      {...frame}
      title={texts.rentPaymentListTitle}
      picture={picture}
      footer={<Button text={CTA.continue} disabled={!rentId} onPress={track} />}
    >
      <View role="radiogroup" aria-label={texts.connectedPayments} style={styles.list}>
        <UppercaseTitle>{texts.connectedPayments}</UppercaseTitle>
        {rents.map((rent) => (
          <RentPaymentItem key={rent.id} rent={rent} isChosen={rent.id === rentId} onPress={() => setRentId(rent.id)} />
        ))}
      </View>
      <Button
        type="secondary"
        height="medium"
        fontSize={14}
        icon="add-circle"
        text={texts.addAnotherPayment}
        onPress={addAnother}
      />
    </FlowPage>
  );
};

export const TellUsRentPayment = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame();
  const held = useAppSelector((state) => state.simplifiedRT.rentData);
  const hasAddress = useAppSelector((state) => Boolean(state.simplifiedRT.selectedAddress));
  if (!hasAddress) return <Redirect to="/simplified-rt/select-address" />;
  return (
    <RentForm
      {...frame}
      frequencies={paymentFrequencyList}
      notice={texts.thisNeedsToBeAsAccurate}
      initial={{
        amount: held?.amount,
        frequency: frequencyKey(held),
        paymentDay: held?.paymentDay,
        paidTo: held?.payee,
      }}
      buttonText={CTA.continue}
      onSubmit={(rent) => {
        rentTrackerLogs.rtTellUsPayment();
        dispatch(updateSelectedAccount());
        return dispatch(requestCreateRent({ ...rent, frequency: PAYMENT_FREQUENCY[rent.frequency] }));
      }}
    />
  );
};
