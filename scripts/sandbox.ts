// The sandbox by itself, behind Metro. What renters did outlives a restart, so everybody stays signed in.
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
