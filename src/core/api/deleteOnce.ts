import { failureWith } from './failures';
import { deleteUnnamed } from './http';
import { once } from './once';
import { refreshScreens } from './rereads';
import { errors } from '../texts/errors';

/**
 * Deletes the current record of a path that names none, such as "the running tracking": a repeated request could hit the
 * next one. So could the first, from a page that is older than the facts. Given the `shownId`, it fails instead. By then
 * the page has read its data again, or a second press would go by what it hasn't shown yet.
 */
export const deleteOnce = async (path: string, currentId: () => Promise<string | undefined>, shownId?: string) => {
  const id = await currentId();
  if (!id) return;
  if (shownId && id !== shownId) {
    await refreshScreens();
    throw failureWith(errors.hasChanged);
  }
  await once({ key: [path, id], send: () => deleteUnnamed(path), check: async () => (await currentId()) !== id });
};
