// Fails on a component or hook that the React Compiler skips. The build skips those in silence, and code that counts
// on memoisation (an inline function as an effect's dependency) then runs on every render.
// `node scripts/compiler.ts [file…]`; without files it checks all of `src`.
import { transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';
import { hash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative, resolve } from 'node:path';
import { root } from './run.ts';

const describeSkip = (event: LoggerEvent) => {
  if (event.kind === 'PipelineError') return { loc: event.fnLoc, reason: event.data };
  if (event.kind !== 'CompileError') return undefined;
  return { loc: event.detail.primaryLocation() ?? event.fnLoc, reason: event.detail.reason };
};

const findSkips = (filename: string, code: string) => {
  const skips = new Set<string>();
  const logEvent = (_: unknown, event: LoggerEvent) => {
    const skip = describeSkip(event);
    if (!skip) return;
    const line = typeof skip.loc === 'object' ? skip.loc?.start.line : undefined;
    skips.add(`${relative(root, filename)}:${line ?? 1}: ${skip.reason}`);
  };
  transformSync(code, {
    filename,
    cwd: root,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: filename.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { target: '19', panicThreshold: 'none', logger: { logEvent } }]],
  });
  return [...skips];
};

// A file that passed leaves a marker, named after its content, this script and the installed versions.
const cache = join(tmpdir(), 'dovrel-compiler');
const salt = hash(
  'sha1',
  [import.meta.filename, join(root, 'package-lock.json')].map((file) => readFileSync(file)).join(),
);
mkdirSync(cache, { recursive: true });

const check = (filename: string) => {
  const code = readFileSync(filename, 'utf8');
  const mayHoldComponent = filename.endsWith('.tsx') || /\buse[A-Z(]/.test(code);
  const marker = join(cache, hash('sha1', salt + code));
  if (!mayHoldComponent || existsSync(marker)) return [];
  const skips = findSkips(filename, code);
  if (!skips.length) writeFileSync(marker, '');
  return skips;
};

const given = process.argv.slice(2);
const all = () => globSync(join(root, 'src/**/*.{ts,tsx}')).filter((file) => !/\.(test|d)\.tsx?$/.test(file));
const skips = (given.length ? given.map((file) => resolve(file)) : all()).flatMap(check);
if (skips.length) {
  console.error(`The React Compiler skips the components or hooks around these lines:\n${skips.join('\n')}`);
  process.exitCode = 1;
}
