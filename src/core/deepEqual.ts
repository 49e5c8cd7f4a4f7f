const isPlain = (value: unknown): value is Record<string, unknown> => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  // Not `=== Object.prototype`: frames and test environments have their own.
  return Array.isArray(value) || prototype === null || Object.getPrototypeOf(prototype) === null;
};

/** Compares arrays, plain objects and dates by content. Anything else (a `Blob`, a `Map`) equals only itself. */
export const deepEqual = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (one instanceof Date && other instanceof Date) return Object.is(one.getTime(), other.getTime());
  if (!isPlain(one) || !isPlain(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length && keys.every((key) => key in other && deepEqual(one[key], other[key]))
  );
};
