import { failureWith } from './failures';
import { deleteUnnamed } from './http';
import { once } from './once';
import { refreshScreens } from './rereads';
import { errors } from '../texts/errors';

/**
 * Deletes the current record of a path that names none, such as "the running tracking": a repeated request could hit the
 * next one. So could the first, from a page that is older than the facts. Given the `shownId`, it fails instead, and the
 * page reads its data again.
 */
export const deleteOnce = async (path: string, currentId: () => Promise<string | undefined>, shownId?: string) => {
  const id = await currentId();
  if (!id) return;
  if (shownId && id !== shownId) {
    refreshScreens();
    throw failureWith(errors.hasChanged);
  }
  await once({ key: [path, id], send: () => deleteUnnamed(path), check: async () => (await currentId()) !== id });
};
