// `npm run dev`: Metro serves the app on PORT with fast refresh, and proxies the sandbox's paths.
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PASSWORD } from '../sandbox/people.ts';
import { listen, port } from './listen.ts';
import { root } from './run.ts';

// Fail early if the port is taken, and find a free one for the sandbox.
const probe = createServer();
await listen(probe);
const spare = createServer();
await listen(spare, 0);
const sandboxPort = String((spare.address() as AddressInfo).port);
await Promise.all([probe, spare].map((server) => new Promise((done) => void server.close(done))));

const env = {
  ...process.env,
  PORT: String(port),
  SANDBOX_PORT: sandboxPort,
  SANDBOX_STATE: join(tmpdir(), `dovrel-sandbox-${port}.json`),
  EXPO_NO_TELEMETRY: '1',
  // Enables the gallery at /development, which production builds omit.
  EXPO_PUBLIC_GALLERY: '1',
};
const start = (command: string, args: string[]) => spawn(command, args, { cwd: root, env, stdio: 'inherit' });

const programs = [
  start(process.execPath, ['--watch', '--watch-preserve-output', 'scripts/sandbox.ts']),
  start(join(root, 'node_modules/.bin/expo'), ['start', '--localhost', '--port', String(port)]),
];
process.on('exit', () => programs.forEach((program) => program.kill()));
for (const program of programs) program.on('exit', (code) => process.exit(code ?? 0));

console.info(`Open http://127.0.0.1:${port} and sign in as halfway@renter.test with ${PASSWORD}`);
