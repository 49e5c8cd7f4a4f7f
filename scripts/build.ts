// `npm run build`: the web app for a real host, in `dist`.
import { hash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from './app.ts';
import { root } from './run.ts';

const folder = join(root, 'dist');

console.info('Building the web app: a minute or two …');
const { isOk, output } = await exportApp('web', folder);
if (!isOk) {
  console.error(`The web app could not be built:\n${output}`);
  process.exit(1);
}

const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script>(.*?)<\/script>/gs);
const hashes = [...scripts].map(([, script]) => `'sha256-${hash('sha256', script, 'base64')}'`);
console.info(`The web app is in ${folder}. docs/hosting.md says how to serve it.
For its Content-Security-Policy: script-src 'self' ${hashes.join(' ')}`);
