import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

/** The project's folder. */
export const root = dirname(import.meta.dirname);

/** Whether a command succeeded, and its output. */
export type Outcome = { isOk: boolean; output: string };

/** Runs one of the project's own tools, or a program of the machine, and collects what it prints. */
export const run = (command: string, args: string[], options: { cwd?: string; env?: Record<string, string> } = {}) =>
  new Promise<Outcome>((done) => {
    const child = spawn(command, args, {
      cwd: options.cwd ?? root,
      env: {
        ...process.env,
        PATH: `${join(root, 'node_modules/.bin')}${delimiter}${process.env.PATH}`,
        FORCE_COLOR: '0',
        ...options.env,
      },
      // Non-interactive: no prompts.
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = (text: Buffer) => (output += text);
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', (error) => done({ isOk: false, output: `${output}${error.message}\n` }));
    child.on('close', (code) => done({ isOk: code === 0, output: stripVTControlCharacters(output) }));
  });

/** A temporary folder, removed on exit. */
export const temporaryFolder = (parent = tmpdir()) => {
  const folder = mkdtempSync(join(parent, 'dovrel-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  return folder;
};
