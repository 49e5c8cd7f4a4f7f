import { getIn, isEmptyValue, isPlainObject, sameFormValues, setIn } from './values';
import type { FormValues } from './values';

/** What a form held when the app took its page away. */
export type Draft = {
  /** The page's path and query. The same form on another page edits another record. */
  page: string;
  values: FormValues;
  /** The paths that differed from the initial values. */
  edited: readonly string[];
  /** The other visible fields that had a value. */
  prefilled: readonly string[];
};

/** Empties every value whose name contains "password", at any depth. */
export const withoutPasswords = (values: FormValues): FormValues =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([name]) => !/password/i.test(name))
      .map(([name, value]) => [name, isPlainObject(value) ? withoutPasswords(value) : value]),
  );

/** `target` with the values that `source` has at these paths. */
export const copyPaths = (target: FormValues, source: FormValues, paths: readonly string[]) =>
  paths.reduce((next, path) => setIn(next, path, getIn(source, path)), target);

type Source = { values: FormValues; initial: FormValues; changed: readonly string[]; visible: readonly string[] };

export const makeDraft = (page: string, { values, initial, changed, visible }: Source): Draft => {
  const edited = changed.filter((path) => !sameFormValues(getIn(values, path), getIn(initial, path)));
  const prefilled = visible.filter((path) => !edited.includes(path) && !isEmptyValue(getIn(values, path)));
  return { page, values, edited, prefilled };
};

/**
 * Edits always come back. Prefilled values come back too, since their source may have ended with the session, unless
 * the form now opens with different ones.
 */
export const applyDraft = (values: FormValues, draft: Draft) => {
  const isCompatible = draft.prefilled.every(
    (path) => isEmptyValue(getIn(values, path)) || sameFormValues(getIn(values, path), getIn(draft.values, path)),
  );
  return copyPaths(values, draft.values, isCompatible ? [...draft.prefilled, ...draft.edited] : draft.edited);
};
