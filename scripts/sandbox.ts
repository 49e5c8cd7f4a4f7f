// The sandbox alone, behind Metro. Its state is persisted, so sessions survive a restart.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createSandbox } from '../sandbox/server.ts';
import { restoreWorlds, serializeWorlds } from '../sandbox/world.ts';
import { listen } from './listen.ts';

const { SANDBOX_PORT, SANDBOX_STATE = '' } = process.env;

if (existsSync(SANDBOX_STATE)) restoreWorlds(readFileSync(SANDBOX_STATE, 'utf8'));
process.on('exit', () => SANDBOX_STATE && writeFileSync(SANDBOX_STATE, serializeWorlds()));

await listen(
  createSandbox((_url, _request, response) => response.writeHead(404).end()),
  Number(SANDBOX_PORT),
);
