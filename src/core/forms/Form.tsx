import { use, useEffect, useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '../context';
import { currentPage } from '../navigation/history';
import { useAppDispatch, useAppSelector, useAppStore } from '../store';
import { FocusFirstError } from './FocusFirstError';
import { FormElement } from './FormElement';
import { addSubmitButton, selectFieldValue, selectForm, selectIsTouched, submitByEnter, submitForm } from './forms';
import type { FormErrors, FormName } from './forms';
import { act, messageFor } from './state';
import type { FieldRule, FormRule, ValidationResult } from './state';
import { getIn, sameFormValues } from './values';
import type { ValueAt, Path, DeepPartial, FormValues } from './values';

/*
 * The form components. Everything that takes a form's name, such as `changeField`, is in ./forms.
 *
 *   const AddressField = fieldOf<Address>();
 *
 *   <Form name={address} initial={saved} validate={checkAddress}
 *     onSubmit={(values) => dispatch(saveAddress(values))} onSuccess={() => dispatch(goBack())}>
 *     <Loadable isLoading={isLoading}>
 *       <AddressField name="town" control={Input} label={texts.town} checks={[isRequired]} formatOnBlur={trim} />
 *     </Loadable>
 *     <DoneButton />     // const { isValid, isSubmitting, error, submit } = useForm();
 *   </Form>
 *
 * A wizard: one name, a key for each step, and `destroyForm(rent)` when it closes.
 *
 *   {step === 1
 *     ? <Form key="1" name={rent} isKept onSubmit={findPayments} onSuccess={() => setStep(2)}>…</Form>
 *     : <Form key="2" name={rent} isKept onSubmit={savePayments} onSuccess={close}>…</Form>}
 */

const FormContext = createSharedContext<FormName<FormValues> | undefined>(undefined);

const useFormName = (given?: FormName) => {
  const around = use(FormContext);
  const form = given ?? around;
  if (!form) throw new Error("There is no form here: put it inside a Form, or give the form's name");
  return form as FormName<FormValues>;
};

type FormProps<Values, Extra, Result> = {
  name: FormName<Values, Extra>;
  /** Initial values. If they change while mounted, only unchanged fields are updated. */
  initial?: DeepPartial<NoInfer<Values>>;
  /**
   * Keeps the values after unmount, until `destroyForm`. A kept form applies `initial` only if it has no initial values
   * yet.
   */
  isKept?: boolean;
  /** Shows a field's error as soon as it is edited. */
  isTouchedOnEdit?: boolean;
  /** The fields' `onEdit` saves them. It is then also called for an edit that comes back from a draft or a kept form. */
  isAutosaved?: boolean;
  /** Form-level validation. Only `_error` and errors of mounted fields block submission. */
  validate?: (values: NoInfer<Values>) => (FormErrors<NoInfer<Values>> & Partial<NoInfer<Extra>>) | undefined;
  /** Sends the values. May throw a `SubmissionError`. */
  onSubmit?: (values: NoInfer<Values>) => Result;
  /** Called after a successful submission, if the form is still mounted. */
  onSuccess?: (result: Awaited<NoInfer<Result>>) => unknown;
  children?: ReactNode;
};

/** A form backed by `state.form`. Put loaders inside it, so that it stays mounted while they show. */
export const Form = <Values, Extra, Result>({
  name,
  initial,
  isKept = false,
  isTouchedOnEdit = false,
  isAutosaved = false,
  validate,
  onSubmit,
  onSuccess,
  children,
}: FormProps<Values, Extra, Result>) => {
  const id = useId();
  const dispatch = useAppDispatch();
  const [opened, setOpened] = useState<string>();

  useLayoutEffect(() => {
    const rule = {
      id,
      page: currentPage(),
      isKept,
      isTouchedOnEdit,
      isAutosaved,
      initial,
      validate,
      onSubmit,
      onSuccess,
    } as FormRule;
    dispatch(act('mountForm', name, rule));
    setOpened(name);
  }, [dispatch, name, id, isKept, isTouchedOnEdit, isAutosaved, initial, validate, onSubmit, onSuccess]);

  // Not a layout effect: React cleans those up while Suspense hides the page, which would reset the form.
  useEffect(
    () => () => {
      dispatch(act('unmountForm', name, id));
    },
    [dispatch, name, id],
  );

  // Render the fields only once the store entry exists, so that their first render has their values.
  return (
    opened === name && (
      <FormContext value={name as FormName<FormValues>}>
        <FormElement name={name}>{children}</FormElement>
        <FocusFirstError form={name} />
      </FormContext>
    )
  );
};

/** The state and `submit` of the enclosing form, or of the named one. */
export const useForm = (name?: FormName) => {
  const form = useFormName(name);
  const dispatch = useAppDispatch();
  return {
    isValid: useAppSelector((state) => selectForm(state, form).isValid),
    isPristine: useAppSelector((state) => selectForm(state, form).isPristine),
    isSubmitting: useAppSelector((state) => selectForm(state, form).isSubmitting),
    /** The form-level error. */
    error: useAppSelector((state) => selectForm(state, form).error),
    submit: () => dispatch(submitForm(form)),
    /** For a field's Enter key: presses the submit button, unless that is disabled or busy. */
    submitByEnter: () => dispatch(submitByEnter(form)),
  };
};

/** For a form's submit button: Enter in a field presses it, and does nothing while it `isBlocked`. */
export const useSubmitByEnter = (press: () => unknown, isBlocked: boolean, name?: FormName) => {
  const form = useFormName(name);
  const pressNow = useEffectEvent(press);
  useEffect(() => addSubmitButton({ form, press: isBlocked ? undefined : () => pressNow() }), [form, isBlocked]);
};

/** True while the enclosing form, if any, is being submitted. For controls that aren't bound by a `Field`. */
export const useIsFormLocked = () => {
  const form = use(FormContext);
  return useAppSelector((state) => form !== undefined && selectForm(state, form).isSubmitting);
};

/** The `input` prop of a control. Outside a form, pass just `value` and `onChange`. */
export type ControlInput<Value> = {
  name?: string;
  /** For `useFocusTarget`. */
  fieldId?: string;
  value?: Value;
  // Method syntax is bivariant, so a string select can serve a field with a narrower union type.
  onChange(value: Value): void;
  onBlur?(event?: unknown): void;
  onFocus?(event?: unknown): void;
  /** Submits the form, for example on Enter. */
  onSubmit?(): void;
};

export type ControlMeta = {
  touched?: boolean;
  /** Shown once the field is touched. `true` or " " marks the field invalid without a message. */
  error?: string | true;
  /** The form is being submitted, and `onChange` is ignored. */
  isLocked?: boolean;
};

export type FieldOptions<Value, Values> = {
  /** Field validators; the first error wins. They must be pure. */
  checks?: readonly ((value: Value | undefined, values: Values) => ValidationResult)[];
  /** Transforms the value on every change, for example to keep only digits. */
  normalise?: (value: Value) => Value;
  /** Transforms the value on blur and before submission, for example to trim it. */
  formatOnBlur?: (value: NonNullable<Value>) => Value;
  /** Called on user edits only, not on `changeField`. */
  onEdit?: (value: Value, values: Values) => void;
  isTouchedOnEdit?: boolean;
  onFocus?: () => void;
};

/** A `formatOnBlur` for text fields. */
export const trim = (text: string) => text.trim();

/**
 * A `normalise` for names, firms and job titles: phones type curly quotes, and pasted text has accents as separate
 * characters, long dashes and no-break spaces. Not for a field that refuses "-".
 */
export const normaliseTypography = (text: string) =>
  text
    .normalize('NFC')
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/[‐‑–—]/g, '-')
    .replace(/\u00a0/g, ' ');

