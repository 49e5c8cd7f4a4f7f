/*
 * Lets the renter choose the address whose rent will be tracked, and keeps the choice as
 * `addressId` in the form that the wizard's steps share. The available address and the statuses
 * for the credit check guard load side by side and are joined into one page state. Once an address
 * is on offer it is written to the form, so the renter can go on without tapping it. Adding
 * another address clears the choice and leaves for the address history, with the wizard as the way
 * back.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { formatAddressDate } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import { changeField, selectFieldValue } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { months } from '@/core/texts/months';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { requestAvailableTrackingAddress } from '@/state/shared/tracking/legacy';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { AddressChoice } from '@/ui/address/AddressChoice';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { FormPage } from '@/ui/page/FormPage';
import { createStyles } from '@/ui/theme';
import { WIZARD } from '../paths';
import { addTrackingForm as form } from '../rules';
import { selectAddress as texts } from '../texts';

/**
 * The minimum height holds the space while the address loads, so the page moves less when it
 * arrives.
 */
const useStyles = createStyles(() => ({ list: { minHeight: 198, paddingVertical: 20 }, empty: { gap: 12 } }));

/** While it is set, the wizard reopens on its second step. */
const setAddressId = (id?: string) => changeField(form, 'addressId', id);

export const SelectAddress = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = joinLoads(useLoad(requestAvailableTrackingAddress), useGuardStatuses());
  const { confirmAdd } = useCreditCheckGuard();
  const stored = useAppSelector((state) => state.rentTracking.address);
  const selectedId = useAppSelector((state) => selectFieldValue(state, form, 'addressId'));
  // The store can still hold an address from an earlier visit. Until the load succeeds it counts
  // as none, or an outdated address would be selected and the next button enabled too early.
  const address = page.isLoading || page.error ? null : stored;
  const offeredId = address?.id;
  // Depends on the id and not on the address object, so a reload that brings the same address in a
  // new object doesn't write the field again. A different id does replace the choice.
  useEffect(() => {
    if (offeredId) dispatch(setAddressId(offeredId));
  }, [dispatch, offeredId]);

  const add = async () => {
    // Asked before anything changes: if the renter declines, both the choice and the page stay as
    // they are.
    if (!(await confirmAdd())) return;
    // A kept id would reopen the wizard on its second step when the renter comes back, past the
    // choice of the address just added.
    dispatch(setAddressId(undefined));
    dispatch(push(`/address-history/add${makeQuery({ callbackURL: WIZARD })}`));
  };
  return (
    <FormPage
      title={texts.title}
      titleTestID="add-rent-tracking-title"
      text={texts.text}
      pageFooter={<SubmitButton text={CTA.next} testID="rent-tracking-next-button" disabled={!offeredId} />}
    >
      <View style={styles.list}>
        <Loadable {...page}>
          {address ? (
            <AddressChoice
              label={texts.title}
              options={[
                {
                  id: address.id,
                  title: texts.current,
                  addressLine: addressToString(address),
                  addressDate: texts.since(formatAddressDate(address, months.short)),
                },
              ]}
              value={selectedId}
              onChange={(id) => dispatch(setAddressId(id))}
              lineTestID="current-address-form"
              add={{ text: CTA.addAnother, onPress: add, testID: 'add-another-address' }}
            />
          ) : (
            <View style={styles.empty}>
              <Heading level={2} as={PrimaryText} dark align="center">
                {texts.emptyTitle}
              </Heading>
              <P align="center">{texts.emptyText}</P>
              <Button type="secondary" text={texts.add} testID="add-address-button" onPress={add} />
            </View>
          )}
        </Loadable>
      </View>
    </FormPage>
  );
};
