import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Result } from './page.ts';

const root = dirname(import.meta.dirname);
/** The sandbox's own pictures, then the app's. */
const folders = [join(root, 'sandbox/content'), join(root, 'src/assets/pictures')];

/** Serves the pictures under `/content` that API records refer to. */
export const content = (name: string): Result => {
  const file = /^[\w/-]+\.svg$/.test(name) && folders.map((folder) => join(folder, name)).find(existsSync);
  if (!file) {
    console.warn(`The content store has no picture ${name}`);
    return { status: 404 };
  }
  const headers = { 'content-type': 'image/svg+xml', 'access-control-allow-origin': '*', 'cache-control': 'no-cache' };
  return { headers, body: readFileSync(file) };
};
