import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { addressToString } from '@/core/domain/formatAddress';
import { nextMoveDate } from '@/core/domain/whyJoined';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { AddressItem } from '@/features/address-history/shared/AddressItem';
import * as api from '@/state/shared/moving/api';
import { getPersonalInfo } from '@/state/shared/session/api';
import { Button } from '@/ui/Button';
import { LongShield } from '@/ui/Shield';
import { Caption } from '@/ui/Text';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { FlowPage } from '@/ui/page/FlowPage';
import { useWindowFit } from '@/ui/useWindowFit';
import { moveInDateDetails as texts } from '../texts';
import { DetailRow, RowFailure } from './DetailRow';
import { Reminder } from './Reminder';
import { StartDateRow } from './StartDateRow';

type Props = { onSubmit: () => Promise<unknown>; onClose: () => unknown };

const styles = StyleSheet.create({
  address: { marginTop: 20 },
  footer: { flex: 1, alignItems: 'center', gap: 10 },
  scrolling: { marginTop: 24 },
  consent: { maxWidth: 450 },
});

const readPhone = async () => (await getPersonalInfo()).phone ?? '';
const readAddress = async () => (await api.getMoveInAddress()).address;
const readDate = async () => nextMoveDate((await api.getWhyChooseDovrel()).moveInDate);
const readTenancy = async () => {
  const hasBills = (await api.getRenterMovingDetails()).movingDetails?.billsIncludedInRent;
  if (typeof hasBills !== 'boolean') return undefined;
  return hasBills ? texts.billsIncluded : texts.billsNotIncluded;
};

/** What Just Move In needs. Each detail is saved where it is entered, so the submission has no body. */
export const Submit = ({ onSubmit, onClose }: Props) => {
  const dispatch = useAppDispatch();
  // The consent would fill much of a small window.
  const { hasLargeText } = useWindowFit();
  const phone = useAsync(readPhone);
  const savedDate = useAsync(readDate);
  const tenancy = useAsync(readTenancy);
  const address = useAsync(readAddress);
  const [pickedDate, setPickedDate] = useState<string>();
  const date = pickedDate ?? savedDate.value;
  const home = address.value;
  const open = (to: string) => () => dispatch(push(to));

  const footer = (
    <View style={styles.footer}>
      <Caption align="center" style={styles.consent}>
        {texts.consent}
      </Caption>
      <Button
        text={texts.continueToNextStep}
        testID="submit-btn"
        disabled={!(phone.value && date && tenancy.value && home)}
        onPress={onSubmit}
      />
      <LongShield />
    </View>
  );
  return (
    <FlowPage title={texts.title} message={{ text: texts.message }} onClose={onClose} footer={!hasLargeText && footer}>
      <DetailRow
        {...texts.phone}
        value={phone.value}
        load={phone}
        testID="phone-field"
        onPress={open('/account/settings/edit/phone?redirectTo=moveInDetails')}
      />
      <StartDateRow date={date} load={savedDate} onSaved={setPickedDate} />
      <DetailRow
        {...texts.tenancy}
        value={tenancy.value}
        load={tenancy}
        testID="tenancy-details-field"
        onPress={open('/move-in/tenancy-details')}
      />
      {address.error ? (
        <RowFailure label={texts.address.title} load={address} />
      ) : (
        <SourceCard
          {...texts.address}
          component={AddressItem}
          sources={
            home ? [{ title: addressToString(home), onPress: open(path('/move-in/address/:id', { id: home.id })) }] : []
          }
          isLoading={address.isLoading}
          btnTextInitial={CTA.add}
          onAddBtnTestID="add-another-address"
          onAddPress={open('/move-in/address-search')}
          style={styles.address}
        />
      )}
      <Reminder />
      {hasLargeText && <View style={styles.scrolling}>{footer}</View>}
    </FlowPage>
  );
};
