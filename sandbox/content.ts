import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Result } from './page.ts';

const root = dirname(import.meta.dirname);
/** Its own pictures, and those of the app for content that shows one of them. */
const folders = [join(root, 'sandbox/content'), join(root, 'src/assets/pictures')];

/** Answers an address below `/content`, where the pictures stand that the back end's records name. */
export const content = (name: string): Result => {
  const file = /^[\w/-]+\.svg$/.test(name) && folders.map((folder) => join(folder, name)).find(existsSync);
  if (!file) {
    console.warn(`The content store has no picture ${name}`);
    return { status: 404 };
  }
  const headers = { 'content-type': 'image/svg+xml', 'access-control-allow-origin': '*', 'cache-control': 'no-cache' };
  return { headers, body: readFileSync(file) };
};
