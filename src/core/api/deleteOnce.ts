import { deleteUnnamed } from './http';
import { once } from './once';

/**
 * Deletes the current record of a path that names none, such as "the running tracking": a repeated request could hit the
 * next one.
 */
export const deleteOnce = async (path: string, currentId: () => Promise<string | undefined>) => {
  const id = await currentId();
  if (!id) return;
  await once({ key: [path, id], send: () => deleteUnnamed(path), check: async () => (await currentId()) !== id });
};
