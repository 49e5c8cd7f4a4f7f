import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.ts';

const names = ['chromium-headless-shell', 'chromium', 'google-chrome'];

const isProgram = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The system's Chromium, or undefined to use Playwright's own. */
export const findChromium = () =>
  process.env.CHROMIUM ??
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder: string) => join(folder, name)))
    .find(isProgram);

/** Makes sure that a browser is installed; returns an error message if that fails. */
export const ensureChromium = async () => {
  if (findChromium()) return undefined;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get', ['update'], { env });
    // Older releases have no headless shell.
    for (const name of names.slice(0, 2)) {
      await run('apt-get', ['install', '-y', '--no-install-recommends', name], { env });
      if (findChromium()) return undefined;
    }
  }
  const { isOk, output } = await run('playwright', ['install', '--only-shell', 'chromium']);
  return isOk
    ? undefined
    : `${output}\nThe journeys need a browser: install Chromium, or name one: CHROMIUM=/path/to/chrome npm test`;
};
