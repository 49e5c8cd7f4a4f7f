import type { Action } from '@reduxjs/toolkit';
import { deepEqual } from '../deepEqual';
import { getIn, isEmptyValue, firstErrorMessage, setIn, rebaseValues, sameFormValues } from './values';
import type { FormValues } from './values';

/** What a check finds: a text, or `true` or one blank for colour without words. Anything empty or false is no error. */
export type ValidationResult = string | boolean | null | undefined;

/** A field on screen. */
export type FieldRule = {
  id: string;
  name: string;
  checks?: readonly ((value: never, values: never) => ValidationResult)[];
  formatOnBlur?: (value: never) => unknown;
};

/** A form on screen. */
export type FormRule = {
  id: string;
  isKept: boolean;
  isTouchedOnEdit: boolean;
  initial?: FormValues;
  validate?: (values: never) => FormValues | undefined;
  onSubmit?: (values: never) => unknown;
  onSuccess?: (result: never) => unknown;
};

type Marks = { readonly [path: string]: true };

type Entry = {
  values: FormValues;
  initial: FormValues;
  /** Paths that were changed since the starting values, by anybody, in the order in which that first happened. */
  changed: Marks;
  touched: Marks;
  /** What a submission, or other code, found wrong. */
  refused: FormValues;
  /** The running submission, with the values that it sent. */
  submission?: { values: FormValues };
  fields: readonly FieldRule[];
  /** Usually one. While one follows another there are two, and the last one speaks. */
  rules: readonly FormRule[];
};

/** What follows from an entry, worked out after each action. */
type Findings = {
  /** All that `validate` said, also of what is no field. */
  errors: FormValues;
  /** What the checks of the fields on screen said, by path. */
  own: FormValues;
  /** The message of the form as a whole. */
  error?: string;
  isValid: boolean;
  isPristine: boolean;
  isSubmitting: boolean;
};

export type FormState = Entry & Findings;
export type FormsState = { readonly [form: string]: FormState | undefined };

declare module '@/core/store' {
  interface RootState {
    form: FormsState;
  }
}

const none: { readonly [path: string]: never } = {};
const unused: Entry = {
  values: none,
  initial: none,
  changed: none,
  touched: none,
  refused: none,
  fields: [],
  rules: [],
};

const mark = (marks: Marks, paths: readonly string[]): Marks =>
  paths.every((path) => marks[path]) ? marks : { ...marks, ...Object.fromEntries(paths.map((path) => [path, true])) };

const namesOf = (entry: Entry) => entry.fields.map(({ name }) => name);

const start = (entry: Entry, initial: FormValues = none): Entry => ({
  ...entry,
  values: initial,
  initial,
  changed: none,
  touched: none,
  refused: none,
});

const takeInitial = (entry: Entry, initial: FormValues = none): Entry => ({
  ...entry,
  initial,
  values: rebaseValues(entry.values, entry.initial, initial, Object.keys(entry.changed)),
});

const change = (entry: Entry, path: string, value: unknown): Entry => {
  if (Object.is(getIn(entry.values, path), value)) return entry;
  return {
    ...entry,
    values: setIn(entry.values, path, value),
    changed: mark(entry.changed, [path]),
    refused: entry.refused === none ? none : setIn({ ...entry.refused, _error: undefined }, path, undefined),
  };
};

const applyBlurFormat = (entry: Entry, { name, formatOnBlur }: FieldRule): Entry => {
  const value = getIn(entry.values, name);
  return !formatOnBlur || isEmptyValue(value) ? entry : change(entry, name, formatOnBlur(value as never));
};

const openForm = (entry: Entry, rule: FormRule): Entry => {
  // Without a form on screen, an entry is one that was kept, or that other code has prepared for this one.
  const isAfresh = !rule.isKept && (rule.initial !== undefined || entry.rules.length > 0);
  const ready = isAfresh ? { ...start(entry), submission: undefined } : entry;
  const opened = { ...ready, touched: none, rules: [...entry.rules, rule] };
  return rule.initial && sameFormValues(ready.initial, none) ? takeInitial(opened, rule.initial) : opened;
};

