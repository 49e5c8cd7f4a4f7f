import type { Feature } from './api.ts';
import * as modules from './features.ts';

/** All feature modules, ordered by name whatever the order of the lines in `features.ts`. */
export const features: Record<string, Feature> = Object.fromEntries(
  Object.entries(modules).toSorted(([one], [other]) => (one < other ? -1 : 1)),
);

/** Merges one export of all features into `base`. A key defined twice is an error. */
export const collect = <Value>(
  kind: string,
  pick: (feature: Feature) => Record<string, Value> | undefined,
  base: Record<string, Value> = {},
) => {
  const all = { ...base };
  for (const [name, feature] of Object.entries(features)) {
    for (const [key, value] of Object.entries(pick(feature) ?? {})) {
      if (Object.hasOwn(all, key)) throw new Error(`The ${kind} "${key}" of features/${name}.ts is already defined.`);
      all[key] = value;
    }
  }
  return all;
};
