import { silence, showFailure } from '../api/failures';
import { trackWork } from '../api/sentWork';
import { errorsSoFar } from '../errorToasts';
import { currentPage } from '../navigation/history';
import type { AsyncAction, RootState, Thunk } from '../store';
import { act, forget } from './state';
import type { FormState, ValidationResult } from './state';
import { getIn, firstErrorMessage } from './values';
import type { ValueAt, Path, DeepPartial, FormValues } from './values';

/*
 * Actions and selectors that address a form by name. `Form` and `Field` are in ./Form.
 *
 *   export const address = formName<Address>('AddressDetails');
 *   dispatch(changeField(address, 'town', 'Ely'));
 *   const town = useAppSelector((state) => selectFieldValue(state, address, 'town'));
 *   const isValid = useAppSelector((state) => selectForm(state, address).isValid);
 *
 * A form exists while it is mounted, or longer with `isKept`. One that doesn't exist can be created with
 * `initialiseForm`; all other actions ignore it.
 */

declare const shape: unique symbol;

/** A form's name, branded with the type of its values. */
export type FormName<Values = unknown, Extra = unknown> = string & {
  readonly [shape]: { values: Values; extra: Extra };
};

/**
 * Creates a form name. `Extra` types any non-field keys that `validate` returns: `formName<SignUp, { passwordErrors:
 * Rules }>('SignUp')`.
 */
export const formName = <Values extends object, Extra extends object = object>(name: string) =>
  name as FormName<Values, Extra>;

type Whole = ValidationResult | { [part: string]: unknown };
type FieldErrors<Values> = {
  [Key in keyof Values]?: Path<Values[Key]> extends never
    ? ValidationResult
    : ValidationResult | FieldErrors<NonNullable<Values[Key]>>;
};

/** A message per field, and `_error` for the whole form. `true` or " " marks a field invalid without a message. */
export type FormErrors<Values> = FieldErrors<Values> & { _error?: ValidationResult };

/**
 * Throw from `onSubmit` when the back end rejects the values. `_error` shows until any value changes; a field's error
 * blocks submission until that field changes.
 */
export class SubmissionError<Values = { [field: string]: Whole }> extends Error {
  readonly errors: FormErrors<Values>;

  constructor(errors: FormErrors<Values>) {
    super('The form was refused');
    this.errors = errors;
    silence(this);
  }
}

/** Resets a form to new initial values. */
export const initialiseForm = <Values>(form: FormName<Values>, initial: DeepPartial<NoInfer<Values>>) =>
  act('initialise', form, initial as FormValues);

export const changeField = <Values, Name extends Path<Values>>(
  form: FormName<Values>,
  name: Name,
  value: ValueAt<Values, Name> | undefined,
) => act('change', form, name, value);

/**
 * Marks fields as touched, so that their errors show; without names, all mounted fields. For a prefilled form, dispatch
 * it from an effect inside the form.
 */
export const touch = <Values>(form: FormName<Values>, ...names: Path<NoInfer<Values>>[]) => act('touch', form, names);

/** Sets submission errors from outside, replacing the previous ones. `{}` clears them. */
export const setFormErrors = <Values>(form: FormName<Values>, errors: FormErrors<NoInfer<Values>>) =>
  act('refuse', form, errors as FormValues);

/** Removes one submission error and keeps the others. */
export const clearFormError =
  (form: FormName, key: string): Thunk =>
  (dispatch, getState) => {
    const refused = getState().form[form]?.refused;
    if (refused?.[key]) dispatch(act('refuse', form, { ...refused, [key]: undefined }));
  };

/** Restores the initial values. */
export const resetForm = (form: FormName) => act('reset', form);

export const destroyForm = (form: FormName) => act('destroy', form);

/** Drops every unmounted form, so that the next renter can't see what the last one typed. */
export const forgetForms = () => forget;

/** Call before the app itself takes the page away: its forms get their values back when it reopens, except passwords. */
export const keepDrafts = (): Thunk => (dispatch, getState) => {
  for (const form of Object.keys(getState().form)) dispatch(act('keepDraft', form, currentPage()));
};

