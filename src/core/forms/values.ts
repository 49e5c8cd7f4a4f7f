/** A form's values or errors as nested objects. Arrays, dates and files are leaves. */
export type FormValues = { readonly [key: string]: unknown };

type Whole =
  | string
  | number
  | boolean
  | null
  | undefined
  | readonly unknown[]
  | Date
  | Blob
  | ((...args: never) => unknown);

/** The valid field names: "town", "startDate", "startDate.month". */
export type Path<Values> = Values extends Whole
  ? never
  : { [Key in keyof Values & (string | number)]-?: `${Key}` | `${Key}.${Path<Values[Key]>}` }[keyof Values &
      (string | number)];

/** The type of the value at a field name. */
export type ValueAt<Values, Name> = Values extends Whole
  ? never
  : Name extends `${infer Key}.${infer Rest}`
    ? Key extends keyof Values
      ? ValueAt<Values[Key], Rest>
      : never
    : Name extends keyof Values
      ? Values[Name]
      : Name extends `${infer Place extends number & keyof Values}`
        ? Values[Place]
        : never;

export type DeepPartial<Values> = Values extends Whole
  ? Values
  : { readonly [Key in keyof Values]?: DeepPartial<Values[Key]> };

export const isPlainObject = (value: unknown): value is FormValues => {
  if (typeof value !== 'object' || value === null) return false;
  const kind: unknown = Object.getPrototypeOf(value);
  return kind === Object.prototype || kind === null;
};

// Keys may come from the back end, so ignore inherited ones such as "constructor".
const entry = (tree: unknown, key: string) => (isPlainObject(tree) && Object.hasOwn(tree, key) ? tree[key] : undefined);

export const getIn = (tree: unknown, path: string): unknown => path.split('.').reduce(entry, tree);

/** Immutably sets the value at a path. Numeric keys are object keys, never array indexes. */
export const setIn = (tree: unknown, path: string, value: unknown): FormValues => {
  const [key, ...rest] = path.split('.');
  const inner = rest.length ? setIn(entry(tree, key), rest.join('.'), value) : value;
  return { ...(isPlainObject(tree) ? tree : {}), [key]: inner };
};

export const isEmptyValue = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** Deep equality in which undefined, null, '' and [] are all equal. */
export const sameFormValues = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other) || (isEmptyValue(one) && isEmptyValue(other))) return true;
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((value, place) => sameFormValues(value, other[place]));
  const [left, right] = [one, other].map((value) => (isEmptyValue(value) ? {} : value));
  if (!isPlainObject(left) || !isPlainObject(right)) return false;
  return Object.keys({ ...left, ...right }).every((key) => sameFormValues(entry(left, key), entry(right, key)));
};

/** Applies new initial values while keeping the changed paths that differ from the old ones. */
export const rebaseValues = (
  values: FormValues,
  before: FormValues,
  after: FormValues,
  changed: readonly string[],
): FormValues =>
  changed
    .filter((path) => !sameFormValues(getIn(values, path), getIn(before, path)))
    .reduce((next, path) => setIn(next, path, getIn(values, path)), after);

/** The first message in a possibly nested error. */
export const firstErrorMessage = (error: unknown): string | true | undefined => {
  if (isPlainObject(error)) return Object.values(error).map(firstErrorMessage).find(Boolean);
  return typeof error === 'string' || error === true ? error || undefined : undefined;
};
