import { silence, showFailure } from '../api/failures';
import type { AsyncAction, RootState } from '../store';
import { act, forget } from './state';
import type { FormState, ValidationResult } from './state';
import { getIn, firstErrorMessage } from './values';
import type { ValueAt, Path, DeepPartial, FormValues } from './values';

/*
 * Forms by their names, from anywhere. `Form` and `Field` are in ./Form.
 *
 *   export const address = formName<Address>('AddressDetails');
 *   dispatch(changeField(address, 'town', 'Ely'));
 *   const town = useAppSelector((state) => selectFieldValue(state, address, 'town'));
 *   const isValid = useAppSelector((state) => selectForm(state, address).isValid);
 *
 * A form exists while it is on screen, and longer with `isKept`. One that doesn't exist can be begun with
 * `initialiseForm`; everything else leaves it alone.
 */

declare const shape: unique symbol;

/** The name of a form, which carries the type of its values. */
export type FormName<Values = unknown, Extra = unknown> = string & {
  readonly [shape]: { values: Values; extra: Extra };
};

/** Names a form. `Extra` types what its `validate` says beside the errors of fields: `formName<SignUp, { passwordErrors: Rules }>('SignUp')`. */
export const formName = <Values extends object, Extra extends object = object>(name: string) =>
  name as FormName<Values, Extra>;

type Whole = ValidationResult | { [part: string]: unknown };
type FieldErrors<Values> = {
  [Key in keyof Values]?: Path<Values[Key]> extends never
    ? ValidationResult
    : ValidationResult | FieldErrors<NonNullable<Values[Key]>>;
};

/** What is wrong with a form: a text for each field; `true` or one blank for colour without words; `_error` for the form as a whole. */
export type FormErrors<Values> = FieldErrors<Values> & { _error?: ValidationResult };

/** Thrown by a form's `onSubmit` when the back end refuses. `_error` is shown until a value changes, a field's text holds the form back until that field does. */
export class SubmissionError<Values = { [field: string]: Whole }> extends Error {
  readonly errors: FormErrors<Values>;

  constructor(errors: FormErrors<Values>) {
    super('The form was refused');
    this.errors = errors;
    silence(this);
  }
}

/** Gives a form new starting values in place of all that it holds. */
export const initialiseForm = <Values>(form: FormName<Values>, initial: DeepPartial<NoInfer<Values>>) =>
  act('initialise', form, initial as FormValues);

export const changeField = <Values, Name extends Path<Values>>(
  form: FormName<Values>,
  name: Name,
  value: ValueAt<Values, Name> | undefined,
) => act('change', form, name, value);

/** Lets fields show their errors; without names, all that are on screen. A form that opens filled in does so from an effect inside it. */
export const touch = <Values>(form: FormName<Values>, ...names: Path<NoInfer<Values>>[]) => act('touch', form, names);

/** The opposite of `touch`; without names, for all fields. */
export const untouch = <Values>(form: FormName<Values>, ...names: Path<NoInfer<Values>>[]) =>
  act('untouch', form, names);

/** Finds something wrong from outside, as a submission would, in place of what was refused before. `{}` takes it back. */
export const setFormErrors = <Values>(form: FormName<Values>, errors: FormErrors<NoInfer<Values>>) =>
  act('refuse', form, errors as FormValues);

/** Back to the starting values. */
export const resetForm = (form: FormName) => act('reset', form);

export const destroyForm = (form: FormName) => act('destroy', form);

/** Drops every form that isn't on screen: what another renter typed is none of the next one's business. */
export const forgetForms = () => forget;

/** What can be read of a form. */
export type FormView<Values> = Pick<FormState, 'isValid' | 'isPristine' | 'isSubmitting' | 'error'> & {
  values?: Values;
  initial?: DeepPartial<Values>;
};

const absent: FormView<never> = { isValid: false, isPristine: true, isSubmitting: false };

/** A form as it stands. In a component select one value or one flag of it, or every keystroke draws that component. */
export const selectForm = <Values>(state: RootState, form: FormName<Values>) =>
  (state.form[form] ?? absent) as FormView<Values>;

export const selectFieldValue = <Values, Name extends Path<Values>>(
  state: RootState,
  form: FormName<Values>,
  name: Name,
) => getIn(state.form[form]?.values, name) as ValueAt<Values, Name> | undefined;

/** What is wrong with a field, shown or not; also what `validate` says under another key. */
export const selectFieldError = <Values, Extra, Name extends Path<Values> | (keyof Extra & string)>(
  state: RootState,
  form: FormName<Values, Extra>,
  name: Name,
) => {
  const entry = state.form[form];
  const error = entry?.own[name] || getIn(entry?.errors, name) || getIn(entry?.refused, name) || undefined;
  return error as (Name extends keyof Extra ? Extra[Name] : string | true) | undefined;
};

/** Whether a field shows its error. */
export const selectIsTouched = <Values>(state: RootState, form: FormName<Values>, name: Path<NoInfer<Values>>) =>
  state.form[form]?.touched[name] ?? false;

/** What a failed submission leaves in the form. Whoever has closed it meanwhile is told all the same. */
const refusalOf = (failure: unknown, isHere: boolean): FormValues => {
  if (!(failure instanceof SubmissionError)) return { _error: showFailure(failure) };
  const message = firstErrorMessage(failure.errors._error) ?? firstErrorMessage(failure.errors);
  if (!isHere && typeof message === 'string' && message.trim()) showFailure({ message });
  return failure.errors;
};

/**
 * Submits what is on screen, with the values of this moment: a value set in the same turn counts, and the caller may
 * close the screen at once. Never fails; answers whether it ended well with the form still there.
 */
export const submitForm =
  (form: FormName): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const read = () => getState().form[form];
    if (!read()?.rules.length || read()?.isSubmitting) return false;
    dispatch(act('leave', form));
    const entry = read();
    const rule = entry?.rules.at(-1);
    if (!entry?.isValid || !rule) return false;

    const submission = { values: entry.values };
    dispatch(act('begin', form, submission));
    const ruleNow = () =>
      read()?.submission === submission ? read()?.rules.find(({ id }) => id === rule.id) : undefined;
    try {
      const result = await rule.onSubmit?.(entry.values as never);
      const current = ruleNow();
      dispatch(act('end', form, submission));
      await current?.onSuccess?.(result as never);
      return current !== undefined;
    } catch (failure) {
      dispatch(act('end', form, submission, refusalOf(failure, ruleNow() !== undefined)));
      return false;
    }
  };
