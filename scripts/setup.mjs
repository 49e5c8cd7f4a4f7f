// Installs what is missing before a command runs. The only file that the machine's own Node runs,
// so plain JavaScript and built-in modules only; everything else runs on the Node that npm puts in place.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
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
  // Look for the folder too, since an interrupted installation can leave a list of packages that aren't there.
  const isThere = (path, version) => installed[path].version === version && existsSync(join(root, path));
  // Optional packages are usually for other platforms: they may be missing, but not outdated.
  const isSound = ([path, { version, optional }]) =>
    path === '' || (installed[path] ? isThere(path, version) : optional);
  return Object.entries(packagesOf('package-lock.json')).every(isSound);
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
  const installation = spawn(command, [...first, 'ci', '--loglevel=error'], { cwd: root, stdio: 'inherit' });
  let isStopped = false;
  // Ctrl+C reaches npm as well. Wait for it, or the next start would install into a folder that is still being cleared.
  process.on('SIGINT', () => {
    isStopped = true;
    console.info('\nStopping: npm first removes what it has installed, which can take a minute or two …');
  });
  const [status] = await once(installation, 'close').catch(() => [1]);
  if (status !== 0 && !isStopped)
    console.error('The packages could not be installed: see above. Is this machine online?');
  if (status !== 0 || isStopped) process.exit(1);
}
