import { useState } from 'react';
import { View } from 'react-native';
import { formatDateDashToSlash } from '@/core/dates';
import { selectFieldValue } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AddressForm } from '@/features/move-in/shared/AddressForm';
import { clearAddress, selectAddress } from '@/state/shared/addresses/actions';
import { PrimaryText } from '@/ui/Text';
import { AddressSearch } from '@/ui/address/AddressSearch';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { CalendarDialog } from '@/ui/forms/CalendarDialog';
import { Checkbox } from '@/ui/forms/Checkbox';
import { NestedField } from '@/ui/forms/NestedField';
import { NestedWrapper } from '@/ui/forms/NestedWrapper';
import { chooseMoveInDate } from '../actions';
import { rentalPreferencesForm } from '../form';
import { calendarDialog, moving as texts } from '../texts';
import { PreferencesField, YesNo, useAnswer } from './fields';

const MoveInDate = () => {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const date = useAppSelector((state) => selectFieldValue(state, rentalPreferencesForm, 'movingDate'));
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  return (
    <NestedWrapper>
      <NestedField
        title={texts.whenMoveInDate}
        placeholder={texts.datePlaceholder}
        data={formatDateDashToSlash(date)}
        onPress={open}
        onEdit={open}
      />
      <CalendarDialog
        {...calendarDialog}
        isVisible={isOpen}
        onClose={close}
        initialValue={date}
        onDateSelect={(day) => dispatch(chooseMoveInDate(day))}
      />
    </NestedWrapper>
  );
};

type Page = 'details' | 'search';

const MoveInAddress = () => {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState<Page>();
  const address = useAppSelector((state) => selectFieldValue(state, rentalPreferencesForm, 'movingAddress'));
  const close = () => setPage(undefined);
  // The address form shows the store's selected address, so select this one or none.
  const open = () => {
    dispatch(address ? selectAddress(address) : clearAddress());
    setPage(address ? 'details' : 'search');
  };
  const dialog = {
    onClose: close,
    withCustomHeader: null,
    scrollEnabled: false,
    iosKeyboardAvoidEnabled: false,
    withoutPaddingTop: true,
    withoutBottomPadding: true,
    withoutHorizontalPadding: true,
  };
  return (
    <NestedWrapper>
      <NestedField
        title={texts.whatAddress}
        placeholder={texts.addressPlaceholder}
        data={address?.postCode}
        onPress={open}
        onEdit={open}
      />
      <FullpageDialog
        {...dialog}
        label={texts.addressPlaceholder}
        isVisible={page === 'search'}
        content={<AddressSearch onBackPress={close} goToDetails={() => setPage('details')} />}
      />
      <FullpageDialog
        {...dialog}
        label={texts.whatAddress}
        isVisible={page === 'details'}
        content={
          <AddressForm
            formName={rentalPreferencesForm}
            fieldName="movingAddress"
            explicitAddressId={address?.id}
            shouldRemoveAddress
            whiteBackground
            onBackPress={close}
            onDonePress={close}
            onSearchPress={() => setPage('search')}
          />
        }
      />
    </NestedWrapper>
  );
};

const bills = Object.keys(texts.bills) as (keyof typeof texts.bills)[];

const Bills = () => (
  <NestedWrapper>
    <View role="group" aria-label={texts.billsSelectLabel}>
      <PrimaryText black style={{ marginBottom: 8 }}>
        {texts.billsSelectLabel}
      </PrimaryText>
      {bills.map((bill) => (
        <PreferencesField
          key={bill}
          name={`movingDetails.bills.${bill}` as const}
          control={Checkbox}
          label={texts.bills[bill]}
          labelBefore={false}
          noBorder
          minHeight={42}
          paddingVertical={4}
        />
      ))}
    </View>
  </NestedWrapper>
);

/** The questions about the move. */
export const MoveIn = () => {
  const knowsDate = useAnswer('movingDetails.knowDate');
  const knowsAddress = useAnswer('movingDetails.knowAddress');
  const hasBills = useAnswer('movingDetails.billsIncludedInRent');
  const isShared = useAnswer('movingDetails.sharedHousehold');
  return (
    <>
      <YesNo name="movingDetails.knowDate" title={texts.moveInDateLabel} id="date" />
      {knowsDate && <MoveInDate />}
      <YesNo name="movingDetails.knowAddress" title={texts.moveInAddressLabel} id="address" />
      {knowsAddress && <MoveInAddress />}
      {knowsDate && (
        <YesNo
          name="movingDetails.billsIncludedInRent"
          title={texts.billsLabel}
          id="bills-in-rent"
          noTestID="bills-in-rent-false"
        />
      )}
      {knowsDate && hasBills && <Bills />}
      <YesNo name="movingDetails.sharedHousehold" title={texts.sharedHousehold} id="sharedHouse" />
      {isShared && <YesNo name="movingDetails.leadTenant" title={texts.leadTenant} id="leadTenant" />}
    </>
  );
};
