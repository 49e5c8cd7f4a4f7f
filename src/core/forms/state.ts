import type { Action } from '@reduxjs/toolkit';
import { deepEqual } from '../deepEqual';
import { applyDraft, copyPaths, makeDraft, withoutPasswords } from './drafts';
import type { Draft } from './drafts';
import { getIn, isEmptyValue, firstErrorMessage, setIn, rebaseValues, sameFormValues } from './values';
import type { FormValues } from './values';

/** A validator's result: a message, or `true` or " " for invalid without a message. Falsy means valid. */
export type ValidationResult = string | boolean | null | undefined;

/** A mounted field. */
export type FieldRule = {
  id: string;
  name: string;
  checks?: readonly ((value: never, values: never) => ValidationResult)[];
  formatOnBlur?: (value: never) => unknown;
};

/** A mounted form. */
export type FormRule = {
  id: string;
  /** The path and query of the page that it is on. */
  page: string;
  isKept: boolean;
  isTouchedOnEdit: boolean;
  isAutosaved?: boolean;
  initial?: FormValues;
  validate?: (values: never) => FormValues | undefined;
  onSubmit?: (values: never) => unknown;
  onSuccess?: (result: never) => unknown;
};

type Marks = { readonly [path: string]: true };

type Entry = {
  values: FormValues;
  initial: FormValues;
  /** Paths changed since initialisation, by the user or by code, in order of first change. */
  changed: Marks;
  touched: Marks;
  /** Errors from a submission or from `setFormErrors`. */
  refused: FormValues;
  /** The pending submission and the values it sent. */
  submission?: { values: FormValues };
  /** Counts the submits that were invalid or refused; each one moves the focus to the first error. */
  failedSubmits?: number;
  /** Waits for the form to open again on the page that the app took away. */
  draft?: Draft;
  /** Paths restored from a draft. They stay as they are while the initial values load. */
  restored?: readonly string[];
  fields: readonly FieldRule[];
  /** Usually one. There are two while one form replaces another, and the last one applies. */
  rules: readonly FormRule[];
};

/** Derived state, recomputed after each action. */
type Findings = {
  /** The result of `validate`, including non-field keys. */
  errors: FormValues;
  /** The results of the mounted fields' `checks`, by path. */
  own: FormValues;
  /** The form-level error. */
  error?: string;
  isValid: boolean;
  isPristine: boolean;
  isSubmitting: boolean;
};

export type FormState = Entry & Findings;
type FormsState = { readonly [form: string]: FormState | undefined };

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
  restored: undefined,
  changed: none,
  touched: none,
  refused: none,
});

