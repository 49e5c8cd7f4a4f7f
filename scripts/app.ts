import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { run, temporaryFolder } from './run.ts';
import { webFile } from './serveWebApp.ts';
import type { WebApp } from './serveWebApp.ts';

/** What `/chunks.json` says about a build; metro.config.cjs writes it, the budget journeys read it. */
export type Chunks = {
  isQuickBuild: boolean;
  /** For each source file that is loaded with `import()`: the scripts it needs beyond the page's own. */
  imports: Record<string, string[]>;
  /** For each script: its source files, with their minified sizes in bytes. */
  sources: Record<string, Record<string, number>>;
};

/** Tree shaking can't be cached, so QUICK_BUILD=1 skips it: a rebuild takes seconds, but the size budgets don't hold. */
const isQuickBuild = Boolean(process.env.QUICK_BUILD);
const release: Record<string, string> = isQuickBuild
  ? {}
  : { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

/** Builds the app for one platform into a folder outside the checkout. */
export const exportApp = (platform: 'web' | 'android', folder: string, cwd?: string, env?: Record<string, string>) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    cwd,
    env: { ...release, ...env, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });

/** Builds the web app and keeps it in memory. `cwd` selects another project. */
export const buildWebApp = async (cwd?: string): Promise<WebApp> => {
  const folder = temporaryFolder();
  const dist = join(folder, 'dist');
  const chunksFile = join(folder, 'chunks.json');
  const { isOk, output } = await exportApp('web', dist, cwd, { CHUNKS_FILE: chunksFile });
  if (!isOk) throw new Error(`The web app could not be built:\n${output}`);

  const app: WebApp = new Map();
  for (const entry of readdirSync(dist, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    if (entry.isFile()) app.set(path.slice(dist.length).replaceAll('\\', '/'), webFile(readFileSync(path)));
  }
  if (!cwd) {
    const chunks: Chunks = { ...JSON.parse(readFileSync(chunksFile, 'utf8')), isQuickBuild };
    app.set('/chunks.json', webFile(Buffer.from(JSON.stringify(chunks))));
  }
  rmSync(folder, { recursive: true });
  return app;
};
