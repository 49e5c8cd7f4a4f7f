/** The values or errors of a form: records within records. A list, a date or a file is one value. */
export type Tree = { readonly [key: string]: unknown };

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

/** The names that a form's fields may have: "town", "startDate", "startDate.month". */
export type Path<Values> = Values extends Whole
  ? never
  : { [Key in keyof Values & (string | number)]-?: `${Key}` | `${Key}.${Path<Values[Key]>}` }[keyof Values &
      (string | number)];

/** What stands under such a name. */
export type At<Values, Name> = Values extends Whole
  ? never
  : Name extends `${infer Key}.${infer Rest}`
    ? Key extends keyof Values
      ? At<Values[Key], Rest>
      : never
    : Name extends keyof Values
      ? Values[Name]
      : Name extends `${infer Place extends number & keyof Values}`
        ? Values[Place]
        : never;

/** Values of which any may be missing still. */
export type Some<Values> = Values extends Whole ? Values : { readonly [Key in keyof Values]?: Some<Values[Key]> };

export const isTree = (value: unknown): value is Tree => {
  if (typeof value !== 'object' || value === null) return false;
  const kind: unknown = Object.getPrototypeOf(value);
  return kind === Object.prototype || kind === null;
};

// Names may come from the back end, so "constructor" has to be as empty as any other.
const entry = (tree: unknown, key: string) => (isTree(tree) && Object.hasOwn(tree, key) ? tree[key] : undefined);

export const at = (tree: unknown, path: string): unknown => path.split('.').reduce(entry, tree);

/** The same tree with another value at the path. A key of digits names an entry, never a place in a list. */
export const put = (tree: unknown, path: string, value: unknown): Tree => {
  const [key, ...rest] = path.split('.');
  const inner = rest.length ? put(entry(tree, key), rest.join('.'), value) : value;
  return { ...(isTree(tree) ? tree : {}), [key]: inner };
};

export const isNothing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** Whether a renter would call two values the same: nothing chosen, null and the empty text are. */
export const same = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other) || (isNothing(one) && isNothing(other))) return true;
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((value, place) => same(value, other[place]));
  const [left, right] = [one, other].map((value) => (isNothing(value) ? {} : value));
  if (!isTree(left) || !isTree(right)) return false;
  return Object.keys({ ...left, ...right }).every((key) => same(entry(left, key), entry(right, key)));
};

/** New starting values under a form in use: of the paths that were changed, those that still differ keep their value. */
export const renew = (values: Tree, before: Tree, after: Tree, changed: readonly string[]): Tree =>
  changed
    .filter((path) => !same(at(values, path), at(before, path)))
    .reduce((next, path) => put(next, path, at(values, path)), after);

/** The first message in an error, which may hold one for each part of a value. */
export const messageIn = (error: unknown): string | true | undefined => {
  if (isTree(error)) return Object.values(error).map(messageIn).find(Boolean);
  return typeof error === 'string' || error === true ? error || undefined : undefined;
};
