/*
 * Edits or deletes the saved address that ConfirmDetailPage put in the store. The entry is turned
 * into form values, checked by `validateEdit`, and combined with the entered values again before
 * the request is sent. Saving and deleting both end by going back to the confirmation, but only
 * after they succeed. The footer blocks either action while the other is running.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestDeleteAddress, requestEditAddress } from '@/state/shared/addresses/actions';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { AddressFields } from '@/ui/address/AddressFields';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import { toEditedAddress, toEditValues, validateEdit } from '../editAddress';
import type { EditValues } from '../editAddress';
import { backToConfirm, closeSetup, CONFIRM } from '../navigation';
import { address as texts } from '../texts';

/**
 * The same name goes to Form and to AddressFields, which ties the fields to this form's values.
 */
const form = formName<EditValues>('EditAddressUi');

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 16,
  },
  done: { flex: 1 },
});

/**
 * The step back follows only a successful deletion. A rejection skips it, so the renter stays on
 * the form, and reaches the caller through the returned promise.
 */
const removeAddress =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(requestDeleteAddress(id));
    dispatch(backToConfirm());
  };

const Footer = ({ addressId }: { addressId: string }) => {
  const dispatch = useAppDispatch();
  // No form is named here, so Footer relies on being rendered inside the Form; that is why it is a
  // component of its own and not part of the page's body.
  const { isSubmitting } = useForm();
  const [isRemoving, setRemoving] = useState(false);
  const remove = () => {
    // Set before the request so that Done is disabled while the deletion runs. The `finally`
    // clears it after a failure too, which makes both buttons usable again.
    setRemoving(true);
    return dispatch(removeAddress(addressId)).finally(() => setRemoving(false));
  };
  return (
    <>
      <TouchableIcon
        icon="trash"
        size={24}
        ph={10}
        pv={10}
        label={CTA.delete}
        testID="delete-btn"
        disabled={isSubmitting}
        isLoading={isRemoving}
        onPress={remove}
      />
      <View style={styles.done}>
        <SubmitButton text={CTA.done} testID="done-btn" disabled={isRemoving} />
      </View>
    </>
  );
};

export default function EditAddressPage() {
  const dispatch = useAppDispatch();
  const entry = useAppSelector((state) => state.kestrumCredit.kestrumCreditEditAddress);
  // Only a saved address has an id to edit. With no entry, as when the path is opened directly, or
  // with one that was searched for but not yet added, the renter is sent to the confirmation.
  if (!entry?.id) return <Redirect to={CONFIRM} />;
  // A separate constant keeps the narrowed type, which TypeScript would not carry into the submit
  // callback for `entry.id`.
  const addressId = entry.id;
  // Given to both Form and AddressFields, so that they start from the same values.
  const initial = toEditValues(entry);
  return (
    <Form
      name={form}
      initial={initial}
      validate={validateEdit}
      onSubmit={(values: EditValues) =>
        dispatch(requestEditAddress({ addressId, address: toEditedAddress(entry, values) }))
      }
      onSuccess={() => dispatch(backToConfirm())}
    >
      <FlowPage
        title={texts.edit}
        onClose={() => dispatch(closeSetup())}
        closeTestID="x-close-btn"
        footer={<Footer addressId={addressId} />}
      >
        <MonthYearPicker
          title={texts.since}
          monthName="startMonth"
          yearName="startYear"
          monthTestID="movin-check-month"
          yearTestID="movin-check-year"
          pastYearsAmount={70}
          mt={0}
          mb={0}
        />
        <View style={styles.head}>
          <Heading level={2} as={PrimaryText} dark>
            {texts.details}
          </Heading>
          <P small>{texts.required}</P>
        </View>
        <AddressFields form={form} initial={initial} />
      </FlowPage>
    </Form>
  );
}
