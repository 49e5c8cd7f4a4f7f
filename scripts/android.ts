// Builds the Hermes bundle and generates the native Android project, outside the checkout.
import { existsSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from './app.ts';
import { root, run, temporaryFolder } from './run.ts';

const fail = (output: string): never => {
  console.error(output);
  process.exit(1);
};

const bundle = async () => {
  const folder = temporaryFolder();
  const { isOk, output } = await exportApp('android', folder);
  const hasBytecode = isOk && readdirSync(folder, { recursive: true }).some((name) => String(name).endsWith('.hbc'));
  if (!hasBytecode) fail(`The Android bundle could not be made:\n${output}`);
};

/** Prebuild writes to the project folder and its package.json, so it runs in a copy. */
const generate = async () => {
  const folder = temporaryFolder();
  for (const name of readdirSync(root)) {
    if (name === 'package.json') writeFileSync(join(folder, name), readFileSync(join(root, name)));
    else if (!name.startsWith('.') && name !== 'android' && name !== 'ios')
      symlinkSync(join(root, name), join(folder, name));
  }
  const { isOk, output } = await run('expo', ['prebuild', '--platform', 'android', '--no-install'], {
    cwd: folder,
    env: { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1', EXPO_OFFLINE: '1' },
  });
  if (!isOk || !existsSync(join(folder, 'android/app/build.gradle'))) {
    fail(`The native Android project could not be made:\n${output}`);
  }
};

await Promise.all([bundle(), generate()]);
console.info('The Android bundle and the native project can be made.');