/** All that can happen to a form: from one entry to the next. */
const operations = {
  initialise: start,
  change,
  edit: (entry: Entry, path: string, value: unknown, isTouched: boolean): Entry => {
    const next = change(entry, path, value);
    return isTouched || entry.rules.at(-1)?.isTouchedOnEdit ? { ...next, touched: mark(next.touched, [path]) } : next;
  },
  /** The renter leaves these fields; all, when they submit. */
  leave: (entry: Entry, names: readonly string[] = namesOf(entry)): Entry => ({
    ...entry.fields.filter(({ name }) => names.includes(name)).reduce(applyBlurFormat, entry),
    touched: mark(entry.touched, names),
  }),
  touch: (entry: Entry, names: readonly string[]): Entry => ({
    ...entry,
    touched: mark(entry.touched, names.length ? names : namesOf(entry)),
  }),
  untouch: (entry: Entry, names: readonly string[]): Entry => ({
    ...entry,
    touched: names.length
      ? mark(
          none,
          Object.keys(entry.touched).filter((name) => !names.includes(name)),
        )
      : none,
  }),
  refuse: (entry: Entry, refused: FormValues): Entry => ({ ...entry, refused }),
  reset: (entry: Entry): Entry => start(entry, entry.initial),
  /** A form on screen starts again, and isn't kept when it goes. */
  destroy: (entry: Entry): Entry | undefined =>
    entry.rules.length
      ? {
          ...start(entry, entry.rules.at(-1)?.initial),
          submission: undefined,
          rules: entry.rules.map((rule) => ({ ...rule, isKept: false })),
        }
      : undefined,
  begin: (entry: Entry, submission: { values: FormValues }): Entry => ({ ...entry, submission, refused: none }),
  end: (entry: Entry, submission: { values: FormValues }, refused: FormValues = none): Entry => {
    if (entry.submission !== submission) return entry;
    // What was corrected in the meantime isn't refused any more.
    const isCorrected = (name: string) =>
      getIn(refused, name) && getIn(entry.values, name) !== getIn(submission.values, name);
    const standing = namesOf(entry).filter(isCorrected);
    return {
      ...entry,
      submission: undefined,
      refused: standing.reduce((next, name) => setIn(next, name, undefined), refused),
    };
  },
  /** Opens a form, or brings what a form on screen was given up to date. */
  mountForm: (entry: Entry, rule: FormRule): Entry => {
    const known = entry.rules.find(({ id }) => id === rule.id);
    if (!known) return openForm(entry, rule);
    const next = { ...entry, rules: entry.rules.map((other) => (other === known ? rule : other)) };
    return sameFormValues(known.initial, rule.initial) ? next : takeInitial(next, rule.initial);
  },
  unmountForm: (entry: Entry, id: string): Entry | undefined => {
    const rules = entry.rules.filter((rule) => rule.id !== id);
    const isKept = entry.rules.some((rule) => rule.id === id && rule.isKept);
    return rules.length || isKept ? { ...entry, rules } : undefined;
  },
  mountField: (entry: Entry, field: FieldRule): Entry => {
    const isKnown = entry.fields.some(({ id }) => id === field.id);
    const fields = entry.fields.map((other) => (other.id === field.id ? field : other));
    // A step begins untouched, but what was refused must be seen, since it holds the form back.
    const isRefused = firstErrorMessage(getIn(entry.refused, field.name));
    return {
      ...entry,
      fields: isKnown ? fields : [...fields, field],
      touched: isRefused ? mark(entry.touched, [field.name]) : entry.touched,
    };
  },
  unmountField: (entry: Entry, id: string): Entry => ({
    ...entry,
    fields: entry.fields.filter((field) => field.id !== id),
  }),
};

type Operations = typeof operations;
type Rest<Operation> = Operation extends (entry: Entry, ...given: infer Given) => unknown ? Given : never;
type Operate = (entry: Entry, ...given: unknown[]) => Entry | undefined;

type FormAction = { type: string; operation: keyof Operations; form: string; given: unknown[] };

/** An action that runs one operation on one form. */
export const act = <Name extends keyof Operations>(
  operation: Name,
  form: string,
  ...given: Rest<Operations[Name]>
): FormAction => ({ type: `form/${operation}`, operation, form, given });

/** What a field shows when it is touched, and what holds the form back: its own checks speak first. */
export const messageFor = ({ own, errors, refused }: Pick<FormState, 'own' | 'errors' | 'refused'>, name: string) =>
  firstErrorMessage(own[name]) ?? firstErrorMessage(getIn(errors, name)) ?? firstErrorMessage(getIn(refused, name));

const inspect = (entry: Entry, before: FormState | undefined): FormState => {
  const { values, fields, refused, submission } = entry;
  const found: FormValues = entry.rules.at(-1)?.validate?.(values as never) ?? none;
  // A screen that reads its errors would draw for ever if they were new each time.
  const errors = before && deepEqual(found, before.errors) ? before.errors : found;
  const own: { [path: string]: unknown } = {};
  for (const { name, checks = [] } of fields)
    for (const check of checks) own[name] ||= check(getIn(values, name) as never, values as never);
  const message = firstErrorMessage(refused._error) ?? firstErrorMessage(errors._error);
  return {
    ...entry,
    errors,
    own,
    error: typeof message === 'string' && message.trim() ? message : undefined,
    isValid:
      !firstErrorMessage(errors._error) && !fields.some(({ name }) => messageFor({ own, errors, refused }, name)),
    isPristine: sameFormValues(values, entry.initial),
    isSubmitting: submission !== undefined,
  };
};

/** Drops every form that isn't on screen. */
export const forget = { type: 'form/forget' };

/** The store's `form` key. No immer here: it would freeze objects that belong to screens. */
export const formReducer = (forms: FormsState = {}, action: Action): FormsState => {
  if (action.type === forget.type)
    return Object.fromEntries(Object.entries(forms).filter(([, entry]) => entry?.rules.length));
  if (!action.type.startsWith('form/')) return forms;
  const { operation, form, given } = action as FormAction;
  const before = forms[form];
  // A late answer must not bring a form back that has gone.
  if (!before && operation !== 'mountForm' && operation !== 'initialise') return forms;
  const after = (operations[operation] as Operate)(before ?? unused, ...given);
  if (after && after === before) return forms;
  const { [form]: _, ...others } = forms;
  return after ? { ...forms, [form]: inspect(after, before) } : others;
};
