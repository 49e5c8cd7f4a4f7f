// `npm run build`: the web app for a real host, in `dist`.
import { hash } from 'node:crypto';
import { cpSync, existsSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { parseProjectEnv } from '@expo/env';
import { exportApp } from './app.ts';
import { root, temporaryFolder } from './run.ts';

/** A release for renters has all of them. */
const needed = ['EXPO_PUBLIC_API', 'EXPO_PUBLIC_BANK_LINK', 'EXPO_PUBLIC_CHECKOUT', 'EXPO_PUBLIC_IDENTITY'];

const dist = join(root, 'dist');
const built = join(temporaryFolder(), 'dist');

console.info('Building the web app: a minute or two …');
const { isOk, output } = await exportApp('web', built);
if (!isOk) {
  console.error(`The web app could not be built:\n${output}`);
  process.exit(1);
}

// A web server may be serving `dist`. A folder can't be moved from another file system, so copy it before the swap.
const swap = temporaryFolder(root);
cpSync(built, join(swap, 'new'), { recursive: true });
if (existsSync(dist)) renameSync(dist, join(swap, 'old'));
renameSync(join(swap, 'new'), dist);

const scripts = readFileSync(join(dist, 'index.html'), 'utf8').matchAll(/<script>(.*?)<\/script>/gs);
const hashes = [...scripts].map(([, script]) => `'sha256-${hash('sha256', script, 'base64')}'`);
console.info(`The web app is in ${dist}. docs/hosting.md says how to serve it.
For its Content-Security-Policy: script-src 'self' ${hashes.join(' ')}`);

// Expo reads them from `.env` files, too.
const settings = { ...parseProjectEnv(root, { mode: 'production', silent: true }).env, ...process.env };
const missing = needed.filter((name) => !settings[name]);
if (missing.length) console.info(`Not set: ${missing.join(', ')}. See "Settings" in docs/hosting.md.`);
