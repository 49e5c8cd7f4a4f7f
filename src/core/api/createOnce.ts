import { once } from './once';

type Creation<Item> = {
  key: unknown[];
  create: () => Promise<Item>;
  /** Reads the list that the new record joins. */
  list: () => Promise<Item[]>;
  /** Whether a record is what was sent. */
  matches: (item: Item) => boolean;
};

/** Whether a record has these values. A blank matches any blank, since the back end may store one as `null`. */
export const hasFields = (record: object | undefined, fields: object) =>
  Object.entries(fields).every(
    ([name, value]) => ((record as Record<string, unknown>)?.[name] ?? '') === (value ?? ''),
  );

/**
 * `once` for a request that adds to a list: if the response is lost, a record that is both new and matching is the
 * result.
 */
export const createOnce = <Item extends { id?: string }>({ key, create, list, matches }: Creation<Item>) =>
  once({
    key,
    send: create,
    before: list,
    check: async (before) => (await list()).find((item) => matches(item) && !before.some(({ id }) => id === item.id)),
  });