/** The public part of a form's state. */
type FormView<Values> = Pick<FormState, 'isValid' | 'isPristine' | 'isSubmitting' | 'error'> & {
  values?: Values;
  initial?: DeepPartial<Values>;
};

const absent: FormView<never> = { isValid: false, isPristine: true, isSubmitting: false };

/** A form's state. In components, select a single value or flag, or every keystroke causes a re-render. */
export const selectForm = <Values>(state: RootState, form: FormName<Values>) =>
  (state.form[form] ?? absent) as FormView<Values>;

export const selectFieldValue = <Values, Name extends Path<Values>>(
  state: RootState,
  form: FormName<Values>,
  name: Name,
) => getIn(state.form[form]?.values, name) as ValueAt<Values, Name> | undefined;

/** A field's error, touched or not. Also reads the extra keys that `validate` returns. */
export const selectFieldError = <Values, Extra, Name extends Path<Values> | (keyof Extra & string)>(
  state: RootState,
  form: FormName<Values, Extra>,
  name: Name,
) => {
  const entry = state.form[form];
  const error = entry?.own[name] || getIn(entry?.errors, name) || getIn(entry?.refused, name) || undefined;
  return error as (Name extends keyof Extra ? Extra[Name] : string | true) | undefined;
};

export const selectIsTouched = <Values>(state: RootState, form: FormName<Values>, name: Path<NoInfer<Values>>) =>
  state.form[form]?.touched[name] ?? false;

/** The form errors for a failed submission. If the form has unmounted, shows a toast instead. */
const refusalOf = (failure: unknown, isHere: boolean): FormValues => {
  if (!(failure instanceof SubmissionError)) return { _error: showFailure(failure) };
  const message = firstErrorMessage(failure.errors._error) ?? firstErrorMessage(failure.errors);
  if (!isHere && typeof message === 'string' && message.trim()) showFailure({ message });
  return failure.errors;
};

type SubmitButton = { form: string; press?: () => unknown };
const submitButtons = new Set<SubmitButton>();

/** Makes Enter in a form's fields do what its button does; without `press`, the button is disabled or busy. */
export const addSubmitButton = (button: SubmitButton) => {
  submitButtons.add(button);
  return () => void submitButtons.delete(button);
};

const submitNow =
  (form: FormName): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const read = () => getState().form[form];
    if (!read()?.rules.length || read()?.isSubmitting) return false;
    dispatch(act('leave', form));
    const entry = read();
    const rule = entry?.rules.at(-1);
    if (!entry?.isValid || !rule) {
      dispatch(act('fail', form));
      return false;
    }

    const hideEarlierErrors = errorsSoFar();
    const submission = { values: entry.values };
    dispatch(act('begin', form, submission));
    const ruleNow = () =>
      read()?.submission === submission ? read()?.rules.find(({ id }) => id === rule.id) : undefined;
    try {
      const result = await rule.onSubmit?.(entry.values as never);
      hideEarlierErrors();
      const current = ruleNow();
      dispatch(act('end', form, submission));
      await current?.onSuccess?.(result as never);
      return current !== undefined;
    } catch (failure) {
      const isMounted = ruleNow() !== undefined;
      dispatch(act('end', form, submission, refusalOf(failure, isMounted)));
      if (isMounted) dispatch(act('fail', form));
      return false;
    }
  };

/**
 * Submits the mounted form with the store's current values, so a value set in the same tick counts and the caller may
 * unmount the form right away. Never rejects; resolves to true if it succeeded with the form still mounted.
 */
export const submitForm =
  (form: FormName): AsyncAction<boolean> =>
  (dispatch) =>
    trackWork(() => dispatch(submitNow(form)));

/** For Enter in a field: presses the form's submit button. While that is disabled or busy, only the errors show. */
export const submitByEnter =
  (form: FormName): Thunk =>
  (dispatch) => {
    const button = [...submitButtons].filter((other) => other.form === form).at(-1);
    if (!button) void dispatch(submitForm(form));
    else if (button.press) button.press();
    else dispatch(touch(form));
  };
