/*
 * Asks whether the renter has rented lately and branches on the answer. Submitting does not
 * navigate by itself: it returns a navigation action, which the form hands to onSuccess to be
 * dispatched.
 */
import { Field, Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo, goBack, push, replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { isRequired } from '@/core/validation/fieldValidators';
import { useLastKnownStatuses } from '@/state/shared/statuses/useLastKnownStatuses';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { FormPage } from '@/ui/page/FormPage';
import { notLivingInUk } from '../actions';
import { LANDLORD_WIZARD_PATH, successPath } from '../paths';
import { chooseOne, entry, landlordForms as texts } from '../texts';

type Answer = { hasRented?: string };

const form = formName<Answer>('startLandlordReference');

export default function StartLandlordReference() {
  const dispatch = useAppDispatch();
  // False as long as no statuses are known. An earlier "no" is preselected; otherwise nothing is,
  // and the required check asks for an answer.
  const hasDeclared = useLastKnownStatuses()?.landlordReferenceState?.status === 'NOT_RENT';
  // "yes" saves nothing and opens the wizard on top of this screen, so going back returns to the
  // question.
  const submit = async ({ hasRented }: Answer) => {
    if (hasRented === 'yes') return push(LANDLORD_WIZARD_PATH);
    // Awaited before the move is returned: if saving fails, the success page is not reached.
    await dispatch(notLivingInUk());
    return replace(successPath('landlord', 'NOT_SUPPLY'));
  };
  return (
    <Form
      name={form}
      initial={hasDeclared ? { hasRented: 'no' } : undefined}
      onSubmit={submit}
      onSuccess={(move) => dispatch(move)}
    >
      <ConnectedDialogHeader title={entry.landlord.pageTitle} options={{ goBack, onClose: () => backTo('/home') }} />
      <ProgressBar progress={10} label={entry.landlord.pageTitle} />
      <FormPage title={texts.hasRented} pageFooter={<SubmitButton text={CTA.next} testID="landlord-reference-next" />}>
        <Field name="hasRented" control={RadioGroup} label={chooseOne} options={texts.answers} checks={[isRequired]} />
      </FormPage>
    </Form>
  );
}
