// Installs what is missing before a command runs. The only file that the machine's own Node runs,
// so plain JavaScript and built-in modules only; everything else runs on the Node that npm puts in place.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));

const packagesOf = (file) => {
  const path = join(root, file);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
};

const isInstalled = () => {
  const installed = packagesOf('node_modules/.package-lock.json');
  // Optional packages are usually for other platforms: only a version mismatch counts.
  const isThere = ([path, { version, optional }]) =>
    path === '' || (installed[path] ? installed[path].version === version : optional);
  return Object.entries(packagesOf('package-lock.json')).every(isThere);
};

const [major] = process.versions.node.split('.');
if (Number(major) < 20) {
  console.error(`This project needs Node 20 or later; this is ${process.version}.`);
  process.exit(1);
}

if (!isInstalled()) {
  console.info('Installing packages: a minute or two, only this once …');
  const npm = process.env.npm_execpath;
  const [command, ...first] = npm ? [process.execPath, npm] : ['npm'];
  // Set the log level explicitly, or it would be inherited from `npm test --silent`.
  const { status } = spawnSync(command, [...first, 'ci', '--loglevel=error'], { cwd: root, stdio: 'inherit' });
  if (status !== 0) {
    console.error('The packages could not be installed: see above. Is this machine online?');
    process.exit(1);
  }
}
