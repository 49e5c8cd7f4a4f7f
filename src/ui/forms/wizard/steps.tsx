import { use, useEffect } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '@/core/context';
import { Form } from '@/core/forms/Form';
import { destroyForm } from '@/core/forms/forms';
import type { FormErrors, FormName } from '@/core/forms/forms';
import type { DeepPartial } from '@/core/forms/values';
import { useAppDispatch } from '@/core/store';

/** One screen of a wizard. Its fields belong to the wizard's form; `useForm()` in it gives the way to submit the step. */
export type Step<Values> = {
  content: ReactNode;
  /** Takes the values of the whole form. May wait, and refuse by a `SubmissionError`: then the step stays. */
  onSubmit?: (values: Values) => unknown;
  /** What follows in place of the next step: the last one leads away. */
  onSuccess?: () => unknown;
  /** Checks the form in place of the wizard's own `validate`. */
  validate?: (values: Values) => FormErrors<Values> | undefined;
};

export type StepsProps<Values> = {
  form: FormName<Values>;
  initial?: DeepPartial<NoInfer<Values>>;
  validate?: (values: NoInfer<Values>) => FormErrors<NoInfer<Values>> | undefined;
  /** Keeps what was typed when the wizard closes, until `destroyForm`. */
  preventDestroy?: boolean;
};

type Moves = { next: () => void; prev: () => void; goToStep: (step: number) => void };

const MovesContext = createSharedContext<Moves | undefined>(undefined);

/** Ways to another step without submitting this one. */
export const useSteps = () => {
  const moves = use(MovesContext);
  if (!moves) throw new Error('There is no wizard around');
  return moves;
};

/** Drops the wizard's form when the wizard closes. */
export const useWizardForm = <Values,>({ form, preventDestroy }: StepsProps<Values>) => {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      if (!preventDestroy) dispatch(destroyForm(form));
    },
    [dispatch, form, preventDestroy],
  );
};

type Props<Values> = StepsProps<Values> & { step: Step<NoInfer<Values>>; index: number; moves: Moves };

/** The present step of a wizard. The values stay from step to step. */
export const CurrentStep = <Values,>({ form, initial, validate, step, index, moves }: Props<Values>) => (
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
  </MovesContext>
);
