import { use, useEffect } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '@/core/context';
import { Form, useForm } from '@/core/forms/Form';
import { clearFormError, destroyForm } from '@/core/forms/forms';
import type { FormErrors, FormName } from '@/core/forms/forms';
import type { DeepPartial } from '@/core/forms/values';
import { useAppDispatch } from '@/core/store';
import { Shield } from '@/ui/Shield';

/** A wizard step. Its fields belong to the wizard's form; `useForm().submit` submits the step. */
export type Step<Values> = {
  content: ReactNode;
  /** Receives all form values. May be async; throw a `SubmissionError` to stay on the step. */
  onSubmit?: (values: Values) => unknown;
  /** Runs instead of advancing; the last step navigates away here. */
  onSuccess?: () => unknown;
  /** Replaces the wizard's `validate` for this step. */
  validate?: (values: Values) => FormErrors<Values> | undefined;
};

export type StepsProps<Values> = {
  form: FormName<Values>;
  initial?: DeepPartial<NoInfer<Values>>;
  validate?: (values: NoInfer<Values>) => FormErrors<NoInfer<Values>> | undefined;
  /** Keeps the values after the wizard unmounts, until `destroyForm`. */
  preventDestroy?: boolean;
};

type Moves = { next: () => void; prev: () => void; goToStep: (step: number) => void };

const MovesContext = createSharedContext<Moves | undefined>(undefined);

/** Moves to another step without submitting. */
export const useSteps = () => {
  const moves = use(MovesContext);
  if (!moves) throw new Error('There is no wizard around');
  return moves;
};

/** The wizard's form, which is destroyed on unmount. */
export const useWizardForm = <Values,>({ form, preventDestroy }: StepsProps<Values>) => {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      if (!preventDestroy) dispatch(destroyForm(form));
    },
    [dispatch, form, preventDestroy],
  );
  return useForm(form as FormName);
};

type Props<Values> = StepsProps<Values> & { step: Step<NoInfer<Values>>; index: number; moves: Moves };

/** The current step of a wizard. Values persist across steps. */
export const CurrentStep = <Values,>({ form, initial, validate, step, index, moves }: Props<Values>) => {
  const dispatch = useAppDispatch();
  // A step's error says nothing about the others.
  useEffect(() => () => dispatch(clearFormError(form as FormName, '_error')), [dispatch, form, index]);
  return (
    <MovesContext value={moves}>
      <Form
        key={index}
        name={form}
        isKept
        initial={initial}
        validate={step.validate ?? validate}
        onSubmit={step.onSubmit}
        onSuccess={step.onSuccess ?? moves.next}
      >
        {step.content}
      </Form>
      <Shield key={`shield-${index}`} />
    </MovesContext>
  );
};