type BoundProps = FieldOptions<unknown, FormValues> & {
  name: string;
  control: (props: { input: ControlInput<unknown>; meta: ControlMeta }) => ReactNode;
};

const BoundField = ({
  name,
  control: Control,
  checks,
  normalise,
  formatOnBlur,
  onEdit,
  isTouchedOnEdit = false,
  onFocus,
  ...others
}: BoundProps) => {
  const form = useFormName();
  const id = useId();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const value = useAppSelector((state) => selectFieldValue(state, form, name));
  const touched = useAppSelector((state) => selectIsTouched(state, form, name));
  const error = useAppSelector(({ form: forms }) => forms[form] && messageFor(forms[form], name));
  const isLocked = useIsFormLocked();

  useLayoutEffect(() => {
    dispatch(act('mountField', form, { id, name, checks, formatOnBlur } as FieldRule));
  }, [dispatch, form, id, name, checks, formatOnBlur]);

  // A layout effect, so that a field also unregisters while Suspense hides it.
  useLayoutEffect(
    () => () => {
      dispatch(act('unmountField', form, id));
    },
    [dispatch, form, id],
  );

  // An edit that comes back from a draft or a kept form hasn't been saved.
  const saveRestored = useEffectEvent(() => {
    const entry = store.getState().form[form];
    if (!entry?.rules.at(-1)?.isAutosaved || !entry.changed[name]) return;
    const restored = getIn(entry.values, name);
    if (!sameFormValues(restored, getIn(entry.initial, name))) onEdit?.(restored, entry.values);
  });
  useEffect(() => saveRestored(), []);

  /** Dispatches a user action and calls `onEdit` if the value changed, which `formatOnBlur` can also cause. */
  const perform = (deed: ReturnType<typeof act>) => {
    // Read from the store: an event can arrive before the field has rendered as locked.
    if (selectForm(store.getState(), form).isSubmitting) return;
    const read = () => selectFieldValue(store.getState(), form, name);
    const before = read();
    dispatch(deed);
    if (read() !== before) onEdit?.(read(), selectForm(store.getState(), form).values ?? {});
  };

  const input: ControlInput<unknown> = {
    name,
    fieldId: id,
    value,
    onChange: (next) => perform(act('edit', form, name, normalise ? normalise(next) : next, isTouchedOnEdit)),
    onBlur: () => perform(act('leave', form, [name])),
    onFocus,
    onSubmit: () => void dispatch(submitByEnter(form)),
  };
  return <Control {...others} input={input} meta={{ touched, error, isLocked }} />;
};

type Taken = 'input' | 'meta' | keyof FieldOptions<unknown, unknown>;
type Takes<Value, Props> =
  ControlInput<Value> extends (Props extends { input: infer Input } ? Input : never)
    ? unknown
    : { error: 'This control shows values of another type'; value: Value };
type ValueOf<Props> = Props extends { input: ControlInput<infer Value> } ? Value : unknown;

type Given<Values, Name> = Exclude<ValueAt<Values, Name>, undefined>;

type FieldOf<Values> = <Name extends Path<Values>, Props>(
  props: { name: Name; control: ((props: Props) => ReactNode) & Takes<Given<Values, Name>, Props> } & FieldOptions<
    Given<Values, Name>,
    Values
  > &
    Omit<Props, Taken>,
) => ReactNode;

/** An untyped field, for components shared between forms. Forms themselves use `fieldOf`. */
export const Field = BoundField as unknown as <Props>(
  props: { name: string; control: (props: Props) => ReactNode } & FieldOptions<ValueOf<Props>, FormValues> &
    Omit<Props, Taken>,
) => ReactNode;

/** A `Field` typed with one form's names and values: `const AddressField = fieldOf<Address>();` */
export const fieldOf = <Values extends object>() => BoundField as unknown as FieldOf<Values>;
