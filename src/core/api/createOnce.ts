import { peek } from './http';
import { once } from './once';

type Creation<Item> = {
  key: unknown[];
  create: () => Promise<Item>;
  /** The path of the list that the new record joins. */
  list: string;
  /** Whether a record is what was sent. */
  matches: (item: Item) => boolean;
};

/** Whether a record has these values. A blank matches any blank, since the back end may store one as `null`. */
export const hasFields = (record: object | undefined, fields: object) =>
  Object.entries(fields).every(
    ([name, value]) => ((record as Record<string, unknown>)?.[name] ?? '') === (value ?? ''),
  );

/**
 * `once` for a request that adds to a list: a record that is both new and matching is the result. A renter who has seen
 * the list since can add an equal record.
 */
export const createOnce = <Item extends { id?: string }>({ key, create, list, matches }: Creation<Item>) =>
  once({
    key,
    send: create,
    before: () => peek<Item[]>(list),
    check: async (before) =>
      (await peek<Item[]>(list)).find((item) => matches(item) && !before.some(({ id }) => id === item.id)),
    shownBy: list,
  });
