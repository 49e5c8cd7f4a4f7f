import type { Routes } from '../api.ts';
import { find, newId } from '../api.ts';

export const routes: Routes = {
  // For each file a form to post it with; the storage answers 204.
  'POST /documents/tmp/upload': ({ body, headers }) =>
    body.fileNames.map(() => {
      const id = newId();
      return { id, form: { url: `http://${headers.host}/sandbox/upload/${id}`, fields: { key: id } } };
    }),
  'GET /documents/renter/download/:id': ({ world, id, headers }) =>
    `http://${headers.host}/sandbox/file/${find(Object.values(world.files), id).id}`,
};
