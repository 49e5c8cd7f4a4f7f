import { useState } from 'react';
import type { ReactNode } from 'react';
import { Form, useForm, useSubmitByEnter } from '@/core/forms/Form';
import type { FormErrors, FormName } from '@/core/forms/forms';
import type { DeepPartial } from '@/core/forms/values';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { StepFormButton } from '@/ui/Button';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { FormError } from '@/ui/forms/FormError';
import { Message } from '@/ui/Message';

/** The props that the name, birth date and phone forms share. */
export type DetailFormProps = {
  buttonText: string;
  buttonTestID?: string;
  /** Disables the button until a value has changed. */
  requiresChange?: boolean;
  /** Warns if the change would invalidate a credit check. */
  isGuarded?: boolean;
  /** Shown under the fields if the credit check has passed. */
  warning?: string;
  /** Called after the save, or when the renter backs out of the warning on arrival. Goes back by default. */
  onDone?: () => unknown;
  /** Places the fields and the button in the caller's page. */
  children: (parts: { fields: ReactNode; button: ReactNode }) => ReactNode;
};

type Props<Values> = DetailFormProps & {
  name: FormName<Values>;
  initial: DeepPartial<Values>;
  validate: (values: Values) => FormErrors<Values>;
  save: (values: Values) => AsyncAction;
  fields: ReactNode;
  errorTestID?: string;
};

type ButtonProps = Pick<DetailFormProps, 'buttonText' | 'buttonTestID' | 'requiresChange'> & { isSaving: boolean };

const SaveButton = ({ buttonText, buttonTestID, requiresChange, isSaving }: ButtonProps) => {
  const { isValid, isPristine, submit } = useForm();
  const isUnchanged = Boolean(requiresChange && isPristine);
  useSubmitByEnter(submit, isUnchanged || isSaving);
  useBusyLock(isSaving);
  return (
    <StepFormButton
      text={buttonText}
      testID={buttonTestID}
      disabled={!isValid || isUnchanged}
      // Not the form's `isSubmitting`, which is also true while the guard waits for an answer.
      loading={isSaving}
      onPress={() => void submit()}
    />
  );
};

/** Edits one detail of the account, and leaves only once it is saved. */
export const DetailForm = <Values extends object>(props: Props<Values>) => {
  const { name, initial, validate, save, fields, errorTestID, isGuarded, warning, onDone, children, ...button } = props;
  const dispatch = useAppDispatch();
  const [isSaving, setSaving] = useState(false);
  const leave = onDone ?? (() => dispatch(goBack()));
  const guard = useCreditCheckGuard({ onDiscardOnArrival: isGuarded ? leave : undefined });

  const submit = (values: Values) => {
    const send = () => {
      setSaving(true);
      return dispatch(save(values)).finally(() => setSaving(false));
    };
    return isGuarded ? guard.guardSave(send) : send().then(() => true);
  };

  return (
    <Form
      name={name}
      initial={initial}
      validate={validate}
      onSubmit={submit}
      onSuccess={(isSaved) => isSaved && leave()}
    >
      {children({
        fields: (
          <>
            {fields}
            <FormError testID={errorTestID} mt={-16} mb={20} />
            {guard.isPassed && warning ? <Message type="warn" text={warning} /> : null}
          </>
        ),
        button: <SaveButton {...button} isSaving={isSaving} />,
      })}
    </Form>
  );
};
