/*
 * Takes in files in two steps and hands them out again. A client first asks for one form per file
 * name, then posts the file to the URL in that form, and its bytes land as base64 in `world.files`
 * under the id issued with the form. The download route turns such an id into a URL, from which
 * the `download` page decodes the entry. An id has no entry there until its upload has arrived.
 */
import type { UploadRequest } from '@/state/shared/files/api';
import type { OpenCall, OpenRoutes, Routes } from '../api.ts';
import { find, newId } from '../api.ts';
import { documentTypesFor } from '../documentTypes.ts';
import type { Page, Pages } from '../page.ts';
import { notFound } from '../page.ts';

export const open: OpenRoutes = {
  // One upload form per file; the storage responds with 204. Referees upload without a session.
  'POST /documents/tmp/upload': ({ body, headers }: OpenCall<UploadRequest>) =>
    body.fileNames.map(() => {
      const id = newId();
      return { id, form: { url: `http://${headers.host}/sandbox/upload/${id}`, fields: { key: id } } };
    }),
};

export const routes: Routes = {
  'GET /content-manager/document-type/': ({ query, headers }) => documentTypesFor(query.source, String(headers.host)),
  'GET /documents/renter/download/:id': ({ world, id, headers }) =>
    `http://${headers.host}/sandbox/file/${find(Object.values(world.files), id).id}`,
};

const upload: Page = async ({ world, id, read, request }) => {
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  // A body that doesn't parse as a form makes `formData()` reject. The catch turns that into
  // undefined, so it ends in the same 400 as a form without a file.
  const form = await new Response(new Uint8Array(await read()), { headers }).formData().catch(() => undefined);
  const file: unknown = form?.getAll('file')[0];
  if (!(file instanceof File) || !id) return { status: 400, body: 'There is no file in this form.' };
  const base64 = Buffer.from(await file.arrayBuffer()).toString('base64');
  world.files[id] = { id, name: file.name, type: file.type, base64 };
  return { status: 204 };
};

const download: Page = ({ world, id }) => {
  const found = world.files[id];
  if (!found) return notFound();
  const headers = {
    'content-type': found.type || 'application/octet-stream',
    // The app's viewer may fetch it from another origin.
    'access-control-allow-origin': '*',
    'content-security-policy': 'sandbox',
  };
  return { headers, body: Buffer.from(found.base64, 'base64') };
};

/**
 * The names `upload` and `file` also occur in the URLs built above, so a rename has to change both
 * places.
 */
export const pages: Pages = { 'POST upload': upload, 'GET file': download };
