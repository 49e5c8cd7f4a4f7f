/*
 * Renders the form in which a renter picks reasons and asks for a refund. The ticked boxes pass
 * through the validator, then go with the policy id to fetchRefundDepositData, and success leads
 * back to SERVICES_PATH. Declining calls hideForm instead, so the parent decides what takes the
 * form's place.
 */
import { View } from 'react-native';
import { Form, useForm } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FormPage } from '@/ui/page/FormPage';
import { fetchRefundDepositData } from '../actions';
import { SERVICES_PATH } from '../paths';
import { tickedOf } from '../rules';
import type { Checks } from '../rules';
import { cancellation as texts } from '../texts';
import { CheckList } from './CheckList';

const form = formName<Checks>('CancelDfiPayForm');

/**
 * An empty values object gives no error, so the message doesn't greet the renter on opening; the
 * pristine check in Buttons holds back the submit in that state. Once values has a key but
 * tickedOf finds nothing ticked, as with { a: false }, the message appears.
 */
const validateCancellationChecks = (values: Partial<Checks>) => ({
  _error: Object.keys(values).length > 0 && tickedOf(values).length === 0 && texts.oneRequired,
});

/**
 * Kept as a component of its own because useForm reads the enclosing form, and CancelDfiPayForm
 * renders that form rather than sitting inside it. The second button is disabled during the submit
 * so that the form can't be hidden while the request is under way.
 */
const Buttons = ({ hideForm }: { hideForm: () => void }) => {
  const { isPristine, isSubmitting } = useForm();
  return (
    <>
      <SubmitButton text={CTA.cancel} disabled={isPristine} />
      <Button type="tertiary" text={CTA.no} disabled={isSubmitting} onPress={hideForm} />
    </>
  );
};

/** Asks for the refund of a paid policy. */
export const CancelDfiPayForm = ({ id, hideForm }: { id: string; hideForm: () => void }) => {
  const dispatch = useAppDispatch();
  return (
    <Form
      name={form}
      validate={validateCancellationChecks}
      onSubmit={(checks) => dispatch(fetchRefundDepositData(id, checks))}
      onSuccess={() => dispatch(backTo(SERVICES_PATH))}
    >
      <FormPage
        title={texts.title}
        text={texts.description}
        hasBorderBottom={false}
        beforeContent={<View style={{ height: constants.statusbarHeight }} />}
        footer={<Buttons hideForm={hideForm} />}
      >
        <CheckList labels={texts.checks} />
      </FormPage>
    </Form>
  );
};
