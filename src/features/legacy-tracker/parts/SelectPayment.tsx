/*
 * Lets the renter pick the rent payment to track, or add one through a dialog that lies over the
 * page. There is no next button: picking a payment writes it to the wizard's form and submits the
 * form at once. The living situation loads along with the payments because the dialog needs it.
 */
import { useState } from 'react';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { changeField, submitForm } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { RentDialog } from '@/features/rent/shared/RentDialog';
import { RentSources } from '@/features/rent/shared/RentSources';
import { getLivingSituation } from '@/state/shared/rent/actions';
import { requestTrackingPayments } from '@/state/shared/tracking/legacy';
import { Loadable } from '@/ui/loading/Loadable';
import { FormPage } from '@/ui/page/FormPage';
import { SHORT_SETUP } from '../paths';
import { addTrackingForm as form } from '../rules';
import { selectPayment as texts } from '../texts';

/**
 * Kept outside the component, so the dialog gets the same object on each render and not new
 * initial values.
 */
const noName = { name: '', payee: '' };

export const SelectPayment = () => {
  const dispatch = useAppDispatch();
  const page = joinLoads(useLoad(getLivingSituation), useLoad(requestTrackingPayments));
  const rents = useAppSelector((state) => state.rentTracking.verifiedPayments);
  const { renter, homeowner } = useAppSelector((state) => state.livingSituation.data);
  const [isAdding, setAdding] = useState(false);
  const select = (id: string) => {
    // Has to come before the submit, which reads the form. The list is replaced, not extended:
    // picking `a` and later `b` leaves `['b']`.
    dispatch(changeField(form, 'rentIds', [id]));
    return dispatch(submitForm(form));
  };
  // Someone already stored as a renter needs no change, so `livingValues` stays undefined.
  // Otherwise renter is set to true and the homeowner answer is kept, with a missing one turned
  // into false.
  return (
    <FormPage title={texts.title} titleTestID="select-rent-payment-title" text={texts.text} hasBorderBottom={false}>
      <Loadable {...page}>
        <RentSources title={texts.card} items={rents} onSelect={select} onAddPress={() => setAdding(true)} />
      </Loadable>
      <RentDialog
        isVisible={isAdding}
        toggleModal={() => setAdding(false)}
        initialValues={noName}
        callbackUrl={SHORT_SETUP}
        livingValues={renter ? undefined : { renter: true, homeowner: homeowner ?? false }}
      />
    </FormPage>
  );
};
