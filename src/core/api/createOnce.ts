import { isSilent, isUnanswered, reportUnexpected } from './failures';

type Creation<Item> = {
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
 * Creates a record, and looks for it in its list if the response is lost, since a retry would create a second one. It
 * succeeds only if exactly one record is both new and matching. In any doubt the request's failure stands.
 */
export const createOnce = async <Item extends { id?: string }>({ create, list, matches }: Creation<Item>) => {
  // Not awaited, so that saving is no slower. If the creation overtakes it, the record just doesn't count as new.
  const earlier = list().catch(reportUnexpected);
  try {
    return await create();
  } catch (failure) {
    const before = isUnanswered(failure) && (await earlier);
    if (!before) throw failure;
    const after = await list().catch((readFailure: unknown) => {
      // The app has already reacted to a 401 or 503, so no toast must follow.
      if (isSilent(readFailure)) throw readFailure;
      return reportUnexpected(readFailure);
    });
    const found = after?.filter((item) => !before.some(({ id }) => id === item.id) && matches(item));
    if (found?.length !== 1) throw failure;
    return found[0];
  }
};
