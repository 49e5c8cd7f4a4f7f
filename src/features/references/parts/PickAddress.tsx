import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { changeField, selectFieldValue } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { months } from '@/core/texts/months';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { requestDeleteAddress } from '@/state/shared/addresses/actions';
import { getAddressesForAddressSelect } from '@/state/shared/addresses/selectors';
import { AddressChoice } from '@/ui/address/AddressChoice';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Heading } from '@/ui/Heading';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { FormPage } from '@/ui/page/FormPage';
import { P } from '@/ui/Text';
import { requestFreeLandlordAddresses } from '../actions';
import { forms } from '../forms';
import { LANDLORD_WIZARD_PATH } from '../paths';
import { address as texts, chooseOne } from '../texts';

const form = forms.createLandlord;
const styles = StyleSheet.create({ section: { gap: 12, paddingVertical: 20 } });

type DialogsProps = { id?: string; onClose: () => void; onDeleted: () => unknown };

/** An address's options, and the confirmation of deleting it. Open while there is an `id`. */
const AddressOptions = ({ id, onClose, onDeleted }: DialogsProps) => {
  const dispatch = useAppDispatch();
  const { deleteWarning } = useCreditCheckGuard();
  const [deletingId, setDeletingId] = useState<string>();
  const keep = () => setDeletingId(undefined);
  const ask = () => {
    onClose();
    setDeletingId(id);
  };
  const remove = async () => {
    if (deletingId) await dispatch(requestDeleteAddress(deletingId)).catch(reportUnexpected);
    keep();
    onDeleted();
  };
  return (
    <>
      <ConfirmationDialog
        label={texts.options}
        isVisible={id !== undefined}
        onRequestClose={onClose}
        onBackdropPress={onClose}
        buttons={[
          { text: CTA.delete, type: 'secondary', testID: 'address-delete', onPress: ask },
          { text: CTA.cancel, type: 'tertiary', testID: 'address-cancel', onPress: onClose },
        ]}
      />
      <ConfirmationDialog
        {...(deleteWarning ?? { title: texts.deleteTitle, text: texts.deleteText })}
        isVisible={deletingId !== undefined}
        onRequestClose={keep}
        withDivider
        buttons={[
          { text: texts.deleteIt, testID: 'yes-delete-button', onPress: remove },
          { text: CTA.cancel, type: 'tertiary', onPress: keep },
        ]}
      />
    </>
  );
};

/** The landlord wizard's first step: the addresses that have no reference yet. */
export const PickAddress = () => {
  const dispatch = useAppDispatch();
  const list = useLoad(requestFreeLandlordAddresses);
  const page = joinLoads(list, useGuardStatuses());
  const { confirmAdd } = useCreditCheckGuard();
  const addresses = useAppSelector((state) => state.landlordReference.freeAddresses);
  const chosenId = useAppSelector((state) => selectFieldValue(state, form, 'addressId'));
  const [optionsId, setOptionsId] = useState<string>();

  const isLoaded = !page.isLoading && !page.error;
  const isEmpty = isLoaded && addresses.length === 0;
  const search = () => dispatch(push(`/address-history/search${makeQuery({ callbackURL: LANDLORD_WIZARD_PATH })}`));
  const addAnother = async () => {
    if (await confirmAdd()) search();
  };
  // A choice that has been deleted since doesn't count.
  const isChosen = addresses.some(({ id }) => id === chosenId);
  const next = <SubmitButton text={CTA.next} testID="landlord-reference-next" disabled={!isChosen} />;
  return (
    <FormPage title={texts.title} text={isEmpty ? texts.empty : undefined} pageFooter={isLoaded && !isEmpty && next}>
      <Loadable {...page}>
        <View style={styles.section}>
          <Heading level={2} as={P}>
            {chooseOne}
          </Heading>
          {isEmpty ? (
            <Button text={texts.add} testID="landlord-reference-add-address" onPress={search} />
          ) : (
            <AddressChoice
              label={chooseOne}
              options={getAddressesForAddressSelect(addresses, months.short)}
              value={chosenId}
              onChange={(id) => dispatch(changeField(form, 'addressId', id))}
              onOptionsPress={setOptionsId}
              add={{ text: texts.add, testID: 'add-another-address', onPress: addAnother }}
              cardTestID="current-address-container"
              lineTestID="current-address-form"
            />
          )}
        </View>
      </Loadable>
      <AddressOptions id={optionsId} onClose={() => setOptionsId(undefined)} onDeleted={list.onRetry} />
    </FormPage>
  );
};
