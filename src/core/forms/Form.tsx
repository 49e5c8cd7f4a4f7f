import { use, useEffect, useId, useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '../context';
import { useAppDispatch, useAppSelector, useAppStore } from '../store';
import { selectFieldValue, selectForm, selectIsTouched, submitForm } from './forms';
import type { FormErrors, FormName } from './forms';
import { act, messageFor } from './state';
import type { FieldRule, FormRule, ValidationResult } from './state';
import type { ValueAt, Path, DeepPartial, FormValues } from './values';

/*
 * What screens draw. Everything that takes a form's name, such as `changeField`, is in ./forms.
 *
 *   const AddressField = fieldOf<Address>();
 *
 *   <Form name={address} initial={saved} validate={checkAddress}
 *     onSubmit={(values) => dispatch(saveAddress(values))} onSuccess={() => dispatch(goBack())}>
 *     <Loadable isLoading={isLoading}>
 *       <AddressField name="town" control={Input} label={texts.town} checks={[isRequired]} tidy={trim} />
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
  /** Starting values. New ones while the form is open replace only what hasn't been changed. */
  initial?: DeepPartial<NoInfer<Values>>;
  /** Keeps the values when the form leaves the screen, until `destroyForm`. Such a form takes starting values only when it has none. */
  isKept?: boolean;
  /** Shows the error of each field while it is typed in. */
  isTouchedOnEdit?: boolean;
  /** Checks all values. Only errors of fields on screen and `_error` hold the form back. */
  validate?: (values: NoInfer<Values>) => (FormErrors<NoInfer<Values>> & Partial<NoInfer<Extra>>) | undefined;
  /** Sends the values. May throw a `SubmissionError`. */
  onSubmit?: (values: NoInfer<Values>) => Result;
  /** What follows, only while this form is still on screen. */
  onSuccess?: (result: Awaited<NoInfer<Result>>) => unknown;
  children?: ReactNode;
};

/** A form of the store's `form` key. Put loaders inside it, so that it outlives them. */
export const Form = <Values, Extra, Result>({
  name,
  initial,
  isKept = false,
  isTouchedOnEdit = false,
  validate,
  onSubmit,
  onSuccess,
  children,
}: FormProps<Values, Extra, Result>) => {
  const id = useId();
  const dispatch = useAppDispatch();
  const [opened, setOpened] = useState<string>();

  useLayoutEffect(() => {
    const rule = { id, isKept, isTouchedOnEdit, initial, validate, onSubmit, onSuccess } as FormRule;
    dispatch(act('mountForm', name, rule));
    setOpened(name);
  }, [dispatch, name, id, isKept, isTouchedOnEdit, initial, validate, onSubmit, onSuccess]);

  // Not in a layout effect: React takes those down while a late part hides the page, and the form would begin again.
  useEffect(
    () => () => {
      dispatch(act('unmountForm', name, id));
    },
    [dispatch, name, id],
  );

  // Fields wait for the entry in the store: so they begin with their values and are drawn once.
  return opened === name && <FormContext value={name as FormName<FormValues>}>{children}</FormContext>;
};

/** The flags of the form around, or of the one named, and the way to submit it. */
export const useForm = (name?: FormName) => {
  const form = useFormName(name);
  const dispatch = useAppDispatch();
  return {
    isValid: useAppSelector((state) => selectForm(state, form).isValid),
    isPristine: useAppSelector((state) => selectForm(state, form).isPristine),
    isSubmitting: useAppSelector((state) => selectForm(state, form).isSubmitting),
    /** The message of the form as a whole. */
    error: useAppSelector((state) => selectForm(state, form).error),
    submit: () => dispatch(submitForm(form)),
  };
};

/** What a control gets to show and change a value. Controls used outside a form get `value` and `onChange` alone. */
export type ControlInput<Value> = {
  name?: string;
  value?: Value;
  // A method, so that a select of texts may serve a field that takes only some.
  onChange(value: Value): void;
  onBlur?(event?: unknown): void;
  onFocus?(event?: unknown): void;
  /** Sends the form, as Enter in a field does. */
  onSubmit?(): void;
};

/** An error is shown once the field is touched; `true` and one blank colour the field without words. */
export type ControlMeta = { touched?: boolean; error?: string | true };

type FieldOptions<Value, Values> = {
  /** The first that finds something speaks. They get the values and read nothing else. */
  checks?: readonly ((value: Value | undefined, values: Values) => ValidationResult)[];
  /** Rewrites each value while typing: digits only. */
  normalise?: (value: Value) => Value;
  /** Rewrites the value when the field is left, and before a submission: trimmed. */
  formatOnBlur?: (value: NonNullable<Value>) => Value;
  /** Hears the renter, never the program. */
  onEdit?: (value: Value, values: Values) => void;
  isTouchedOnEdit?: boolean;
  onFocus?: () => void;
};

/** For the `formatOnBlur` of a field that is a text. */
export const trim = (text: string) => text.trim();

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

  useLayoutEffect(() => {
    dispatch(act('mountField', form, { id, name, checks, formatOnBlur } as FieldRule));
  }, [dispatch, form, id, name, checks, formatOnBlur]);

  // Hidden fields don't count, whether they left or a late part hides them.
  useLayoutEffect(
    () => () => {
      dispatch(act('unmountField', form, id));
    },
    [dispatch, form, id],
  );

  /** Whatever the renter does may change the value: leaving the field too, when that tidies it. */
  const perform = (deed: ReturnType<typeof act>) => {
    const read = () => selectFieldValue(store.getState(), form, name);
    const before = read();
    dispatch(deed);
    if (read() !== before) onEdit?.(read(), selectForm(store.getState(), form).values ?? {});
  };

  const input: ControlInput<unknown> = {
    name,
    value,
    onChange: (next) => perform(act('edit', form, name, normalise ? normalise(next) : next, isTouchedOnEdit)),
    onBlur: () => perform(act('leave', form, [name])),
    onFocus,
    onSubmit: () => void dispatch(submitForm(form)),
  };
  return <Control {...others} input={input} meta={{ touched, error }} />;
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

/** A field for the parts that several forms share, where the name isn't known beforehand. Forms themselves use `fieldOf`. */
export const Field = BoundField as unknown as <Props>(
  props: { name: string; control: (props: Props) => ReactNode } & FieldOptions<ValueOf<Props>, FormValues> &
    Omit<Props, Taken>,
) => ReactNode;

/** `Field` for one form, which knows the names and types of its values: `const AddressField = fieldOf<Address>();` */
export const fieldOf = <Values extends object>() => BoundField as unknown as FieldOf<Values>;