const takeInitial = (entry: Entry, initial: FormValues = none): Entry => ({
  ...entry,
  initial,
  values: copyPaths(
    rebaseValues(entry.values, entry.initial, initial, Object.keys(entry.changed)),
    entry.values,
    entry.restored ?? [],
  ),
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

const restoreDraft = ({ draft, ...entry }: Entry, page: string): Entry =>
  draft?.page === page
    ? {
        ...entry,
        values: applyDraft(entry.values, draft),
        changed: mark(entry.changed, draft.edited),
        restored: draft.edited,
      }
    : entry;

const openForm = (entry: Entry, rule: FormRule): Entry => {
  // An entry without a mounted form was either kept or prepared by `initialiseForm`.
  const isAfresh = !rule.isKept && (rule.initial !== undefined || entry.rules.length > 0);
  const ready = isAfresh ? { ...start(entry), submission: undefined } : entry;
  const opened = { ...ready, touched: none, rules: [...entry.rules, rule] };
  return rule.initial && sameFormValues(ready.initial, none) ? takeInitial(opened, rule.initial) : opened;
};

/** The reducers for one form's entry. */
const operations = {
  initialise: start,
  change,
  edit: (entry: Entry, path: string, value: unknown, isTouched: boolean): Entry => {
    const next = change(entry, path, value);
    return isTouched || entry.rules.at(-1)?.isTouchedOnEdit ? { ...next, touched: mark(next.touched, [path]) } : next;
  },
  /** Blurs these fields; all of them on submit. */
  leave: (entry: Entry, names: readonly string[] = namesOf(entry)): Entry => ({
    ...entry.fields.filter(({ name }) => names.includes(name)).reduce(applyBlurFormat, entry),
    touched: mark(entry.touched, names),
  }),
  touch: (entry: Entry, names: readonly string[]): Entry => ({
    ...entry,
    touched: mark(entry.touched, names.length ? names : namesOf(entry)),
  }),
  refuse: (entry: Entry, refused: FormValues): Entry => ({ ...entry, refused }),
  keepDraft: (entry: Entry, page: string): Entry => {
    const values = withoutPasswords(entry.values);
    const source = { values, initial: entry.initial, changed: Object.keys(entry.changed), visible: namesOf(entry) };
    return { ...entry, values, draft: entry.rules.length ? makeDraft(page, source) : entry.draft };
  },
  reset: (entry: Entry): Entry => start(entry, entry.initial),
  /** A mounted form is reset and no longer kept after unmount. */
  destroy: (entry: Entry): Entry | undefined =>
    entry.rules.length
      ? {
          ...start(entry, entry.rules.at(-1)?.initial),
          submission: undefined,
          rules: entry.rules.map((rule) => ({ ...rule, isKept: false })),
        }
      : undefined,
  fail: (entry: Entry): Entry => ({ ...entry, failedSubmits: (entry.failedSubmits ?? 0) + 1 }),
  begin: (entry: Entry, submission: { values: FormValues }): Entry => ({ ...entry, submission, refused: none }),
  end: (entry: Entry, submission: { values: FormValues }, refused: FormValues = none): Entry => {
    if (entry.submission !== submission) return entry;
    // Drop the errors of fields that changed during the submission.
    const isCorrected = (name: string) =>
      getIn(refused, name) && getIn(entry.values, name) !== getIn(submission.values, name);
    const standing = namesOf(entry).filter(isCorrected);
    return {
      ...entry,
      submission: undefined,
      refused: standing.reduce((next, name) => setIn(next, name, undefined), refused),
    };
  },
  /** Registers a form, or updates the props of a mounted one. */
  mountForm: (entry: Entry, rule: FormRule): Entry => {
    const known = entry.rules.find(({ id }) => id === rule.id);
    if (!known) return restoreDraft(openForm(entry, rule), rule.page);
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
    // Fields mount untouched, but a submission error must be visible because it blocks the form.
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

/** A field's effective error: from its own `checks`, then `validate`, then the submission. */
export const messageFor = ({ own, errors, refused }: Pick<FormState, 'own' | 'errors' | 'refused'>, name: string) =>
  firstErrorMessage(own[name]) ?? firstErrorMessage(getIn(errors, name)) ?? firstErrorMessage(getIn(refused, name));

const inspect = (entry: Entry, before: FormState | undefined): FormState => {
  const { values, fields, refused, submission } = entry;
  const found: FormValues = entry.rules.at(-1)?.validate?.(values as never) ?? none;
  // Keep the reference stable, or a component that selects the errors would re-render endlessly.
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

/** Drops every unmounted form. */
export const forget = { type: 'form/forget' };

/** A mounted form keeps its values, but no longer than it stays mounted. */
const forgetAll = (forms: FormsState): FormsState =>
  Object.fromEntries(
    Object.entries(forms).flatMap(([name, entry]) => {
      if (!entry?.rules.length) return [];
      return [[name, { ...entry, draft: undefined, rules: entry.rules.map((rule) => ({ ...rule, isKept: false })) }]];
    }),
  );

/** The reducer of `state.form`. No Immer: it would freeze objects owned by components. */
export const formReducer = (forms: FormsState = {}, action: Action): FormsState => {
  if (action.type === forget.type) return forgetAll(forms);
  if (!action.type.startsWith('form/')) return forms;
  const { operation, form, given } = action as FormAction;
  const before = forms[form];
  // A late response must not recreate a destroyed form.
  if (!before && operation !== 'mountForm' && operation !== 'initialise') return forms;
  // A draft outlives its form.
  const after =
    (operations[operation] as Operate)(before ?? unused, ...given) ??
    (before?.draft && { ...unused, draft: before.draft });
  if (after && after === before) return forms;
  const { [form]: _, ...others } = forms;
  return after ? { ...forms, [form]: inspect(after, before) } : others;
};
